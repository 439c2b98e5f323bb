import { TestBed } from '@angular/core/testing';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { Observable, of, throwError } from 'rxjs';
import { UserService } from '../../../services/api/user.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { ShortFeedbackModalComponent } from './short-feedback-modal.component';

describe('ShortFeedbackModalComponent', () => {
  it.each<[string, Observable<{ success?: boolean }>, string]>([
    ['thanks', of({ success: true }), 'Success'],
    ['tells of a refusal', of({}), 'Oops'],
    ['tells of a failure', throwError(() => 'No network'), 'Oops'],
  ])('sends both answers, closes and %s', (_what, reply, header) => {
    const [submitShortFeedback, presentAlertMessage, dismiss] = [vi.fn(() => reply), vi.fn(), vi.fn()];
    TestBed.configureTestingModule({
      providers: [
        { provide: UserService, useValue: { submitShortFeedback } },
        { provide: AlertService, useValue: { presentAlertMessage } },
        { provide: IonModalToken, useValue: { dismiss } },
      ],
    });
    const fixture = TestBed.createComponent(ShortFeedbackModalComponent);
    fixture.componentRef.setInput('rating', 8);
    fixture.componentRef.setInput('resId', 20714);
    fixture.detectChanges();
    const page = fixture.nativeElement as HTMLElement;
    const send = page.querySelector<HTMLElement & { disabled: boolean }>('ion-footer ion-button')!;
    const words = page.querySelector('textarea')!;

    words.value = 'Lovely';
    words.dispatchEvent(new Event('input'));
    fixture.detectChanges();
    expect(send.disabled).toBe(true);
    page.querySelectorAll<HTMLElement>('input[type=radio]')[5]!.click();
    fixture.detectChanges();
    expect(send.disabled).toBe(false);

    send.click();
    expect(submitShortFeedback.mock.calls).toEqual([
      [{ starAnswer: 6, descriptionAnswer: 'Lovely', reservationId: 20714, shortFeedbackId: undefined, source: 'MOBILE' }],
    ]);
    expect(dismiss).toHaveBeenCalledOnce();
    expect(presentAlertMessage.mock.calls[0]?.[0]).toBe(header);
  });
});
