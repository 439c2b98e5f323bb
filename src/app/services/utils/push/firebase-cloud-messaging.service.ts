import { computed, inject, Injector, Service, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Capacitor } from '@capacitor/core';
import { PushNotifications, type PushNotificationSchema } from '@capacitor/push-notifications';
import { LocalStorage } from '../../../constants/local-storage';
import type { CloudMessage, PushPayload } from '../../../models/cloud-message';
import { UserService } from '../../api/user.service';
import { PushInbox } from '../../data/push-inbox.service';
import { ShowToastService } from '../dialogs/show-toast.service';
import { dateText } from '../format/days';
import { plainText } from '../format/plain-text';
import { GlobalService } from '../session/global.service';
import { RememberedLogin } from '../session/remembered-login.service';
import { SessionState } from '../session/session-state.service';

/** The badge's maximum count, and the inbox's size limit once more messages than this have arrived in one run of the app. */
const MAX_MESSAGES = 10;

const lastGuest = (): string => localStorage.getItem(LocalStorage.lastCustomerId) ?? '';

/** Receives the property's push messages, which reach phones only. */
@Service()
export class FirebaseCloudMessagingService {
  private readonly global = inject(GlobalService);
  private readonly inbox = inject(PushInbox);
  private readonly injector = inject(Injector);
  private readonly remembered = inject(RememberedLogin);
  private readonly toasts = inject(ShowToastService);
  private readonly userInfo = toSignal(inject(UserService).userInfo, { requireSync: true });

  private readonly guest = computed(() => {
    const guest = this.userInfo();
    return guest ? String(guest.customerId) : undefined;
  });
  /** The receivers of the messages since the inbox was last on top. */
  private readonly unseen = signal<readonly string[]>([]);
  private cloudMessageCount = 0;

  /** The inbox. What a guest has received is only there while that guest is logged in. */
  readonly messages = computed(() => this.inbox.messages().filter(({ customerId }) => this.isShown(customerId)));
  /** Messages since the inbox was last on top. */
  readonly notificationCount = computed(() => this.unseen().filter((customerId) => this.isShown(customerId)).length);

  constructor() {
    inject(SessionState).onGuestChange(() => this.unseen.set([]));
  }

  /** Call it while the inbox is on top. */
  markSeen(): void {
    this.unseen.update((all) => all.filter((customerId) => !this.isShown(customerId)));
  }

  /** A browser lacks the plugin, and so does an Android app without a Firebase project. */
  initPush(): void {
    if (Capacitor.isPluginAvailable('PushNotifications')) this.registerPush().catch((error: unknown) => console.error(error));
  }

  /** Stores a message in the inbox. */
  setNotifications({ title, body, data }: Pick<PushNotificationSchema, 'title' | 'body' | 'data'>): Promise<void> {
    this.cloudMessageCount++;
    // A tapped message may start the app before the remembered login is renewed.
    const customerId = this.guest() ?? (this.remembered.isHeld ? lastGuest() : '');
    this.unseen.update((all) => [customerId, ...all].slice(0, MAX_MESSAGES));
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
        customerId,
      },
      this.cloudMessageCount > MAX_MESSAGES ? MAX_MESSAGES : undefined,
    );
  }

  /** Opens a message's target. */
  async pushRedirection(data: PushPayload | CloudMessage): Promise<void> {
    const { PushRedirectionService } = await import('./push-redirection.service');
    await this.injector.get(PushRedirectionService).open(data);
  }

  private isShown(customerId = lastGuest()): boolean {
    return !customerId || customerId === this.guest();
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
