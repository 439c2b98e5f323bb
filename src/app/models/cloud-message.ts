/** A push message's payload, which says what to open; `b` is the action code. */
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
  /** The time of receipt, formatted for the inbox. */
  readonly date: string;
  /** Whether the guest has opened it. */
  readonly isClicked: boolean;
  /** The guest who received it, empty if nobody was logged in. Older messages lack it. */
  readonly customerId?: string;
}
