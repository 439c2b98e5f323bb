import { inject } from '@angular/core';
import { Router } from '@angular/router';

/** The state of the navigation that creates the calling page; it survives a reload. Call it in an injection context. */
export const injectNavigationState = (): Readonly<Record<string, unknown>> => inject(Router).currentNavigation()?.extras.state ?? {};
