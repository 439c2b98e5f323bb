import { afterNextRender, Component, computed, DestroyRef, ElementRef, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { addYears, format } from 'date-fns';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { propertyNow } from '../../../services/utils/format/property-time';
import { intlLocale } from '../../../services/utils/language/language';
import { firstMoment } from './first-moment';

const DATE_TIME = "yyyy-MM-dd'T'HH:mm:ss";

/**
 * Completes what Ionic tells screen readers. It marks the chosen day with `aria-selected`, which a button may not have, so `aria-pressed`
 * takes its place; it leaves the popover with the wheels for the time without a role and a name; and from there, it would return the focus
 * to the picker's first button. Returns a function that closes the popover, which would outlive the picker.
 */
const completeRoles = (calendar: ShadowRoot): (() => void) => {
  let wheels: HTMLIonPopoverElement | null = null;
  // While it tells of the closing, Ionic still keeps the focus in the popover.
  const backToTime = () => queueMicrotask(() => calendar.querySelector<HTMLElement>('.time-body')?.focus());
  const complete = () => {
    for (const day of calendar.querySelectorAll('.calendar-day')) {
      day.removeAttribute('aria-selected');
      day.ariaPressed = day.classList.contains('calendar-day-active') ? 'true' : null;
    }
    wheels = calendar.querySelector('ion-popover') ?? wheels;
    if (wheels) [wheels.role, wheels.ariaLabel] = ['dialog', calendar.querySelector('.time-header')?.textContent ?? null];
    wheels?.addEventListener('ionPopoverDidDismiss', backToTime);
  };
  new MutationObserver(complete).observe(calendar, { subtree: true, childList: true, attributeFilter: ['class'] });
  // On a slow phone, the calendar may stand already.
  complete();
  return () => void wheels?.dismiss();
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

  /** Empty until the guest changes something. */
  private readonly picked = signal('');
  protected readonly date = computed(() => this.value());

  constructor() {
    super();
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const end = inject(DestroyRef);
    afterNextRender(() => {
      const calendar = host.querySelector('ion-datetime')?.shadowRoot;
      if (calendar) end.onDestroy(completeRoles(calendar));
    });
  }

  protected onSelect(date: string | string[] | null | undefined): void {
    if (typeof date === 'string') this.picked.set(date);
  }

  protected onDisminssAndSendValue(): void {
    // The first moment has moved on while the picker was open.
    void this.close(this.value());
  }

  protected dismiss(): void {
    void this.close();
  }

  private value(): string {
    const first = () => firstMoment(propertyNow(), { min: this.min(), max: this.max(), hourValues: this.hourValues() });
    return this.picked() || this.selectedDatetime() || format(first(), DATE_TIME);
  }
}
