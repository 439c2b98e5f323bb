/*
 * Fetches the menus for the details of the current order and lets the guest enter one of them.
 * Each successful reply goes through `onMenus`, which hands the menus to the flow and then, if
 * this page is on top, follows a banner's link or explains that there are none. A choice is first
 * stored in the shared order and then the next screen is opened, because that screen works from
 * the order. Menus that can't be ordered from now answer a tap with their hours.
 */
import { Component, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { informationCircleOutline } from 'ionicons/icons';
import { map, tap } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { backgroundOf } from '../../../../components/food-order/order-look';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../../models/analytics';
import { findRedirect, type FoodMenu, type MenuRedirect } from '../../../../models/in-room-dining/food-menu';
import { isRecord, parseJson, recordsOf, textOf } from '../../../../models/records';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectOnTop } from '../../../../services/utils/routing/current-page';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { SessionState } from '../../../../services/utils/session/session-state.service';
import { FOOD_FLOW, injectOpenScreen } from '../../food-order/food-flow';
import { injectTakeMenus } from '../../food-order/new-menus';
import { OrderHeaderComponent } from '../../food-order/order-header.component';

const { global, roomService: config = {} } = environment.hotelEnvironment.config;

/** The menus for the chosen delivery time. It follows a banner's link to a category or a food. */
@Component({
  selector: 'app-dining-menu',
  imports: [IonContent, IonIcon, LoadStateComponent, OrderHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './dining-menu.page.html',
  styleUrls: ['../../food-order/rows.css', './dining-menu.page.css'],
})
export class DiningMenuPage {
  readonly redirect = input<string>();

  private readonly flow = inject(FOOD_FLOW);
  /**
   * Must be initialised before `menus`, which takes its parameters from the order's details.
   */
  protected readonly order = this.flow.order;
  private readonly alerts = inject(AlertService);
  private readonly isOnTop = injectOnTop();
  private readonly open = injectOpenScreen();
  private readonly screens = inject(ScreenService);
  private readonly session = inject(SessionState);
  private readonly takeMenus = injectTakeMenus();
  private readonly text = injectTexts();
  private readonly translate = inject(TranslateService);

  protected readonly hasCustomHeader = !!global.customHeader;
  protected readonly background = backgroundOf(config);
  protected readonly margin = config.menuPageMarginBetweenItems;
  protected readonly infoIcon = informationCircleOutline;
  /**
   * Menus are fetched again when the order's details change. Without this flag, a guest who came
   * back from the linked food would be sent to it again by the next reply.
   */
  private hasRedirected = false;

  protected readonly menus = rxResource({
    params: this.order.details,
    // `onMenus` sees the result before `recordsOf` turns it into a list, since afterwards a
    // missing result could no longer be told from an empty one. Failures are presented here as
    // well as being kept in the resource.
    stream: ({ params }) =>
      this.flow.fetchMenus(params).pipe(
        this.session.sameLogin(),
        map((reply) => reply?.result),
        tap({ next: (result) => this.onMenus(result), error: this.alerts.presentFailure }),
        map(recordsOf),
      ),
  });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.In_Room_Dining_Menus);
  }

  /**
   * A closed menu shows its hours and leaves the selection in the order as it was.
   */
  protected onMenuSelect(menu: FoodMenu): void {
    if (!menu.allowToReserve) return this.onShowAlert(menu);
    this.order.selectedMenu.set(menu);
    this.open('categories');
  }

  /** Tells the menu's hours. */
  protected onShowAlert({ allDayOpen, reservationTimeSlots }: FoodMenu): void {
    if (allDayOpen) return this.say('dining.menuInfoTitleAllDay', 'dining.reserveAnyTime');
    // One slot is put into a translated sentence. Several become lines under a heading: slots from
    // 07:00 to 10:00 and from 18:00 to 22:00 give the heading, "07:00 - 10:00" and "18:00 -
    // 22:00".
    const slots = recordsOf(reservationTimeSlots).map(({ from, to }) => ({ fromHour: textOf(from), toHour: textOf(to) }));
    if (!slots.length) return this.say('dining.menuInfoTitle', 'dining.menuInfoMessageNotAvailable');
    const message =
      slots.length === 1
        ? (this.translate.instant('dining.menuInfoMessageLimitOneValue', slots[0]) as string)
        : [this.text('dining.menuInfoMessageMultipleValues'), ...slots.map(({ fromHour, toHour }) => `${fromHour} - ${toHour}`)].join('\n');
    this.alerts.presentAlertMessage(this.text('dining.menuInfoTitle'), message);
  }

  /**
   * Receives the raw result, which may be undefined, once for each successful reply.
   */
  private onMenus(result: readonly FoodMenu[] | undefined): void {
    const menus = recordsOf(result);
    this.takeMenus(menus);
    // The menus are taken even when another screen covers this one, but alerts and navigation from
    // here would then disturb that screen.
    if (!this.isOnTop()) return;
    if (menus.length) return this.manageRedirect(menus);
    this.alerts.presentAlertMessage(...this.flow.noMenus({ result }));
    // Only a real empty list closes the page. After a reply without a list the guest gets the
    // alert and stays.
    if (Array.isArray(result) && !result.length) void this.screens.leave();
  }

  /**
   * Without a usable link the page simply shows the menus.
   */
  private manageRedirect(menus: readonly FoodMenu[]): void {
    const redirect = parseJson<MenuRedirect>(this.redirect());
    if (!isRecord(redirect) || this.hasRedirected) return;
    // Set before the search, so a link that leads nowhere also counts as followed and its alert
    // isn't repeated with the next reply.
    this.hasRedirected = true;
    const place = findRedirect(redirect, menus);
    if (!place) return this.say('dining.bannerNotFoundAlertTitle', 'dining.bannerNotFoundAlertMessage');
    // The menu and the category are set even when the link names a food, so that the screens of
    // the order agree on where the guest is. All of it must happen before `open`.
    this.order.selectedMenu.set(place.menu);
    this.order.selectedCategory.set(place.category);
    if (place.food) this.order.selectFood(place.food);
    this.open(place.food ? 'food' : 'foods');
  }

  private say(title: string, message: string): void {
    this.alerts.presentAlertMessage(this.text(title), this.text(message));
  }
}
