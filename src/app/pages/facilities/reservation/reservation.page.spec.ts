/*
 * Runs the class of ReservationPage without its template and watches two calls: the booking
 * request and the calendar entry. The helper book stubs the services, fills in the form, waits for
 * the resources to load and presses the button once. The first table varies the reply and the
 * kind, the second the kind and the property while the policy stays unticked. The stored property
 * and the calendar switches are shared state, so they are put back after each case.
 */
import { TestBed } from '@angular/core/testing';
import type { FormGroup } from '@angular/forms';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { LocalStorage } from '../../../constants/local-storage';
import { FacilityInfoService } from '../../../services/api/facility-info.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { CalendarService } from '../../../services/utils/outside/calendar.service';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { ReservationPage } from './reservation.page';
import type { ReservationKind } from './variants';

const { config, hotelName } = environment.hotelEnvironment;
/**
 * Read before beforeEach replaces it on the shared config object, so that afterEach can restore
 * the original.
 */
const { calendarActions } = config.global;

/** Fills in and sends the form of a facility that has a policy. */
const book = async ({ kind = 'spa' as ReservationKind, nor = '1', hotel = '1', policyAccepted = true }) => {
  localStorage.setItem(LocalStorage.hotelId, hotel);
  const reserve = vi.fn(() => of({ result: { nor } }));
  // The terms are not empty, so a kind with hasPolicy waits for the tick.
  const get = () => of({ result: { id: 7, name: 'Hammam', policyTerms: 'https://example.com/policy' } });
  TestBed.configureTestingModule({
    providers: [
      provideRouter([]),
      provideTranslateService(),
      { provide: FacilityInfoService, useValue: { get, post: () => of({ result: ['10:00'] }), reserve } },
      { provide: LinkOpenerService, useValue: {} },
      { provide: AlertService, useValue: { presentAlertMessage: vi.fn(), presentFailure: vi.fn() } },
    ],
  }).overrideComponent(ReservationPage, { set: { template: '', imports: [] } });
  // Only the entry itself is replaced; onConfigureDate stays real, so the expected start and end
  // are really computed.
  const enter = vi.spyOn(TestBed.inject(CalendarService), 'onCreateEvent').mockResolvedValue();
  const fixture = TestBed.createComponent(ReservationPage);
  const page = fixture.componentInstance as unknown as { readonly form: FormGroup; reservation(): void };
  fixture.componentRef.setInput('kind', kind);
  // The time may be set while its control is disabled. It survives loading because the stubbed
  // timetable offers 10:00 too.
  page.form.patchValue({ date: '2030-05-01T16:20:00', time: '10:00', policyAccepted });
  // Until the timetable has a value, canBook is false and reservation() would return without
  // sending.
  await fixture.whenStable();
  page.reservation();
  return { reserve, enter };
};

beforeEach(() => Object.assign(config.global, { calendarActions: { spa: true } }));
afterEach(() => {
  Object.assign(config.global, { calendarActions });
  localStorage.clear();
});

it.each([
  [{}, [['Hammam', hotelName, '', new Date(2030, 4, 1, 10), new Date(2030, 4, 1, 11)]]],
  [{ nor: '0' }, []],
  [{ kind: 'excursion' as const }, []],
])('only an accepted treatment enters the phone’s calendar: %o', async (booking, entries) => {
  const { reserve, enter } = await book(booking);
  // Holds in all three cases, so a missing entry stems from the reply or the kind and not from an
  // unsent form.
  expect(reserve).toHaveBeenCalledOnce();
  expect(enter.mock.calls).toEqual(entries);
});

// Property 3 is the spa's requestOnlyAt, which lifts the need for a tick there but not for an
// excursion. A restaurant has no policy to accept.
it.each([
  ['spa', '1', 0],
  ['spa', '3', 1],
  ['excursion', '3', 0],
  ['restaurant', '1', 1],
] as const)('without the policy’s tick, the %s form of property %s sends %i requests', async (kind, hotel, requests) => {
  expect((await book({ kind, hotel, policyAccepted: false })).reserve).toHaveBeenCalledTimes(requests);
});
