import { LocationStrategy } from '@angular/common';
import { provideHttpClient, withInterceptors } from '@angular/common/http';
import { type ApplicationConfig, ErrorHandler, inject, isDevMode } from '@angular/core';
import {
  NavigationError,
  provideRouter,
  RedirectCommand,
  Router,
  RouteReuseStrategy,
  withComponentInputBinding,
  withInMemoryScrolling,
  withNavigationErrorHandler,
  withPreloading,
} from '@angular/router';
import { provideServiceWorker } from '@angular/service-worker';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { provideIonicAngular } from '@ionic/angular/provide';
import { provideTranslateService } from '@ngx-translate/core';
import { provideTranslateHttpLoader } from '@ngx-translate/http-loader';
import { environment } from '../environments/environment';
import { AppErrorHandler } from './app-error-handler';
import { routes } from './app.routes';
import { cabOfficeInterceptor } from './interceptors/cab-office.interceptor';
import { httpErrorInterceptor } from './interceptors/http-error.interceptor';
import { loaderInterceptor } from './interceptors/loader.interceptor';
import { webhotelierLocalizationInterceptor } from './interceptors/webhotelier-localization.interceptor';
import { isOnPhone } from './native/on-phone';
import { pageTransitionAnimation } from './page-transition';
import { PreloadModulesStrategy } from './preload-modules.strategy';
import { ShowToastService } from './services/utils/dialogs/show-toast.service';
import { OwnSteps } from './services/utils/routing/own-steps.service';
import { isUnknownAddress } from './services/utils/routing/unknown-address';

/**
 * An unmatched URL is logged and leaves the guest on the current screen, or redirects to the first screen on a cold start.
 * If a screen's chunk fails to load, a toast offers a retry.
 */
const onNavigationError = ({ error, url }: NavigationError): RedirectCommand | undefined => {
  const router = inject(Router);
  if (isUnknownAddress(error)) {
    // Without the parameters, which may hold a guest's data.
    console.error(`NG04002: No route for ${url.replace(/[;?#].*/, '')}`);
    return router.navigated ? undefined : new RedirectCommand(router.parseUrl('/'));
  }
  inject(ShowToastService).showScreenError(url);
  return undefined;
};

export const appConfig: ApplicationConfig = {
  providers: [
    provideRouter(
      routes,
      withComponentInputBinding(),
      withInMemoryScrolling({ scrollPositionRestoration: 'enabled' }),
      withPreloading(PreloadModulesStrategy),
      withNavigationErrorHandler(onNavigationError),
    ),
    provideHttpClient(
      withInterceptors([httpErrorInterceptor, webhotelierLocalizationInterceptor, cabOfficeInterceptor, loaderInterceptor]),
    ),
    { provide: LocationStrategy, useExisting: OwnSteps },
    // `OwnSteps` presses the phone's back button in browsers, too.
    provideIonicAngular({ mode: 'ios', useSetInputAPI: true, navAnimation: pageTransitionAnimation, hardwareBackButton: true }),
    provideTranslateService({
      // Without translations no screen is readable, and forms can't determine which consents are required.
      loader: provideTranslateHttpLoader({
        prefix: `assets/i18n/${environment.hotelEnvironment.hotelName}/`,
        suffix: '.json',
        failOnError: true,
      }),
      retry: { count: 5, delay: 1000 },
    }),
    // The native app bundles all files, and the service worker would keep serving an old version.
    provideServiceWorker('ngsw-worker.js', {
      enabled: !isDevMode() && !isOnPhone(),
      registrationStrategy: 'registerWhenStable:30000',
    }),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    { provide: ErrorHandler, useClass: AppErrorHandler },
  ],
};
