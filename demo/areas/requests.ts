/*
 * Serves the choice lists, takes in the request forms and serves the questionnaires, mostly from
 * tables. Each row of the form table becomes one POST route, and all of them share a handler that
 * turns the body into a pending booking in the session. The ids a guest picks from the lists come
 * back in that body, where they are looked up again to name the booking's place. Questionnaire
 * answers are only thanked for and not read.
 */
import { parseISO } from 'date-fns';
import type { CheckInQuestion } from '../../src/app/models/check-in/questionnaire.ts';
import type { FeedbackCategory } from '../../src/app/models/feedback.ts';
import type { AmenityType, RequestChoice, TransportRequest, TypedRequest, WakeUpRequest } from '../../src/app/models/guest-request.ts';
import type { ResultEnvelope } from '../../src/app/models/result-envelope.ts';
import type { GuestService } from '../../src/app/services/api/guest.service.ts';
import { addBooking } from '../bookings.ts';
import { accepted, type Area, GUEST, type ReplyOf } from './area.ts';

/**
 * Ids count up from the first: choices(11, 'Taxi', 'Limousine') gives Taxi 11 and Limousine 12.
 * Inserting a name in the middle shifts the ids after it.
 */
const choices = (firstId: number, ...names: string[]): RequestChoice[] => names.map((name, i) => ({ id: firstId + i, name }));

const ISSUES = choices(1, 'Air conditioning', 'Lights', 'Shower or taps', 'Television', 'Wi-Fi', 'Something else');
const VEHICLES = choices(11, 'Taxi', 'Limousine', 'Minibus', 'Golf buggy');
const DESTINATIONS = choices(21, 'Airport', 'Old harbour', 'Ferry port', 'Pine cove');
/**
 * Has a name of its own because the form handler compares the requested id with it. Its id follows
 * 34 and 35 of the group before it in the list.
 */
const OUT_OF_STOCK = { id: 36, name: 'Yoga mat' };
/**
 * Ids must stay unique across the groups, since a lookup by id takes the first match. The ranges
 * in use are 31 to 33, 34 to 35, 36 and 41 to 43.
 */
const AMENITIES: readonly AmenityType[] = [
  ...choices(31, 'Bath towels', 'Beach towels', 'Soft pillow'),
  ...choices(34, 'Bathrobe', 'Iron and board').map((amenity) => ({ ...amenity, groupName: 'amenities' })),
  OUT_OF_STOCK,
  ...choices(41, 'Baby cot', 'Bottle warmer', 'Night light').map((amenity) => ({ ...amenity, groupName: 'Kids' })),
];

/**
 * The keys are route paths below the guest prefix, so the ".json" that some have and others lack
 * is part of the address.
 */
const LISTS: Readonly<Record<string, readonly RequestChoice[]>> = {
  'maintenancetype/list.json': ISSUES,
  'transportationtype/list': VEHICLES,
  'transportationdestination/list': DESTINATIONS,
  'amenitytype/list.json': AMENITIES,
};

/**
 * One handler reads every form, so each field may be absent and has to be checked before use.
 */
type Body = Partial<TypedRequest & WakeUpRequest & TransportRequest>;

/**
 * The comparison is strict: the number 21 finds "Airport", the string "21" finds nothing. An
 * unknown id gives undefined, and the booking then has no place.
 */
const nameIn = (list: readonly RequestChoice[], id: unknown): string | undefined => list.find((choice) => choice.id === id)?.name;

/**
 * `kind` becomes the request's class on the booking, `title` its heading and `answer` the reply to
 * the guest. `subject` picks the booking's place from the body; forms without it have none.
 */
type Form = readonly [path: string, kind: string, title: string, answer: string, subject?: (body: Body) => string | undefined];

