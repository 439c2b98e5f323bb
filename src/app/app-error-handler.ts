import { ErrorHandler } from '@angular/core';

/** Logs uncaught errors to the console and leaves the guest's screen as it is. */
export class AppErrorHandler implements ErrorHandler {
  handleError(error: unknown): void {
    console.error(error);
  }
}
