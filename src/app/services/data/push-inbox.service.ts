import { inject, Service, signal } from '@angular/core';
import { LocalStorage } from '../../constants/local-storage';
import type { CloudMessage } from '../../models/cloud-message';
import { LocalStorageService } from '../utils/session/local-storage.service';
import { SessionState } from '../utils/session/session-state.service';

type Messages = readonly CloudMessage[];

/**
 * The device's push messages, newest first. Changes are queued here so that none is lost.
 * They survive a logout, unseen, for the guest's return, and are cleared only when a different guest logs in.
 */
@Service()
export class PushInbox {
  private readonly store = inject(LocalStorageService);
  private readonly storedMessages = signal<Messages>([]);
  private latest = Promise.resolve();

  readonly messages = this.storedMessages.asReadonly();

  constructor() {
    inject(SessionState).onGuestChange(() => void this.change(() => []));
  }

  /** Loads the stored messages into `messages`. */
  load(): Promise<void> {
    return this.change((messages) => messages);
  }

  /** Prepends a message; `keep` limits the inbox to that many of the newest. */
  add(message: CloudMessage, keep?: number): Promise<void> {
    return this.change((messages) => [message, ...messages].slice(0, keep));
  }

  markClicked(id: string): Promise<void> {
    return this.change((messages) =>
      messages.map((message) => (message.cloudMessageId === id ? { ...message, isClicked: true } : message)),
    );
  }

  remove(id: string): Promise<void> {
    return this.change((messages) => messages.filter((message) => message.cloudMessageId !== id));
  }

  private change(update: (messages: Messages) => Messages): Promise<void> {
    const done = this.latest.then(async () => {
      const before = (await this.store.get<Messages>(LocalStorage.CLOUD_MESSAGES)) ?? [];
      const after = update(before);
      if (after !== before) await this.store.set(LocalStorage.CLOUD_MESSAGES, after);
      this.storedMessages.set(after);
    });
    this.latest = done.catch(() => undefined);
    return done;
  }
}
