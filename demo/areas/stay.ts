/*
 * Answers with fixed hotel settings, a fixed contact number and a short survey that appears after
 * a delay. Only the survey has state: one session value holds the time from which it is due, read
 * when the app asks and overwritten when feedback arrives.
 */
import type { ShortFeedback } from '../../src/app/models/feedback.ts';
import type { HotelSettings } from '../../src/app/models/hotel-settings.ts';
import type { ResultOf } from '../../src/app/models/result-envelope.ts';
import type { GuestRecords } from '../../src/app/services/api/guest-records.ts';
import type { SocialService } from '../../src/app/services/utils/outside/social.service.ts';
import type { ReplyOf } from './area.ts';
import { type Area, GUEST } from './area.ts';

/**
 * Both survey routes must use this same key, or sending feedback would not stop the survey.
 */
const FEEDBACK_DUE_KEY = 'short feedback due';
/** The guest has this long to look around before being asked. */
const FEEDBACK_DELAY = 5 * 60_000;

/** Hotel settings (charges, welcome message), the chat number and the short feedback survey. */
export const stay: Area = (server) => {
  server.get(`${GUEST}/hotelsettings/:id/list.json`, (c) =>
    c.json({
      result: { currency: '€', roomServiceChargePrice: '3', roomserviceTimeAhead: '45', welcomeMessage: 'welcome to our Hotel' },
    } satisfies ResultOf<HotelSettings>),
  );
  server.get(`${GUEST}/reservationcontact/:reservation`, (c) =>
    c.json({ number: '+30 2841 000100' } satisfies ReplyOf<SocialService['fetchMobileNumber']>),
  );
  // The due time is set five minutes after the moment the callback runs: run at 10:00, it makes
  // the reply false until 10:05 and true from then on.
  server.get(`${GUEST}/public/shortfeedback/:reservation`, (c) =>
    c.json({
      hasFeedback: Date.now() >= c.get('session').of(FEEDBACK_DUE_KEY, () => Date.now() + FEEDBACK_DELAY),
      feedbackData: {
        shortFeedbackId: 1,
        questionStars: 'How do you like it here so far?',
        questionDescription: 'What would make tomorrow better?',
        submitBtn: 'Send',
      },
    } satisfies ShortFeedback),
  );
  server.post(`${GUEST}/shortfeedback`, (c) => {
    // No clock time reaches Infinity, so the survey stays off for the rest of the session. The
    // answers themselves are not read.
    c.get('session').set(FEEDBACK_DUE_KEY, Infinity);
    return c.json({ success: true } satisfies ReplyOf<GuestRecords['submitShortFeedback']>);
  });
};
