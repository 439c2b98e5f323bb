import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { provideTranslateService } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { AlertService } from './alert.service';

it('a double tap opens one prompt, and only its first tap gets the answer', async () => {
  const answer = { role: 'ok', data: { values: { code: '214' } } };
  const alert = { present: () => Promise.resolve(), onWillDismiss: () => Promise.resolve(answer), querySelector: () => null };
  const create = vi.fn(() => Promise.resolve(alert));
  TestBed.configureTestingModule({
    providers: [provideRouter([]), provideTranslateService(), { provide: AlertController, useValue: { create } }],
  });
  const ask = () => TestBed.inject(AlertService).presentSclakConfirmation('Code', 'Please enter it');
  const answers = await Promise.all([ask(), ask()]);
  expect(answers.map(({ data }) => data.values.code)).toEqual(['214', '']);
  await ask();
  expect(create).toHaveBeenCalledTimes(2);
});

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
