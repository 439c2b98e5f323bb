import type { Injector } from '@angular/core';
import type { AlertService } from './alert.service';

/** Dialogs aren't needed to start the app, so for what starts with it they load with the first one. */
export const lateAlerts = async (injector: Injector): Promise<AlertService> => injector.get((await import('./alert.service')).AlertService);
