import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { LoyaltyService } from '../../../../services/api/loyalty.service';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { cardPicture, scheme } from '../../scheme';
import { pointsToNextLevel } from './next-level';

/** The member's card and points, with the way to the vouchers. */
@Component({
  selector: 'app-my-points-card',
  imports: [IonButton, TranslatePipe],
  templateUrl: './my-points-card.html',
  styleUrl: './my-points-card.css',
})
export class MyPointsCard {
  private readonly screens = inject(ScreenService);

  protected readonly scheme = scheme;
  protected readonly member = toSignal(inject(LoyaltyService).customerInfo);
  protected readonly picture = computed(() => cardPicture(this.member()));
  protected readonly figures = computed(() => {
    const member = this.member() ?? {};
    const toNextLevel = pointsToNextLevel(member);
    return [
      { label: 'loyalty.mainPageLevelLabel', value: member.points?.totalpoints },
      { label: 'loyalty.mainPageAvailablePointsLabel', value: member.points?.points },
      ...(toNextLevel ? [{ label: 'loyalty.mainPagePointsToNextLevelLabel', value: toNextLevel }] : []),
    ];
  });

  protected onNavigate(path: 'list' | 'create'): void {
    void this.screens.open(['/tabs/home/loyalty', path]);
  }
}
