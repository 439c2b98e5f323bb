/** What a push message says that it opens; `b` is the code of the action. */
export interface PushPayload {
  readonly b?: string;
  readonly id?: string;
  readonly type?: string;
  readonly serviceType?: string;
  /** Id of the property that sent it. */
  readonly h?: string;
  readonly p?: string;
  readonly title?: string;
  /** May hold HTML. */
  readonly message?: string;
}

/** A push message in the inbox. */
export interface CloudMessage extends PushPayload {
  readonly cloudMessageId: string;
  readonly body?: string;
  /** When it came, as the inbox shows it. */
  readonly date: string;
  /** Whether the guest has opened it. */
  readonly isClicked: boolean;
}
