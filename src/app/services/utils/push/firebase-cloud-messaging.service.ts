import { inject, Injector, Service, signal } from '@angular/core';
import { PushNotifications, type PushNotificationSchema } from '@capacitor/push-notifications';
import type { CloudMessage, PushPayload } from '../../../models/cloud-message';
import { isOnPhone } from '../../../native/on-phone';
import { PushInbox } from '../../data/push-inbox.service';
import { ShowToastService } from '../dialogs/show-toast.service';
import { dateText } from '../format/days';
import { plainText } from '../format/plain-text';
import { GlobalService } from '../session/global.service';
import { SessionState } from '../session/session-state.service';

/** The badge's maximum count, and the inbox's size limit once more messages than this have arrived in one run of the app. */
const MAX_MESSAGES = 10;

/** Receives the property's push messages, which reach phones only. */
@Service()
export class FirebaseCloudMessagingService {
  private readonly global = inject(GlobalService);
  private readonly inbox = inject(PushInbox);
  private readonly injector = inject(Injector);
  private readonly toasts = inject(ShowToastService);

  /** Messages since the guest last opened the inbox, which sets it to 0. */
  readonly notificationCount = signal(0);
  private cloudMessageCount = 0;

  constructor() {
    inject(SessionState).onGuestChange(() => this.notificationCount.set(0));
  }

  initPush(): void {
    if (isOnPhone()) this.registerPush().catch((error: unknown) => console.error(error));
  }

  /** Stores a message in the inbox. */
  setNotifications({ title, body, data }: Pick<PushNotificationSchema, 'title' | 'body' | 'data'>): Promise<void> {
    this.cloudMessageCount++;
    this.notificationCount.update((count) => Math.min(count + 1, MAX_MESSAGES));
    const { b, h, p, id, message, type, serviceType, title: ownTitle } = (data ?? {}) as PushPayload;
    return this.inbox.add(
      {
        b,
        h,
        p,
        id,
        message,
        type,
        serviceType,
        cloudMessageId: crypto.randomUUID(),
        title: ownTitle ?? title,
        body: message ?? body,
        date: dateText(new Date(), 'dd MMM HH:mm'),
        isClicked: false,
      },
      this.cloudMessageCount > MAX_MESSAGES ? MAX_MESSAGES : undefined,
    );
  }

  /** Opens a message's target. */
  async pushRedirection(data: PushPayload | CloudMessage): Promise<void> {
    const { PushRedirectionService } = await import('./push-redirection.service');
    await this.injector.get(PushRedirectionService).open(data);
  }

  private async registerPush(): Promise<void> {
    // The listeners come first: a tapped message may have started the app.
    await Promise.all([
      PushNotifications.addListener('registration', ({ value }) => this.global.set('fcmToken', value)),
      PushNotifications.addListener('registrationError', (error) => console.error(error)),
      PushNotifications.addListener('pushNotificationReceived', (notification) => {
        void this.setNotifications(notification);
        const { title, message } = (notification.data ?? {}) as PushPayload;
        this.toasts.showFcmToast(notification.title || title || '', notification.body || plainText(message));
      }),
      PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) => {
        void this.setNotifications(notification);
        void this.pushRedirection((notification.data ?? {}) as PushPayload);
      }),
    ]);
    const { receive } = await PushNotifications.requestPermissions();
    if (receive === 'granted') await PushNotifications.register();
  }
}
