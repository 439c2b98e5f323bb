import type { NumberOrText } from './number-or-text';

export interface MessageThread {
  /** "Hotel - Generic" is the guest's general thread with the property. */
  readonly SenderName: string;
  /** The newest last. */
  readonly messages: readonly ThreadMessage[];
}

export interface ThreadMessage {
  readonly id?: NumberOrText;
  readonly message?: string;
  /** From the property. */
  readonly incoming?: boolean;
  /** 1: unread */
  readonly status?: number;
}

export interface ChatReply {
  readonly text: string;
  /** The message that the guest answers, empty without one. */
  readonly mid: NumberOrText;
  readonly isChat: '1';
  readonly type: '3';
  /** The guest's request that the chat is about. */
  readonly fromService?: string;
}
