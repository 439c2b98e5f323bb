import type { Injector } from '@angular/core';
import type { AlertService } from './alert.service';

/** Lazy-loads `AlertService`, so that start-up code keeps it out of the initial bundle. */
export const lateAlerts = async (injector: Injector): Promise<AlertService> => injector.get((await import('./alert.service')).AlertService);
