import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { environment } from '../../../../environments/environment';
import type { FlowButtonAction } from '../../../configurations/model';
import type { HomeFlowButton } from '../../../models/home-button';
import { UserService } from '../../../services/api/user.service';
import { BookingConnectionService } from '../../../services/utils/account/booking-connection.service';
import { conditionHolds } from '../../../services/utils/account/stay-conditions';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { BrowserService } from '../../../services/utils/device/browser.service';
import { holdTab } from '../../../services/utils/device/open-window';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { ZelmarInternalNavigationService } from '../../../services/utils/navigation/zelmar-internal-navigation.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { chatMessage, SocialService } from '../../../services/utils/outside/social.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';

const { homepage } = environment.hotelEnvironment.config;

/** Picture buttons for the guests' most common actions. */
@Component({
  selector: 'app-flow-buttons',
  template: `
    @for (entry of shown(); track entry.position) {
      <button type="button" [style]="entry.style" [attr.aria-label]="entry.label" (click)="onMapFunction(entry.button)">
        @if (entry.image; as image) {
          <img [src]="image" alt="" />
        }
      </button>
    }
  `,
  styleUrl: './flow-buttons.component.css',
})
export class FlowButtonsComponent {
  readonly flowButtons = input.required<readonly HomeFlowButton[]>();
  /** File names, by the position of the button. */
  readonly flowButtonsImages = input.required<readonly string[]>();

  private readonly browser = inject(BrowserService);
  private readonly connection = inject(BookingConnectionService);
  private readonly nodes = inject(ZelmarInternalNavigationService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly social = inject(SocialService);
  private readonly text = injectTexts();
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  private readonly userInfo = toSignal(this.users.userInfo, { requireSync: true });

  /** Positions include hidden buttons, so that each button keeps its picture and style. */
  protected readonly shown = computed(() => {
    // Recomputes on each navigation, since the stay may have started or ended.
    this.router.lastSuccessfulNavigation();
    return this.flowButtons()
      .map((button, position) => ({
        button,
        position,
        label: this.labelOf(button),
        image: this.imageOf(position),
        style: homepage.flowButtonStyle?.[position],
      }))
      .filter(({ button }) => this.onCheckCondition(button));
  });

  private readonly actions: Readonly<Record<FlowButtonAction, () => void>> = {
    onOpenWhatsApp: () => this.onOpenWhatsApp(),
    onConnectBooking: () => this.connection.start(this.userInfo()),
    onVisitYavrelWebsite: () => void this.browser.open(homepage.bookingWebsiteUrl),
    onNavigateToThisWeek: () => void this.screens.open('/tabs/home', {}, { queryParams: { type: 'WEEK' } }),
  };

  protected onMapFunction(button: HomeFlowButton): void {
    if (button.action) this.actions[button.action]?.();
    else if (homepage.flowButtonsNeedLogin && !this.userInfo()) void this.screens.open('/sign-in');
    else this.nodes.navigateToInternalNode(button);
  }

  /** Also hides the web site button when its URL is not configured. */
  private onCheckCondition({ criteria, action }: HomeFlowButton): boolean {
    return conditionHolds(criteria, this.userInfo()) && (action !== 'onVisitYavrelWebsite' || !!homepage.bookingWebsiteUrl);
  }

  /** The aria-label, since the button shows only a picture. */
  private labelOf({ action, id, title }: HomeFlowButton): string {
    return action ? this.text(`homepage.${action}`) : (this.trees.getCaption(id ?? title ?? '') ?? this.text('general.open'));
  }

  private imageOf(position: number): string | undefined {
    const file = this.flowButtonsImages()[position];
    return file && pictureAddress('other/flow-buttons', file);
  }

  private onOpenWhatsApp(): void {
    const guest = this.userInfo();
    if (!guest) return;
    this.sender.submit(holdTab(this.social.fetchMobileNumber())).subscribe((contact) => {
      if (contact?.number) this.social.whatsAppChat(chatMessage({ ...guest, room: undefined }), contact.number);
    });
  }
}
