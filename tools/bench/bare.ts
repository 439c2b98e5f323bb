import { provideHttpClient } from '@angular/common/http';
import { Component, isDevMode } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import {
  provideRouter,
  RouteReuseStrategy,
  NoPreloading,
  withComponentInputBinding,
  withInMemoryScrolling,
  withPreloading,
} from '@angular/router';
import { provideServiceWorker } from '@angular/service-worker';
import { IonApp } from '@ionic/angular/ion-app';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { provideIonicAngular } from '@ionic/angular/provide';
import { provideTranslateService } from '@ngx-translate/core';
import { provideTranslateHttpLoader } from '@ngx-translate/http-loader';

// The benchmark's baseline: a page with nothing but the app's providers.

@Component({ selector: 'app-bare', template: '<h1>Bare</h1>' })
class BareComponent {}

@Component({ selector: 'app-root', imports: [IonApp, IonRouterOutlet], template: '<ion-app><ion-router-outlet /></ion-app>' })
class RootComponent {}

bootstrapApplication(RootComponent, {
  providers: [
    provideRouter(
      [{ path: '**', component: BareComponent }],
      withComponentInputBinding(),
      withInMemoryScrolling({ scrollPositionRestoration: 'enabled' }),
      withPreloading(NoPreloading),
    ),
    provideHttpClient(),
    provideIonicAngular({ mode: 'ios', useSetInputAPI: true }),
    provideTranslateService({ loader: provideTranslateHttpLoader({ prefix: 'assets/i18n/calverinresort/', suffix: '.json' }) }),
    provideServiceWorker('ngsw-worker.js', { enabled: !isDevMode() }),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
  ],
}).catch((error: unknown) => console.error(error));
