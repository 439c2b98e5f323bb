import type { MessageThread, ThreadMessage } from '../../models/message';
import { recordsOf, textOf } from '../../models/records';

/** The guest's general thread with the property; the last one, should there be several. */
export const genericThread = (threads: readonly MessageThread[] | undefined): MessageThread | undefined =>
  recordsOf(threads)
    .filter(({ SenderName }) => SenderName === 'Hotel - Generic')
    .at(-1);

export interface ShownMessage extends ThreadMessage {
  readonly key: string;
}

/** Appends the messages that aren't shown yet. A message without an id is known by its position. */
export const withNewMessages = (shown: readonly ShownMessage[], thread: readonly ThreadMessage[] | undefined): readonly ShownMessage[] => {
  const merged = new Map(shown.map((message) => [message.key, message]));
  recordsOf(thread).forEach((message, position) => {
    const key = textOf(message.id) || `#${position}`;
    if (!merged.has(key)) merged.set(key, { ...message, key });
  });
  return [...merged.values()];
};
