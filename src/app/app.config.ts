import { provideHttpClient, withInterceptors } from '@angular/common/http';
import { ApplicationConfig, ErrorHandler, inject, isDevMode } from '@angular/core';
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
import { isUnknownAddress } from './services/utils/routing/unknown-address';

/**
 * A URL without a route is logged and leaves the guest on the current screen, or at a cold start leads to the first one.
 * A screen whose code can't be loaded is offered again.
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
    provideIonicAngular({ mode: 'ios', useSetInputAPI: true, navAnimation: pageTransitionAnimation }),
    provideTranslateService({
      // Without its texts no screen can be read, nor does a form know what its guest must agree to.
      loader: provideTranslateHttpLoader({
        prefix: `assets/i18n/${environment.hotelEnvironment.hotelName}/`,
        suffix: '.json',
        failOnError: true,
      }),
      retry: { count: 5, delay: 1000 },
    }),
    // On a phone all files are there anyway, and the worker would keep an old version alive.
    provideServiceWorker('ngsw-worker.js', {
      enabled: !isDevMode() && !isOnPhone(),
      registrationStrategy: 'registerWhenStable:30000',
    }),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    { provide: ErrorHandler, useClass: AppErrorHandler },
  ],
};
