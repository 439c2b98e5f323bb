import { NgTemplateOutlet } from '@angular/common';
import { Component, input, signal, type TemplateRef } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { HomeBrannockComponent } from '../../../components/home/home-layouts/home-brannock.component';
import { HomeGenericComponent } from '../../../components/home/home-layouts/home-generic.component';
import { HomePellathorComponent } from '../../../components/home/home-layouts/home-pellathor.component';
import { HomeScrollableMenuComponent } from '../../../components/home/home-layouts/home-scrollable-menu.component';
import type { ButtonsSize } from '../../../configurations/model';
import type { HomeButton } from '../../../models/home-button';
import { whenLoaded } from '../../../services/utils/device/lazy-file';
import { MyStayMainPage } from '../my-stay-main-page/my-stay-main.page';

const homeView = environment.hotelEnvironment.config.homepage.homeview || 'genericView';

const LAYOUTS: Readonly<Partial<Record<typeof homeView, () => Promise<unknown>>>> = {
  scrollableView: () => import('../../../components/home/home-layouts/home-scrollable-menu.component'),
  pellathView: () => import('../../../components/home/home-layouts/home-pellathor.component'),
  brannockView: () => import('../../../components/home/home-layouts/home-brannock.component'),
  yavrelView: () => import('../my-stay-main-page/my-stay-main.page'),
};

// Most properties use the grid. The others lazy-load their layout in parallel with the page tree.
const loadLayout = LAYOUTS[homeView];
const layoutHasLoaded = loadLayout ? whenLoaded(loadLayout) : signal(false);

/** The tiles of the home screen in the property's layout. */
@Component({
  selector: 'app-home-controller',
  imports: [
    HomeBrannockComponent,
    HomeGenericComponent,
    HomePellathorComponent,
    HomeScrollableMenuComponent,
    MyStayMainPage,
    NgTemplateOutlet,
  ],
  template: `
    @switch (homeView) {
      @case ('genericView') {
        <app-home-generic [buttons]="buttons()" [size]="size()" />
      }
      @case ('scrollableView') {
        @defer (when layoutHasLoaded()) {
          <app-home-scrollable-menu [buttons]="buttons()" />
        } @placeholder {
          <ng-container [ngTemplateOutlet]="waiting()" />
        }
      }
      @case ('pellathView') {
        @defer (when layoutHasLoaded()) {
          <app-home-pellathor [buttons]="buttons()" [size]="size()" />
        } @placeholder {
          <ng-container [ngTemplateOutlet]="waiting()" />
        }
      }
      @case ('brannockView') {
        @defer (when layoutHasLoaded()) {
          <app-home-brannock [buttons]="buttons()" />
        } @placeholder {
          <ng-container [ngTemplateOutlet]="waiting()" />
        }
      }
      @case ('yavrelView') {
        @defer (when layoutHasLoaded()) {
          <app-my-stay-main />
        } @placeholder {
          <ng-container [ngTemplateOutlet]="waiting()" />
        }
      }
    }
  `,
})
export class HomeControllerComponent {
  readonly buttons = input.required<readonly HomeButton[]>();
  readonly size = input<ButtonsSize>();
  /** Keeps the place of a layout that is still loading. */
  readonly waiting = input.required<TemplateRef<unknown>>();

  protected readonly homeView = homeView;
  protected readonly layoutHasLoaded = layoutHasLoaded;
}