const FORMS: readonly Form[] = [
  ['laundry/v3/receive', 'Laundry', 'Laundry', 'Thank you. We will collect your laundry.'],
  ['pickmyluggage/v3/receive.json', 'PickMyLuggage', 'Luggage pick-up', 'Thank you. A porter will come for your bags.'],
  ['cleaning/v3/receive.json', 'Cleaning', 'Room cleaning', 'Thank you. Housekeeping will be with you then.'],
  ['wakeup/v2/receive.json', 'WakeUp', 'Wake-up call', 'Sleep well. We will wake you.'],
  ['earlycheckout/v3/receive.json', 'EarlyCheckOut', 'Early check-out', 'Thank you. Your bill will be ready.'],
  ['ContactMe/v3/receive.json', 'ContactMe', 'Call me back', 'Thank you. We will be with you.'],
  [
    'maintenance/v3/receive.json',
    'Maintenance',
    'Repair',
    'We are sorry about that. A technician will come.',
    ({ type }) => nameIn(ISSUES, type),
  ],
  [
    'transportation/v2/receive',
    'Transportation',
    'Transport',
    'Thank you. Your driver will wait at reception.',
    ({ destination }) => nameIn(DESTINATIONS, destination),
  ],
  ['amenity/v3/receive.json', 'Amenity', 'Amenities', 'Thank you. We will bring it to your room.', ({ type }) => nameIn(AMENITIES, type)],
];

/**
 * Question ids run on through all categories, from 1 to 6, and the two answer lists start at 1 and
 * 11, so neither kind of id repeats.
 */
const FEEDBACK: readonly FeedbackCategory[] = [
  {
    name: 'Your stay',
    questions: [
      { id: 1, typeof: 1, question: 'How was your stay overall?', required: true },
      { id: 2, typeof: 13, question: 'What brought you here?', answers: choices(1, 'A holiday', 'A celebration', 'Work') },
      { id: 3, typeof: 3, question: 'What could we do better?' },
    ],
  },
  {
    name: 'Food and drink',
    questions: [
      { id: 4, typeof: 1, question: 'How was breakfast?' },
      { id: 5, typeof: 14, question: 'Where did you eat?', answers: choices(11, 'Thalassa', 'The Olive Press', 'Kumo', 'Salt Bar') },
    ],
  },
  { name: 'Next time', questions: [{ id: 6, typeof: 2, question: 'Would you recommend us to a friend?', required: true }] },
];

const CHECK_IN: readonly CheckInQuestion[] = [
  { id: 101, fastcheckintype: 1, typeof: 3, question: 'First name', required: true },
  { id: 102, fastcheckintype: 2, typeof: 3, question: 'Surname', required: true },
  { id: 103, fastcheckintype: 5, typeof: 5, question: 'E-mail', required: true },
  { id: 104, fastcheckintype: 6, typeof: 6, question: 'Passport number', required: true },
  { id: 105, fastcheckintype: 7, typeof: 4, question: 'Date of birth' },
  { id: 106, fastcheckintype: 9, typeof: 11, question: 'Arrival', required: true },
  { id: 107, fastcheckintype: 10, typeof: 11, question: 'Departure', required: true },
];

/** Guest requests, which join the guest's bookings, and the questionnaires. */
export const requests: Area = (server) => {
  // The language is part of the route but does not change the reply.
  for (const [path, result] of Object.entries(LISTS)) server.get(`${GUEST}/${path}/:language`, (c) => c.json({ result }));

  for (const [path, kind, title, answer, subject] of FORMS) {
    server.post(`${GUEST}/${path}`, async (c) => {
      const body = await c.req.json<Body>();
      // This has to come before the booking is added, so that an amenity out of stock leaves no
      // request behind.
      if (kind === 'Amenity' && body.type === OUT_OF_STOCK.id) {
        return c.json({ result: { nor: '0', msg: 'out of stock until tomorrow' } } satisfies ResultEnvelope);
      }
      // The forms name their time differently: `from` wins over `date`, and `date` over
      // `executeAt`. A time without an offset is parsed as local time, which is how a booking
      // holds its start.
      const start = parseISO(body.from ?? body.date ?? body.executeAt ?? '');
      addBooking(c.get('session'), {
        provider: 'property',
        title,
        place: subject?.(body),
        start,
        status: 'pending',
        request: { class: kind },
      });
      return c.json(accepted(answer));
    });
  }

  server.get(`${GUEST}/questioncategory/v4/show.json/:id/:language`, (c) => c.json({ result: FEEDBACK }));
  server.post(`${GUEST}/answer/v3/receive.json`, (c) => c.json(accepted('Thank you. We read every answer.')));
  server.get(`${GUEST}/fastcheckin/v2/show.json/:hotel/:language`, (c) =>
    c.json({ result: { General: { questions: CHECK_IN } } } satisfies ReplyOf<GuestService['checkinform']>),
  );
  server.post(`${GUEST}/answer/fastcheckin/v2/receive.json`, (c) => c.json(accepted('Thank you. Your key will be waiting at reception.')));
};
