import { type Area, GUEST } from './area.ts';

/** What the property charges and how it greets, and the questions to its guests. */
export const stay: Area = (server) => {
  server.get(`${GUEST}/hotelsettings/:id/list.json`, (c) =>
    c.json({ result: { currency: '€', roomServiceChargePrice: '3', roomserviceTimeAhead: '45', welcomeMessage: 'welcome to our Hotel' } }),
  );
  server.get(`${GUEST}/public/shortfeedback/:reservation`, (c) =>
    c.json({
      hasFeedback: true,
      feedbackData: {
        shortFeedbackId: 1,
        questionStars: 'How do you like it here so far?',
        questionDescription: 'What would make tomorrow better?',
        submitBtn: 'Send',
      },
    }),
  );
};
