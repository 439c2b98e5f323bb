import { afterNextRender, Component, ElementRef, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { addYears, format } from 'date-fns';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { intlLocale } from '../../../services/utils/language/language';
import { firstMoment } from './first-moment';

const DATE_TIME = "yyyy-MM-dd'T'HH:mm:ss";

/**
 * Completes what Ionic tells screen readers. It marks the chosen day with `aria-selected`, which a button may not have, so `aria-pressed`
 * takes its place; and it leaves the popover with the wheels for the time without a role and a name.
 */
const completeRoles = (calendar: ShadowRoot): void => {
  const complete = () => {
    for (const day of calendar.querySelectorAll('.calendar-day')) {
      day.removeAttribute('aria-selected');
      day.ariaPressed = day.classList.contains('calendar-day-active') ? 'true' : null;
    }
    const wheels = calendar.querySelector('ion-popover');
    if (wheels) [wheels.role, wheels.ariaLabel] = ['dialog', calendar.querySelector('.time-header')?.textContent ?? null];
  };
  new MutationObserver(complete).observe(calendar, { subtree: true, childList: true, attributeFilter: ['class'] });
};

/** The date and time picker shared by all forms; `pickDate` opens it. */
@Component({
  selector: 'app-datetime-modal',
  imports: [IonButton, IonDatetime],
  templateUrl: './datetime-modal.component.html',
  styleUrl: './datetime-modal.component.css',
})
export class DatetimeModalComponent extends Modal<string> {
  readonly selectedDatetime = input<string>();
  readonly min = input<string>();
  readonly max = input(format(addYears(new Date(), 10), DATE_TIME));
  readonly presentation = input<'date' | 'date-time'>('date');
  readonly doneText = input('OK');
  readonly cancelText = input('Cancel');
  readonly hourValues = input<number[]>();

  protected readonly locale = intlLocale();

  /** The value that "done" returns. */
  protected readonly date = linkedSignal(
    () =>
      this.selectedDatetime() ||
      format(firstMoment(new Date(), { min: this.min(), max: this.max(), hourValues: this.hourValues() }), DATE_TIME),
  );

  constructor() {
    super();
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(() => {
      const calendar = host.querySelector('ion-datetime')?.shadowRoot;
      if (calendar) completeRoles(calendar);
    });
  }

  protected onSelect(date: string | string[] | null | undefined): void {
    if (typeof date === 'string') this.date.set(date);
  }

  protected onDisminssAndSendValue(): void {
    void this.close(this.date());
  }

  protected dismiss(): void {
    void this.close();
  }
}
