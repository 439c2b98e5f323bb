import { ErrorHandler } from '@angular/core';

/** Errors that nothing caught go to the console; the guest's screen stays as it is. */
export class AppErrorHandler implements ErrorHandler {
  handleError(error: unknown): void {
    console.error(error);
  }
}
