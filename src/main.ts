import './app/services/utils/session/unsaved-storage';
import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './app/app.component';
import { appConfig } from './app/app.config';
import { emptyFormerTab } from './app/services/utils/session/tab-owner';

emptyFormerTab();

// Most guests start at home, so its code loads while the app starts.
import('./app/pages/home/home.routes').catch(() => undefined);

bootstrapApplication(AppComponent, appConfig).catch((error: unknown) => console.error(error));
