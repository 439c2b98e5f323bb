import { Component, computed, effect, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Browser } from '@capacitor/browser';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { filter } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { TabAction } from '../../configurations/model';
import { LocalStorage } from '../../constants/local-storage';
import { pictureAddress } from '../../services/utils/addresses';
import { TabBarService } from '../../services/utils/tab-bar.service';
import { ZelmarService } from '../../services/utils/zelmar.service';
import { showsTabBar, TabEntry, tabEntries } from './tab-entries';

/** The frame of every screen below /tabs: the screen and, along the bottom edge, the property's bar. */
@Component({
  selector: 'app-tabs',
  imports: [IonIcon, IonRouterOutlet, TranslatePipe],
  templateUrl: './tabs.page.html',
  styleUrl: './tabs.page.css',
})
export class TabsPage {
  private readonly nav = inject(NavController);
  private readonly tabBar = inject(TabBarService);
  private readonly trees = inject(ZelmarService);

  protected readonly tabs = environment.hotelEnvironment.config.tabs;
  protected readonly cssClasses = `${this.tabs.cssClassName ?? ''} ion-color-${this.tabs.tabBarColor ?? 'none'}`;
  protected readonly arrow = `url(${pictureAddress('tabs', 'arrow.png')})`;

  /** A property that is being left keeps its bar until the next one's page tree comes. */
  private readonly document = toSignal(this.trees.zelmarConfig.pipe(filter((document) => !!document)));
  private readonly propertyId = computed(() => this.document()?.globals.hotelId ?? localStorage.getItem(LocalStorage.hotelId) ?? '');

  protected readonly isShown = computed(() => showsTabBar(this.tabs, this.propertyId()) && !this.tabBar.isHidden());
  protected readonly tabButton = computed(() => {
    const document = this.document();
    return document ? tabEntries(this.tabs, document) : [];
  });
  protected readonly selectedMenu = signal<string | undefined>(undefined);

  private readonly actions: Partial<Record<TabAction, () => unknown>> = {
    openBooking: () => {
      const { bookingLinkEnabled, booking } = this.document()!.globals;
      return bookingLinkEnabled ? Browser.open({ url: booking }) : this.onNavigate('/tabs/home/booking');
    },
    onLoyalty: () => this.onNavigate('/tabs/home/loyalty'),
    goToMap: () => this.onNavigate('/tabs/home/map'),
    onCall: () => {
      const number = this.tabs.onCallNumber?.[this.propertyId()];
      if (number) open(`tel:${number}`, '_system');
    },
  };

  constructor() {
    effect(() => {
      const home = this.tabButton().find((entry) => entry.homeRoot);
      if (home) this.selectedMenu.set(home.code);
    });
  }

  protected onTabFunction({ code, path, action }: TabEntry): void {
    this.selectedMenu.set(code);
    if (typeof action === 'object') return;
    if (path) this.onNavigate(`/${path}`);
    else if (action) void this.actions[action]?.();
  }

  private onNavigate(path: string): void {
    void this.nav.navigateBack(path);
  }
}
