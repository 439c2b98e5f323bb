import { inject, Service } from '@angular/core';
import { isOnPhone } from '../../../native/on-phone';
import { AlertService } from '../dialogs/alert.service';
import { type Moment, readMoment } from '../format/days';

const plugin = () => import('@ebarooni/capacitor-calendar');

/** Adds events to the device's calendar. */
@Service()
export class CalendarService {
  private readonly alerts = inject(AlertService);

  /** Requests permission first. Fails silently if the device has no calendar or denies access. */
  async onCreateEvent(name: string, location: string, description: string, startDate: Date, endDate: Date): Promise<void> {
    if (!isOnPhone()) return;
    await this.onRequestReadWritePermission();
    try {
      const event = { title: name, location, description, startDate: startDate.getTime(), endDate: endDate.getTime() };
      await (await plugin()).CapacitorCalendar.createEvent(event);
      this.alerts.presentAlertMessage('SUCCESS', 'Event added to your calendar');
    } catch {
      // The OS has already shown the reason.
    }
  }

  /** Ignores the result: only creating the event shows whether the calendar accepts it. */
  async onRequestReadWritePermission(): Promise<void> {
    await (await plugin()).CapacitorCalendar.requestFullCalendarAccess().catch(() => undefined);
  }

  /** Parses a date and adds `extraTime` hours in local time. */
  onConfigureDate(date: Moment, extraTime: number | string | null): Date {
    const moment = readMoment(date) ?? new Date(NaN);
    if (extraTime !== null) moment.setHours(moment.getHours() + Number(extraTime));
    return moment;
  }
}
