/*
 * Lists the guest's threads as rows made for the template. One request supplies the threads, and
 * `rowsOf` reduces each to its sender, its last message and two flags before the resource stores
 * them. The template therefore never sees the threads themselves. An empty list and a failure also
 * raise an alert.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward, personCircleOutline } from 'ionicons/icons';
import { map, tap } from 'rxjs';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { MessageThread } from '../../../models/message';
import { recordsOf } from '../../../models/records';
import { MessageService } from '../../../services/api/message.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { SessionState } from '../../../services/utils/session/session-state.service';
import { genericThread } from '../threads';

const UNREAD = 1;

/**
 * The chat shows only the general thread, so only its row opens it; of two threads with that name,
 * the last one does. The comparison is by object identity, so a copy of the thread with equal
 * content wouldn't match.
 */
const rowsOf = (threads: readonly MessageThread[] | undefined) =>
  recordsOf(threads).map((thread) => {
    // The last message is taken as the newest, so the order of the reply matters. A thread without
    // messages gives undefined here, and its row has no text and isn't unread.
    const newest = recordsOf(thread.messages).at(-1);
    return {
      name: thread.SenderName,
      text: newest?.message,
      isUnread: newest?.status === UNREAD,
      opensChat: thread === genericThread(threads),
    };
  });

/** The guest's message threads, each with its newest message. */
@Component({
  selector: 'app-messages',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    LoadStateComponent,
    NgTemplateOutlet,
    PageHeaderComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './messages.page.html',
  styleUrls: ['../../../components/content/list-row.css', './messages.page.css'],
})
export class MessagesPage {
  private readonly alerts = inject(AlertService);
  private readonly messages = inject(MessageService);
  private readonly session = inject(SessionState);
  private readonly text = injectTexts();
  protected readonly screens = inject(ScreenService);

  protected readonly icons = { person: personCircleOutline, arrow: chevronForward };
  /**
   * Without `params`, the request runs once when the page is created, and again only on a reload.
   * `tap` merely adds the alerts: rows and errors still reach the resource, which keeps its own
   * state of them.
   */
  protected readonly threads = rxResource({
    stream: () =>
      this.messages.messages().pipe(
        this.session.sameLogin(),
        map((reply) => rowsOf(reply?.result)),
        tap({
          // `||` raises the alert only for a length of 0. The empty list is passed on all the
          // same.
          next: (rows) => rows.length || this.alerts.presentAlertMessage(this.text('Information'), this.text('NoMessagesYet')),
          error: this.alerts.presentFailure,
        }),
      ),
  });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Messages);
  }
}
