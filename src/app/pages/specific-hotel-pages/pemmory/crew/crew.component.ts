/*
 * Lists the departments of the ship's crew and leads from a tapped department to its people. The
 * reply of crewCategories() passes through recordsOf into a resource, which is handed to the
 * load-state element, and the buttons are drawn from its value. A tap passes the department's
 * DepartmentCode to crewByCategory(), which opens the crew-list screen with that code as its
 * parameter.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import { map } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { recordsOf } from '../../../../models/records';
import { PemmoryApiService } from '../../../../services/api/pemmory-api.service';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { ScreenService } from '../../../../services/utils/routing/screen.service';

/** The departments whose crew the guest can thank. */
@Component({
  selector: 'app-crew',
  imports: [IonContent, IonIcon, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header [title]="caption() || ('Pemmory.CrewRating.Title' | translate)" />
    <ion-content class="ion-padding">
      <div class="stack">
        <p class="information">{{ 'Pemmory.CrewRating.CategoriesInfoBox' | translate }}</p>
        <app-load-state [resource]="crewCategories">
          @if (crewCategories.hasValue()) {
            @for (department of crewCategories.value(); track $index) {
              <button class="card" type="button" (click)="crewByCategory(department.DepartmentCode)">
                <strong class="lines">{{ department.DepartmentName }}</strong>
                <ion-icon [icon]="arrow" aria-hidden="true" />
              </button>
            }
          }
          <app-skeleton slot="loading" shape="row" />
        </app-load-state>
      </div>
    </ion-content>
  `,
  styleUrl: '../../shared/page.css',
  styles: `
    .information {
      padding: var(--app-page);
      border: 1px solid var(--app-line);
      border-radius: var(--app-radius);
      line-height: 1.5;
    }
  `,
})
export class CrewComponent {
  protected readonly caption = injectUrlText('caption');

  private readonly cruise = inject(PemmoryApiService);
  private readonly screens = inject(ScreenService);

  protected readonly arrow = chevronForward;
  /**
   * Without params the resource loads by itself once and follows no signal; another load takes an
   * explicit reload. The template asks hasValue() before value(), because reading the value of a
   * resource that has failed throws.
   */
  protected readonly crewCategories = rxResource({ stream: () => this.cruise.crewCategories().pipe(map(recordsOf)) });

  /**
   * The code is optional, so a department without one still opens the list, with category
   * undefined. The path must stay in step with the crew-list entry in pemmoryRoutes. void discards
   * the result, so nothing here waits for the navigation.
   */
  protected crewByCategory(category?: string): void {
    void this.screens.open('/specific-hotel-pages/pemmory/crew-list', { category });
  }
}
