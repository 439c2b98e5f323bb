import { Component, inject, input } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { environment } from '../../../../environments/environment';
import type { PoiCategory } from '../../../models/page-tree';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { hideTabBar } from '../../../services/utils/view/tab-bar.service';

/** The categories under the resort map and its list; each opens its list. In some sets it takes the tab bar's place. */
@Component({
  selector: 'app-category-footer',
  imports: [IonFooter],
  template: `
    <ion-footer>
      @for (category of categories(); track $index) {
        <button type="button" [attr.aria-current]="$index === current() ? 'page' : null" (click)="onNavigate($index)">
          {{ labelOf(category) }}
        </button>
      }
    </ion-footer>
  `,
  styleUrl: './category-footer.component.css',
})
export class CategoryFooterComponent {
  readonly categories = input.required<readonly PoiCategory[]>();
  /** The index of the category whose list is shown. */
  readonly current = input<number>();

  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();

  constructor() {
    if (environment.hotelEnvironment.config.map?.hideTabBar) hideTabBar();
  }

  /** A property may translate a title under "Map", or use a key as the title. */
  protected labelOf({ Title }: PoiCategory): string {
    return this.text(this.text(`Map.${Title}`, Title ?? ''));
  }

  protected onNavigate(data: number): Promise<void> {
    return this.screens.open('/tabs/home/categories', { data });
  }
}
