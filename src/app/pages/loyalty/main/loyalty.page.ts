import { NgComponentOutlet } from '@angular/common';
import { Component, computed, inject, signal, type Type } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { LogoComponent } from '../../../components/page/logo/logo.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { scheme } from '../scheme';
import { reasonOf } from '../replies';
import { HistoryCard } from './history-card/history-card';
import { LoyaltyCard } from './loyalty-card/loyalty-card';
import { MembershipService } from './membership.service';
import { MyPointsCard } from './my-points-card/my-points-card';
import { PartnersCard } from './partners-card/partners-card';
import { RewardsCard } from './rewards-card/rewards-card';
import { TierViewComponent } from './tier-view/tier-view.component';

interface CardEntry {
  readonly code: string;
  /** A translation key. */
  readonly title: string;
  readonly content: Type<unknown>;
}

const rewardsCard: CardEntry = { code: 'rewards', title: 'loyalty.rewardsCard', content: RewardsCard };
const memberCards: readonly CardEntry[] = [
  { code: 'mypoints', title: 'loyalty.myPointsCard', content: MyPointsCard },
  { code: 'history', title: 'loyalty.historyCard', content: HistoryCard },
  ...(scheme.showPartnersCard ? [{ code: 'partners', title: 'loyalty.partnerCard', content: PartnersCard }] : []),
];

/** The entry to the loyalty screens: the cards of the property's points scheme, or the view of an outside tier card. */
@Component({
  selector: 'app-loyalty',
  imports: [
    FailureNoteComponent,
    IonButton,
    IonContent,
    LogoComponent,
    LoyaltyCard,
    NgComponentOutlet,
    PageHeaderComponent,
    SkeletonComponent,
    TierViewComponent,
    TranslatePipe,
  ],
  providers: [MembershipService],
  templateUrl: './loyalty.page.html',
  styleUrl: './loyalty.page.css',
})
export class LoyaltyPage {
  private readonly screens = inject(ScreenService);
  private readonly users = inject(UserService);

  protected readonly reasonOf = reasonOf;
  protected readonly membership = inject(MembershipService);
  protected readonly scheme = scheme;
  protected readonly cards = computed(() => [rewardsCard, ...(this.membership.state() === 'member' ? memberCards : [])]);
  protected readonly selectedCard = signal(scheme.rewardsCardExpanded && !this.users.isLoggedIn() ? 'rewards' : undefined);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.LoyaltyPage);
  }

  protected onSelectCard(code: string): void {
    this.selectedCard.update((selected) => (selected === code ? undefined : code));
  }

  protected onGoToRegister(): void {
    void this.screens.open('/tabs/home/loyalty/register');
  }
}
