import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { addMinutes } from 'date-fns';
import { addCircleOutline, locationOutline, personOutline, timeOutline } from 'ionicons/icons';
import { map, of, switchMap, tap, throwError } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { firstMoment } from '../../../components/dialogs/datetime-modal/first-moment';
import { ScreenName } from '../../../models/analytics';
import type { AmenityType, RequestChoice } from '../../../models/guest-request';
import { isBlank, LostAnswer } from '../../../models/lost-answer';
import { isAccepted, type ResultOf } from '../../../models/result-envelope';
import { GuestService } from '../../../services/api/guest.service';
import { MaintenanceService } from '../../../services/api/maintenance.service';
import { UserService } from '../../../services/api/user.service';
import { BookingChangesService } from '../../../services/data/booking-changes.service';
import { AlertService, failureText } from '../../../services/utils/dialogs/alert.service';
import { dateText, minuteText } from '../../../services/utils/format/days';
import { screenWith } from '../../../services/utils/forms/created';
import { IncreaseDecreaseService } from '../../../services/utils/forms/increase-decrease.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { languageCode } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { roomServiceTimeAhead } from '../../../services/utils/session/hotel-settings';
import { injectMinute } from '../../../services/utils/view/clock';
import { hideTabBar } from '../../../services/utils/view/tab-bar.service';
import { filterAmenitiesByGroup, requestEach, summaryOf } from './amenities';
import type { DateField, Field, RequestValues, RequestVariant } from './request-variant';

const { config } = environment.hotelEnvironment;

/** Within how many minutes a tray is collected. */
const TRAY_MINUTES = 30;

const DATE: DateField = { kind: 'date', label: 'Common.Select Date & Time', format: 'dd/MM/yy - HH:mm', years: 5 };
const LONG_DATE: DateField = { ...DATE, format: 'dd/MM/yyyy - HH:mm' };
const COMMENTS = { kind: 'comments' } as const satisfies Field;
const REQUIRED_COMMENTS: Field = { ...COMMENTS, required: true };

const timeAndText = ({ date, comments = '' }: RequestValues) => ({ from: minuteText(date), to: minuteText(date), text: comments });
const serviceRequest = (entries: RequestValues) => ({ ...timeAndText(entries), lang: languageCode() });
const idOf = (choice: unknown) => (choice as RequestChoice).id;

const contactMe = (guests: GuestService): RequestVariant => ({
  title: 'Contact.CONTACT ME',
  caption: 'ignored',
  screenName: ScreenName.Contact,
  fields: [{ ...DATE, label: 'Contact.Select Day and Time' }, REQUIRED_COMMENTS],
  send: (entries) => guests.contact({ ...timeAndText(entries), service: '' }),
  leavesAtOnce: true,
});

const pickUpMyTray = (guests: GuestService): RequestVariant => ({
  title: 'Contact.pickUpMyTrayTitle',
  screenName: ScreenName.Contact,
  fields: [{ kind: 'note', text: 'Contact.pickUpMyTrayText' }, COMMENTS],
  send: ({ comments = '' }) => {
    const now = new Date();
    return guests.contact({ from: minuteText(now), to: minuteText(addMinutes(now, TRAY_MINUTES)), text: comments, service: '' });
  },
  creates: 'tray',
  leavesAtOnce: true,
});

const maintenance = (): RequestVariant => {
  const issues = inject(MaintenanceService);
  return {
    title: 'Maintenance.MAINTENANCE',
    screenName: ScreenName.Maintenance,
    picture: config.maintenance?.maintenanceImg,
    fields: [
      { kind: 'note', text: 'Maintenance.infoTop' },
      {
        kind: 'list',
        name: 'type',
        label: 'Maintenance.Select Issue',
        missing: 'IssueIsRequired',
        icon: addCircleOutline,
        load: issues.get,
      },
      { ...DATE, icon: timeOutline },
      { ...COMMENTS, subtitle: 'Maintenance.commentsSubtitle' },
    ],
    send: (entries) => issues.post({ type: idOf(entries.type), ...serviceRequest(entries) }),
  };
};

const transport = (guests: GuestService): RequestVariant => {
  const party = inject(IncreaseDecreaseService);
  const hourValues = config.guestServices?.transportHourtValues?.slice();
  const now = injectMinute();
  const preset = () => dateText(firstMoment(addMinutes(now(), roomServiceTimeAhead()), { hourValues }), "yyyy-MM-dd'T'HH:mm:ss");
  const children: Field = { kind: 'people', label: 'Person.Children', type: 'kids', count: party.numberOfKids };

  if (config.finalViewHolder?.hideTabBar) hideTabBar();
  return {
    title: 'Transport.TRANSPORT',
    caption: 'translated',
    screenName: ScreenName.Transport,
    fields: [
      {
        kind: 'list',
        name: 'transportation',
        label: 'Transport.Select Transportation',
        missing: 'TransportationIsRequired',
        icon: addCircleOutline,
        load: guests.transportType,
      },
      { ...DATE, icon: timeOutline, years: 10, hourValues, preset, forgets: true },
      {
        kind: 'list',
        name: 'destination',
        label: 'Transport.Select Destination',
        missing: 'DestinationIsRequired',
        icon: locationOutline,
        load: guests.transportDestination,
      },
      { kind: 'people', label: 'Person.Adults', icon: personOutline, type: 'adults', count: party.numberOfAdults },
      ...(config.guestServices?.countsChildren ? [children] : []),
    ],
    send: ({ date, transportation, destination }) =>
      guests
        .transport({
          executeAt: minuteText(date),
          type: idOf(transportation),
          destination: idOf(destination),
          requestComment: null,
          people: String(party.numberOfAdults()),
          children: String(party.numberOfKids()),
          lang: languageCode(),
        })
        .pipe(tap((reply) => isAccepted(reply) && !isBlank(reply) && party.init())),
  };
};

