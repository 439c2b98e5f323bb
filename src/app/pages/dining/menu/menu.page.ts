/*
 * Shows one level of a restaurant's menus, or a single product, depending on the route's ids. The
 * menus come from the shared record in `MenuService`, from which the languages, panels and tabs
 * are all computed. Choosing a language stores it there and queues a request on `titleRequests`;
 * the reply replaces the record, and everything computed from it follows. Taps on a node or
 * product open this browser again one level deeper, except for nodes with a PDF, which open as a
 * link.
 */
import { afterRenderEffect, Component, computed, inject, input, type OnInit, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { arrowUp, globeOutline } from 'ionicons/icons';
import { catchError, EMPTY, map, Subject, switchMap } from 'rxjs';
import { TileComponent } from '../../../components/content/tile/tile.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { BarMenuComponent } from '../../../components/stay/bar-menu/bar-menu.component';
import type { MenuNode, MenuProduct } from '../../../models/menu-object';
import { recordsOf, textOf } from '../../../models/records';
import { MenuService } from '../../../services/api/menu.service';
import { facilityLanguage, NodeLinksService } from '../../../services/api/node-links.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { childrenOf, findNode, pdfOf, sameMenuIn } from './menu-tree';
import { ProductListComponent } from './product-list/product-list.component';
import { ProductViewComponent } from './product-view/product-view.component';

/** Stands for the top level in the route of a product. */
const TOP_LEVEL = 'undefined';
/** How far the content scrolls, in pixels, before the way back to its top shows. */
const SCROLL_THRESHOLD = 20;

/** The menu browser: the top level of a restaurant's menus, a sub-menu, or one product. */
@Component({
  selector: 'app-menu',
  imports: [
    BarMenuComponent,
    EmptyPagePlaceholderComponent,
    IonContent,
    IonIcon,
    IonSelect,
    IonSelectOption,
    PageHeaderComponent,
    ProductListComponent,
    ProductViewComponent,
    TileComponent,
    TranslatePipe,
  ],
  templateUrl: './menu.page.html',
  styleUrl: './menu.page.css',
})
export class MenuPage implements OnInit {
  readonly id = input<string>();
  readonly productId = input<string>();
  /** The query parameter in which the tab bar keeps its position. */
  readonly tab = input<string>();

  private readonly alerts = inject(AlertService);
  private readonly links = inject(LinkOpenerService);
  private readonly menus = inject(MenuService);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly screens = inject(ScreenService);
  private readonly content = viewChild.required(IonContent);
  /**
   * Requests for titles in the current language. One without `failed` fails silently, as the guest
   * didn't ask for it.
   */
  private readonly titleRequests = new Subject<{ readonly failed?: (failure: unknown) => void }>();

  protected readonly icons = { arrowUp, globeOutline };
  /**
   * `requireSync` makes this throw unless the observable emits at once on subscription, so the
   * service must already hold a value, even an undefined one.
   */
  protected readonly record = toSignal(this.menus.menuObject, { requireSync: true });
  protected readonly languages = computed(() => recordsOf(this.record()?.settings?.lang));
  /**
   * The chosen language if this restaurant offers it, else the first on its list; undefined when
   * it lists none.
   */
  protected readonly lang = computed(
    () => (this.languages().find(({ code }) => code === this.menus.chosenLanguage()) ?? this.languages()[0])?.code,
  );
  /** The back end's code as a standard tag. */
  protected readonly languageTag = computed(() => this.lang()?.replace('_', '-'));
  protected readonly showScrollButton = signal(false);

  /**
   * Turns the placeholder in a product's route back into "no sub-menu", so that it is never
   * searched for as an id.
   */
  private readonly childId = computed(() => (this.id() === TOP_LEVEL ? undefined : this.id()));
  protected readonly isTopLevel = computed(() => !this.childId() && !this.productId());
  /** The nodes whose entries this level shows: one for each tab, or a single one. */
  protected readonly panels = computed(() => {
    const [id, menus] = [this.childId(), recordsOf(this.record()?.menus)];
    // Gives a list of one node, or an empty list when the id isn't in the tree.
    if (id) return [findNode(menus, id) ?? []].flat();
    // Without sliding tabs, only the first menu is shown.
    return this.record()?.settings?.sliding ? menus : menus.slice(0, 1);
  });
  protected readonly tabs = computed(() => {
    // The code is the panel's position as text, which comes back through the `tab` query
    // parameter. Only position 0 is selected at first.
    const data = this.panels().map(({ title }, i) => ({ code: String(i), label: textOf(title), firstSelected: !i }));
    return this.isTopLevel() && this.record()?.settings?.sliding && data.length ? { key: 'tab', data } : undefined;
  });
  /**
   * A tab that is missing, not a number or out of range falls back to the first panel: with three
   * panels, "2" gives 2 but "7" gives 0.
   */
  protected readonly shownPanel = computed(() => (this.panels()[Number(this.tab())] ? Number(this.tab()) : 0));
  protected readonly childrenOf = childrenOf;

  constructor() {
    afterRenderEffect(() => {
      // Read only so that the effect runs again when another panel shows. It waits for the render
      // because the scroll needs the content element.
      this.shownPanel();
      this.onScrollToTop();
    });
    // `switchMap` drops a request that is still running when a newer one comes, so a slow reply in
    // the previous language can't replace the titles of the new one. A reply that no longer has
    // this menu gives undefined and leaves the record alone.
    this.titleRequests
      .pipe(
        switchMap(({ failed }) => this.fetchAgain(failed)),
        takeUntilDestroyed(),
      )
      .subscribe((record) => record && this.menus.setMenuObject(record));
  }

  /** A facility's screen hands over the titles in the language that it was fetched in, which needn't be the select's. */
  ngOnInit(): void {
    // Done here and not in the constructor, because the route's inputs aren't set until now.
    // Sub-menus and products skip it, and so do restaurants with at most one language.
    const mayDiffer = this.menus.hasSwitched || this.lang() !== facilityLanguage();
    if (mayDiffer && this.isTopLevel() && this.languages().length > 1) this.titleRequests.next({});
  }

  /** Runs once the select has closed, since closing takes the focus back, also from an alert about a failure. */
  protected onChangeLang(code: string): void {
    if (code === this.lang()) return;
    // Must come before the request, since `fetchAgain` reads the language from `lang`.
    this.menus.chooseLanguage(code);
    this.titleRequests.next({ failed: this.alerts.presentFailure });
  }

  /**
   * A PDF takes precedence over the node's own sub-menus and products.
   */
  protected onGoToMenu(node: MenuNode): void {
    if (node.pdf?.length) void this.links.open(textOf(pdfOf(node, this.lang())), 'plain');
    else void this.screens.open(['/tabs/home/menu', String(node.id)]);
  }

  /**
   * At the top level there is no id for the path, so the placeholder takes its place and `childId`
   * undoes it on arrival.
   */
  protected onGoToProductDetails({ id }: MenuProduct): void {
    void this.screens.open(['/tabs/home/menu', this.childId() ?? TOP_LEVEL, String(id)]);
  }

  protected onScroll(top: number): void {
    this.showScrollButton.set(top > SCROLL_THRESHOLD);
  }

  protected onScrollToTop(): void {
    void this.content().scrollToTop();
  }

  /**
   * Fetches the whole facility and picks this menu out of it.
   */
  private fetchAgain(failed?: (failure: unknown) => void) {
    const record = this.record();
    if (!record) return EMPTY;
    return this.nodeLinks.getFacilityDetailsByProductType(record.facilityId ?? '', 'facility', this.lang()).pipe(
      map((reply) => sameMenuIn(reply.result, record)),
      catchError((failure: unknown) => {
        // Handled inside the inner stream: an error that got out would end `titleRequests`, and
        // later language changes would do nothing.
        failed?.(failure);
        return EMPTY;
      }),
    );
  }
}
