/*
 * Keeps the guest's chat with reception in the session, one thread per request and a general one,
 * and serves it to a client that polls. Posting stores the text and marks the thread as waiting;
 * fetching hands out the messages and lets reception's fixed answer follow. The spa's thread is
 * constant and takes no part in this.
 */
import type { ChatReply, ThreadMessage } from '../../src/app/models/message.ts';
import type { MessageService } from '../../src/app/services/api/message.service.ts';
import { guestOf } from '../guests.ts';
import type { Session } from '../session.ts';
import { accepted, type Area, GUEST, guestsOnly, type ReplyOf } from './area.ts';

const UNREAD = 1;
const READ = 2;

interface Thread {
  readonly messages: ThreadMessage[];
  /** Whether reception still owes an answer. */
  isWaiting?: boolean;
}

/**
 * Ids count up from 7001 by position, so a third message gets 7003. They are unique only within a
 * thread, and only while messages are appended and none removed.
 */
const add = ({ messages }: Thread, message: string, incoming: boolean): void =>
  void messages.push({ id: 7001 + messages.length, message, incoming, status: incoming ? UNREAD : READ });

/** The logged-in guest's thread about a request, or the general one, which starts with a greeting. */
const threadOf = (session: Session, request?: string): Thread =>
  session.of(`thread ${guestOf(session)?.customerId} ${request ?? ''}`, () => {
    const thread: Thread = { messages: [] };
    if (!request) add(thread, `Welcome, ${guestOf(session)?.name}! If you need anything at all, write to us here.`, true);
    return thread;
  });

const write = (thread: Thread, text: string): void => {
  add(thread, text, false);
  // A flag, not a count: three messages sent before the next fetch get one answer between them.
  thread.isWaiting = true;
};

/** Reception answers just after the guest's own message has been fetched, so that the next poll brings the answer. */
const read = (thread: Thread): ThreadMessage[] => {
  // The copy must be taken before the answer is added, or this fetch would deliver the answer
  // already.
  const messages = [...thread.messages];
  if (thread.isWaiting) add(thread, 'Thank you for your message. We will see to it right away.', true);
  thread.isWaiting = false;
  return messages;
};

const SPA = {
  SenderName: 'Spa',
  messages: [{ id: 6001, message: 'Our sauna is open until 21:00 all week.', incoming: true, status: READ }],
};

/** Chat and message threads. */
export const messages: Area = (server) => {
  // Must stay above the routes: Hono runs handlers in the order of their registration, so the
  // guard has to come first.
  server.use(`${GUEST}/message/*`, guestsOnly);

  server.get(`${GUEST}/message/v4/my.json`, (c) => {
    const generic = { SenderName: 'Hotel - Generic', messages: read(threadOf(c.get('session'))) };
    return c.json({ result: [generic, SPA] } satisfies ReplyOf<MessageService['messages']>);
  });
  server.get(`${GUEST}/message/requestMsg/:request/:customer`, (c) =>
    c.json({ result: read(threadOf(c.get('session'), c.req.param('request'))) } satisfies ReplyOf<MessageService['reservationMessages']>),
  );
  server.post(`${GUEST}/message/v3/reply.json`, async (c) => {
    const { text, fromService } = await c.req.json<ChatReply>();
    write(threadOf(c.get('session'), fromService), text);
    return c.json(accepted('Sent'));
  });
  server.post(`${GUEST}/message/v5/room2hotel.json`, async (c) => {
    const text = new URLSearchParams(await c.req.text()).get('text');
    if (text) write(threadOf(c.get('session')), text);
    return c.json(accepted('Thank you. Reception will answer you in the chat.'));
  });
};