const amenities = (guests: GuestService): RequestVariant => {
  const alerts = inject(AlertService);
  const changes = inject(BookingChangesService);
  const sender = inject(SenderService);
  const text = injectTexts();
  const translate = inject(TranslateService);
  const users = inject(UserService);
  const list = screenWith.request;
  const { amenitiesDisplayDateFormat, amenitiesDatepickerPresentation } = config.guestServices ?? {};
  const load = (group?: string) =>
    guests
      .amenitiesList()
      .pipe(map((reply: ResultOf<readonly AmenityType[]> | null) => ({ result: filterAmenitiesByGroup(reply?.result, group) })));

  return {
    title: 'Amenities.AMENITIES',
    screenName: ScreenName.Amenities,
    fields: [
      {
        kind: 'list',
        name: 'type',
        label: 'Amenities.Select Amenities',
        missing: 'AmenityIsRequired',
        icon: addCircleOutline,
        multiple: true,
        load,
      },
      {
        kind: 'date',
        label: 'Amenities.datePickerLabel',
        icon: timeOutline,
        format: amenitiesDisplayDateFormat || 'dd/MM/yy HH:mm',
        presentation: amenitiesDatepickerPresentation,
        years: 10,
      },
      COMMENTS,
    ],
    send: (entries, form) => {
      const chosen = entries.type as readonly RequestChoice[];
      const request = { ...serviceRequest(entries), text: entries.comments || null };
      return requestEach(chosen, ({ id }) => guests.amenities({ type: id, ...request })).pipe(
        switchMap((outcomes) => {
          const rest = outcomes.filter(({ state }) => state !== 'accepted');
          const reply = outcomes[0]?.reply;
          if (reply && !rest.length) return of(reply);
          // Only these stay chosen, so that another try sends nothing twice.
          form.patchValue({ type: rest.map(({ amenity }) => amenity) });
          if (outcomes.every(({ state }) => state === 'unclear')) return throwError(() => new LostAnswer());
          if (outcomes.some(({ state }) => state !== 'refused')) changes.notify();
          const message = summaryOf(outcomes, {
            accepted: text('Amenities.sent'),
            refused: text('Amenities.notSent'),
            unclear: translate.instant('Amenities.notConfirmed', { name: text(list.name) }) as string,
          });
          // A failure, since `failed` offers the list.
          if (outcomes.some(({ state }) => state === 'unclear')) return throwError(() => message);
          return of({ result: { nor: '0', msg: message } });
        }),
      );
    },
    failed: (failure, submission) => {
      // Without a login, the list is closed.
      if (users.isLoggedIn()) alerts.presentUnconfirmed(list, failureText(failure));
      else sender.tellFailure(submission, failure);
    },
  };
};

/** The request forms. Call a variant in the injection context of its page. */
export const variants = {
  laundry: (guests) => ({
    title: 'Laundry.LAUNDRY',
    screenName: ScreenName.Laundry,
    standardHeader: true,
    fields: [{ ...DATE, icon: timeOutline, forgets: true }, COMMENTS],
    send: (entries) => guests.laundry(serviceRequest(entries)),
  }),
  luggage: (guests) => ({
    title: 'Luggage.LUGGAGE',
    screenName: ScreenName.Luggage,
    standardHeader: true,
    fields: [{ ...LONG_DATE, icon: timeOutline }, REQUIRED_COMMENTS],
    send: (entries) => guests.luggage(serviceRequest(entries)),
    answerHeader: 'Information',
  }),
  cleaning: (guests) => ({
    title: 'Cleaning.CLEANING',
    screenName: ScreenName.Cleaning,
    fields: [LONG_DATE, COMMENTS],
    send: (entries) => guests.cleaning(serviceRequest(entries)),
  }),
  wakeUp: (guests) => ({
    title: 'Wake Up.WAKE UP CALL',
    caption: 'translated',
    screenName: ScreenName.WakeUp,
    standardHeader: true,
    fields: [{ ...DATE, icon: timeOutline }, COMMENTS],
    send: ({ date, comments = '' }) => guests.wakeUp({ date: minuteText(date), text: comments, lang: languageCode() }),
  }),
  checkout: (guests) => ({
    title: 'Checkout.CHECKOUT',
    screenName: ScreenName.Check_Out_Form,
    fields: [LONG_DATE, REQUIRED_COMMENTS],
    send: (entries) => guests.checkout(timeAndText(entries)),
    answerHeader: 'Information',
  }),
  contact: config.roomService?.showPickUpTrayPage ? pickUpMyTray : contactMe,
  maintenance,
  transport,
  amenities,
} satisfies Record<string, (guests: GuestService) => RequestVariant>;

export type RequestKind = keyof typeof variants;
