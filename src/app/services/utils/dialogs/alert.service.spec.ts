import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { provideTranslateService } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { AlertService } from './alert.service';

it('the confirmation of a cart takes the property’s own CSS class', async () => {
  const done = () => Promise.resolve();
  const create = vi.fn(() => Promise.resolve({ present: done, onWillDismiss: done, onDidDismiss: done }));
  TestBed.configureTestingModule({
    providers: [provideRouter([]), provideTranslateService(), { provide: AlertController, useValue: { create } }],
  });
  Object.assign(environment.hotelEnvironment, { alertPopupCssClass: 'festive' });
  onTestFinished(() => void Reflect.deleteProperty(environment.hotelEnvironment, 'alertPopupCssClass'));
  await TestBed.inject(AlertService).presentAlertMessageForGuestServicesShoppingCarts('', 'Thank you');
  expect(create).toHaveBeenCalledWith(expect.objectContaining({ cssClass: 'festive', message: 'Thank you' }));
});
