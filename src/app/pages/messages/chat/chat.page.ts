/*
 * Shows one message thread, keeps it up to date by polling, and sends the guest's replies. While
 * the page is on top and a user is logged in, a timer and the `refresh` subject both start
 * fetches. Each answer is merged into `shown`, from which the template's state and the scrolling
 * follow. Sending doesn't add the message to the thread itself, but triggers a refresh that brings
 * it in. `failure` holds the error of the last failed fetch until a fetch succeeds or the guest
 * reloads.
 */
import { afterRenderEffect, Component, computed, inject, input, signal, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { sendOutline } from 'ionicons/icons';
import {
  catchError,
  distinctUntilChanged,
  EMPTY,
  filter,
  finalize,
  map,
  merge,
  mergeMap,
  Observable,
  Subject,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import { environment } from '../../../../environments/environment';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { loadable } from '../../../components/page/load-state/loadable';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { ChatReply, ThreadMessage } from '../../../models/message';
import { isRefused } from '../../../models/result-envelope';
import { MessageService } from '../../../services/api/message.service';
import { UserService } from '../../../services/api/user.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { ShowToastService } from '../../../services/utils/dialogs/show-toast.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { whileOnTop } from '../../../services/utils/routing/current-page';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { injectEntry } from '../../../services/utils/view/entries';
import { genericThread, type ShownMessage, withNewMessages } from '../threads';

/** In milliseconds. */
const POLL_INTERVAL = 8000;
const SCROLL_DURATION = 400;

/**
 * With an icon set per hotel and the stored hotel 12, 'btnSend' becomes `btnSend-12.png`,
 * otherwise `btnSend.png`.
 */
const chatIcon = (name: string): string =>
  pictureAddress('icon', environment.hotelEnvironment.config.global.chatIconsPerHotel ? `${name}-${storedHotel()}.png` : `${name}.png`);

/** The guest's conversation with reception: the general one, or that about one request. */
@Component({
  selector: 'app-chat',
  imports: [IonContent, IonFooter, IonIcon, IonTextarea, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './chat.page.html',
  styleUrl: './chat.page.css',
})
export class ChatPage {
  protected readonly caption = injectUrlText('caption');
  readonly requestId = input<string>();
  readonly from = input<string>();

  private readonly alerts = inject(AlertService);
  private readonly messages = inject(MessageService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly toasts = inject(ShowToastService);
  private readonly users = inject(UserService);
  /**
   * Throws when read before the view exists, so it is read only in the effect that runs after
   * rendering.
   */
  private readonly content = viewChild.required(IonContent);

  /**
   * An id counts only together with 'booking'. A missing or empty id, or another origin, gives
   * undefined, which stands for the general thread.
   */
  private readonly request = computed(() => (this.from() === 'booking' && this.requestId()) || undefined);
  private readonly refresh = new Subject<void>();
  /** Emits the number of each fetch that has been answered. */
  private readonly answered = new Subject<number>();
  /** That of the last fetch. */
  private readonly failure = signal<unknown>(undefined);

  /** Undefined until the first answer. */
  protected readonly shown = signal<readonly ShownMessage[] | undefined>(undefined);
  protected readonly thread = loadable({
    value: this.shown,
    // Stays true after an answer too: it says only that no failure stands, not that a fetch is
    // running.
    isLoading: () => !this.failure(),
    error: this.failure,
    reload: () => {
      // Cleared first, so that the state returns to loading and another failure is announced
      // again.
      this.failure.set(undefined);
      this.refresh.next();
    },
  });
  protected readonly draft = injectEntry('draft', '');
  protected readonly chatIcons = { userHotel: chatIcon('userHotel'), userChat: chatIcon('userChat'), btnSend: chatIcon('btnSend') };
  protected readonly sendIcon = sendOutline;
  protected readonly hasSendPicture = signal(true);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Chat);

    // The index of `mergeMap` numbers the fetches from 0 across both sources. `switchMap` would
    // cancel a fetch that takes longer than the interval at each tick, and a slow connection would
    // never get an answer.
    const polls = merge(timer(0, POLL_INTERVAL), this.refresh).pipe(mergeMap((_, number) => this.getMessages(number)));
    // A logout switches to `EMPTY`, which ends the polling along with the fetches still under way.
    // `distinctUntilChanged` keeps a mere update of the user's data from restarting it.
    whileOnTop(
      this.users.userInfo.pipe(
        map(Boolean),
        distinctUntilChanged(),
        switchMap((isLoggedIn) => (isLoggedIn ? polls : EMPTY)),
      ),
    ).subscribe();

    // Each poll puts a new array into `shown`, even without new messages. The effect depends on
    // the length alone, so that it doesn't pull a guest who reads further up back to the end every
    // eight seconds.
    const count = computed(() => this.shown()?.length);
    afterRenderEffect(() => {
      if (count()) void this.content().scrollToBottom(SCROLL_DURATION);
    });
  }

  protected send(): void {
    // Both are read once, since the draft can change while the message is on its way.
    const [text, fromService] = [this.draft(), this.request()];
    if (!text) return this.alerts.presentAlertMessage(this.text('Error'), this.text('MessageIsEmpty'));
    // In the general thread, `mid` is the id of the last message shown, or empty when there is
    // none. A message about a request leaves it empty and carries `fromService` instead.
    const reply: ChatReply = { text, mid: fromService ? '' : (this.shown()?.at(-1)?.id ?? ''), isChat: '1', type: '3', fromService };
    // Whatever the outcome, the thread shows whether the message has arrived.
    const request = this.messages.replyMessage(reply).pipe(finalize(() => this.refresh.next()));
    // On success only the text sent is cut from the draft: after sending 'Hello', a draft of
    // 'Hello there' keeps ' there'. If its beginning was changed, the draft stays whole.
    this.sender.submit(request, { creates: 'message', refusal: { when: isRefused } }).subscribe(() => {
      this.toasts.showMessageToast(this.text('chatPage.MessageSent'));
      // The guest may have typed on meanwhile.
      this.draft.update((draft) => (draft.startsWith(text) ? draft.slice(text.length) : draft));
    });
  }

  /** A slow fetch may overlap the next ones, but ends once one of them is answered: its messages would come out of order. */
  private getMessages(number: number): Observable<unknown> {
    // If fetches 3 and 4 overlap and 4 is answered first, 3 ends because 4 > 3. If 3 comes first,
    // 4 goes on.
    return this.fetchThread().pipe(
      takeUntil(this.answered.pipe(filter((other) => other > number))),
      tap((thread) => {
        this.failure.set(undefined);
        this.shown.update((shown) => withNewMessages(shown ?? [], thread));
        // Comes after the merge and ends the older fetches. The fetch doesn't end itself, as its
        // own number isn't greater than itself.
        this.answered.next(number);
      }),
      catchError((failure: unknown) => {
        // Offline, the network toast says it already.
        if (!this.failure() && navigator.onLine) this.alerts.presentFailure(failure);
        // While this is set, further failing polls raise no alert, so a series of failures is
        // announced at most once.
        this.failure.set(failure);
        // An error that got through to `mergeMap` would end the polling for good; completing
        // quietly lets the next tick try again.
        return EMPTY;
      }),
    );
  }

  private fetchThread(): Observable<readonly ThreadMessage[] | undefined> {
    // Read for each fetch anew, so a changed request id takes effect with the next one.
    const request = this.request();
    return request
      ? this.messages.reservationMessages(request, this.users.getUserInfo()?.customerId ?? '').pipe(map((reply) => reply?.result))
      : this.messages.messages().pipe(map((reply) => genericThread(reply?.result)?.messages));
  }
}
