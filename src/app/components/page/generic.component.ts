import { Directive, OnDestroy } from '@angular/core';
import { Subscription } from 'rxjs';
import { environment } from '../../../environments/environment';
import { appLanguage } from '../../services/utils/language/language';
import { currency } from '../../services/utils/session/hotel-settings';

/** Base class for pages: the property's configuration, language and currency, and subscriptions that end on destroy. */
@Directive()
export abstract class GenericComponent implements OnDestroy {
  protected readonly unsubscriptions = new Subscription();
  protected readonly config = environment.hotelEnvironment.config;
  protected readonly locale = appLanguage();
  protected readonly currency = currency;

  ngOnDestroy(): void {
    this.unsubscriptions.unsubscribe();
  }
}
