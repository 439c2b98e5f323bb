/*
 * Lists the menus of the facility in the current food order and lets the guest pick one. The
 * order's details start the fetch, `onMenus` hands the reply to `takeMenus`, and the template
 * lists what the order then holds. The resource's own value only drives the loading, empty and
 * failed states. A refused reply brings an alert and leaves the page.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import type { FacilityMenuReply } from '../../../../models/facility-reservation/facility-reservation.request';
import type { FoodMenu } from '../../../../models/in-room-dining/food-menu';
import { recordsOf } from '../../../../models/records';
import { isMarkedRefused } from '../../../../models/result-envelope';
import { AlertService } from '../../../../services/utils/dialogs/alert.service';
import { injectOnTop } from '../../../../services/utils/routing/current-page';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { FOOD_FLOW, injectOpenScreen } from '../../food-order/food-flow';
import { injectTakeMenus } from '../../food-order/new-menus';
import { OrderHeaderComponent } from '../../food-order/order-header.component';

/** The menus that a facility serves at its tables. */
@Component({
  selector: 'app-facility-menu',
  imports: [IonContent, LoadStateComponent, OrderHeaderComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-order-header [title]="'facilityReservations.menuPageTitle' | translate" />
    <ion-content class="ion-padding">
      <app-load-state
        [resource]="menus"
        [emptyText]="'facilityReservations.noMenuTitle' | translate"
        [emptyHint]="'facilityReservations.noMenuSubtitle' | translate"
      >
        <ul>
          @for (menu of order.menu(); track $index) {
            <li>
              <button type="button" class="row name" (click)="onMenuSelect(menu)">{{ menu.name }}</button>
            </li>
          }
        </ul>
        <app-skeleton slot="loading" shape="row" />
      </app-load-state>
    </ion-content>
  `,
  styleUrl: '../../food-order/rows.css',
})
export class FacilityMenuPage {
  private readonly flow = inject(FOOD_FLOW);
  protected readonly order = this.flow.order;
  private readonly alerts = inject(AlertService);
  private readonly isOnTop = injectOnTop();
  private readonly open = injectOpenScreen();
  private readonly screens = inject(ScreenService);
  private readonly takeMenus = injectTakeMenus();

  /**
   * The signal itself serves as params, so new details fetch again, and undefined details fetch
   * nothing.
   */
  protected readonly menus = rxResource({
    params: this.order.details,
    stream: ({ params }) => this.flow.fetchMenus(params).pipe(map((reply) => this.onMenus(reply))),
  });

  protected onMenuSelect(menu: FoodMenu): void {
    // The path "categories" does not say which menu was picked; the choice lies in the shared
    // order and is set before the screen opens.
    this.order.selectedMenu.set(menu);
    this.open('categories');
  }

  /** A reply without a list yields no value, which shows as a failure. */
  private onMenus(reply: FacilityMenuReply | null): readonly FoodMenu[] | undefined {
    // The alert and the way out apply only while this page is on top, so a late refusal does not
    // pull the guest off another screen. In that case the reply goes on below like any other. The
    // empty list returned here keeps the page from showing a failure while it is being left.
    if (isMarkedRefused(reply) && this.isOnTop()) {
      this.alerts.presentAlertMessage(...this.flow.noMenus(reply));
      void this.screens.leave('/');
      return [];
    }
    // Runs before `order.menu()` is read, so the value returned is the order's state after this
    // reply. It is called for a reply without a list too, and only the next line turns that into a
    // failure.
    this.takeMenus(recordsOf(reply?.result));
    return Array.isArray(reply?.result) ? this.order.menu() : undefined;
  }
}
