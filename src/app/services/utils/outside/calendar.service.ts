import { inject, Service } from '@angular/core';
import { isOnPhone } from '../../../native/on-phone';
import { AlertService } from '../dialogs/alert.service';
import { Moment, readMoment } from '../format/days';

const plugin = () => import('@ebarooni/capacitor-calendar');

/** Writes into the calendar of the guest's phone. */
@Service()
export class CalendarService {
  private readonly alerts = inject(AlertService);

  /** Asks for the guest's permission first. The screen stays as it is when the phone has no calendar or refuses. */
  async onCreateEvent(name: string, location: string, description: string, startDate: Date, endDate: Date): Promise<void> {
    if (!isOnPhone()) return;
    await this.onRequestReadWritePermission();
    try {
      const event = { title: name, location, description, startDate: startDate.getTime(), endDate: endDate.getTime() };
      await (await plugin()).CapacitorCalendar.createEvent(event);
      this.alerts.presentAlertMessage('SUCCESS', 'Event added to your calendar');
    } catch {
      // The phone has said why.
    }
  }

  onCheckForPermissionsAndCreateEvent(...event: Parameters<CalendarService['onCreateEvent']>): Promise<void> {
    return this.onCreateEvent(...event);
  }

  /** Whatever the guest answers: only the calendar itself knows whether it takes an event. */
  async onRequestReadWritePermission(): Promise<void> {
    await (await plugin()).CapacitorCalendar.requestFullCalendarAccess().catch(() => undefined);
  }

  /** A moment, or one so many hours later on the phone's clock. */
  onConfigureDate(date: Moment, extraTime: number | string | null): Date {
    const moment = readMoment(date) ?? new Date(NaN);
    if (extraTime !== null) moment.setHours(moment.getHours() + Number(extraTime));
    return moment;
  }
}
