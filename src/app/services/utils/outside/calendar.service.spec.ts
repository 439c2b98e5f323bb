/*
 * Checks when CalendarService passes an event to the phone's calendar, and how it reads dates. The
 * first test puts a fake native plugin into Capacitor and logs the calls that reach it; the date
 * cases need no phone.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import { AlertService } from '../dialogs/alert.service';
import { CalendarService } from './calendar.service';

describe('the calendar', () => {
  // Months count from 0, so 6 is July, as in the text '2027-07-01 20:00' below.
  const start = new Date(2027, 6, 1, 20, 0);
  const event = ['Jazz', 'calverinresort', '', start, new Date(2027, 6, 1, 21, 0)] as const;
  const presentAlertMessage = vi.fn();

  beforeEach(() => TestBed.configureTestingModule({ providers: [{ provide: AlertService, useValue: { presentAlertMessage } }] }));

  it('takes an event once the guest was asked, and only its own answer counts', async () => {
    const calendar = TestBed.inject(CalendarService);
    const asked: string[] = [];
    let takes = true;
    // Stands for the phone behind the native bridge.
    Object.assign(Capacitor, {
      PluginHeaders: [
        { name: 'CapacitorCalendar', methods: ['requestFullCalendarAccess', 'createEvent'].map((name) => ({ name, rtype: 'promise' })) },
      ],
      // The access request is refused each time, yet createEvent must still follow; only its own
      // outcome depends on takes.
      nativePromise: (_plugin: string, method: string) => {
        asked.push(method);
        return method === 'createEvent' && takes ? Promise.resolve({ id: '1' }) : Promise.reject(new Error('refused'));
      },
    });
    await calendar.onCreateEvent(...event);
    expect(asked).toEqual([]);

    // Capacitor reports Android once this property is set; before that, the call must not reach
    // the plugin.
    Object.assign(window, { androidBridge: {} });
    await calendar.onCreateEvent(...event);
    takes = false;
    await calendar.onCreateEvent(...event);
    Object.assign(window, { androidBridge: undefined });
    Object.assign(Capacitor, { PluginHeaders: undefined });

    expect(asked).toEqual(['requestFullCalendarAccess', 'createEvent', 'requestFullCalendarAccess', 'createEvent']);
    expect(presentAlertMessage).toHaveBeenCalledOnce();
  });

  // Zero is a valid date and not a missing one, and hours may come as text: '1' moves 20:00 to
  // 21:00.
  it.each([
    [0, null, new Date(0)],
    ['2027-07-01 20:00', null, start],
    [start.getTime(), '1', new Date(2027, 6, 1, 21, 0)],
  ])('reads %j, %j hours later', (date, hours, expected) => {
    expect(TestBed.inject(CalendarService).onConfigureDate(date, hours)).toEqual(expected);
  });
});
