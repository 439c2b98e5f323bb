/*
 * Shows the push messages that the messaging service holds and passes the guest's actions on to
 * the services. The page keeps no list of its own. On creation it asks the inbox to load, and an
 * effect marks messages as seen while the page is on top. Failures of the inbox stay silent here.
 */
import { Component, effect, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import type { CloudMessage } from '../../../models/cloud-message';
import { PushInbox } from '../../../services/data/push-inbox.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { plainText } from '../../../services/utils/format/plain-text';
import { FirebaseCloudMessagingService } from '../../../services/utils/push/firebase-cloud-messaging.service';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { spareNextRow } from '../../../services/utils/view/spare-next-row';

/** The property's push messages, newest first. A tap opens a message's target, and a swipe deletes it. */
@Component({
  selector: 'app-notifications',
  imports: [
    EmptyPagePlaceholderComponent,
    IonContent,
    IonItem,
    IonItemOption,
    IonItemOptions,
    IonItemSliding,
    PageHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './notifications.page.html',
  styleUrl: './notifications.page.css',
})
export class NotificationsPage {
  private readonly inbox = inject(PushInbox);
  private readonly messaging = inject(FirebaseCloudMessagingService);

  /**
   * Shared with the messaging service, so the template follows each change of it without a copy.
   */
  protected readonly cloudMessages = this.messaging.messages;
  protected readonly plainText = plainText;

  constructor() {
    // Has to be called in the constructor, where injection is possible; the effect only reads the
    // result.
    const onTop = injectOnTop();
    // Also for what comes while the inbox is open: it shows at once.
    effect(() => {
      // Covers both orders: returning to the page with unseen messages, and a message that comes
      // while it is on top. At a count of 0 nothing is marked.
      if (onTop() && this.messaging.notificationCount()) this.messaging.markSeen();
    });
    // The `catch` keeps a failed load from becoming an unhandled rejection; the page then shows
    // what the service holds.
    this.inbox.load().catch(() => undefined);
    spareNextRow(() => this.cloudMessages().length);
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Notifications);
  }

  protected goToPushMessage(message: CloudMessage): void {
    // Not awaited, so the target opens without delay, even if the marking fails.
    this.inbox.markClicked(message.cloudMessageId).catch(() => undefined);
    void this.messaging.pushRedirection(message);
  }

  protected removeNotification({ cloudMessageId }: CloudMessage): void {
    // The row isn't taken out here; it goes only when the shared list changes.
    this.inbox.remove(cloudMessageId).catch(() => undefined);
  }
}
