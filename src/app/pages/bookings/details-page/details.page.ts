/*
 * Shows one record as a list of fields, without fetching anything: record, field list and title
 * all come from the navigation state. The state is converted once, when the page is created. If
 * the record or the fields are missing, the template shows the placeholder instead of the list.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { DetailsListComponent } from '../../../components/content/details-list/details-list.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import type { DetailsField } from '../../../configurations/model';
import { parseJson, recordsOf, textOf } from '../../../models/records';
import { injectNavigationState } from '../../../services/utils/routing/navigation-state';

/** Shows the record, the fields and the title that the opener passes in the navigation state. */
@Component({
  selector: 'app-details-page',
  imports: [DetailsListComponent, EmptyPagePlaceholderComponent, IonContent, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="pageTitle" />
    <ion-content class="ion-padding">
      <div [style]="containerStyle">
        @if (data && listConfig.length) {
          <app-details-list [config]="listConfig" [data]="data" />
        } @else {
          <app-empty-page-placeholder [topMsg]="'list.empty' | translate" [bottomMsg]="'list.emptyHint' | translate" />
        }
      </div>
    </ion-content>
  `,
})
export class DetailsPage {
  /**
   * Must come before the fields below, because class fields are initialised in order and they read
   * it.
   */
  private readonly state = injectNavigationState();

  protected readonly data = parseJson<object>(this.state.data);
  /**
   * The template reads the length of this without a check for null, so it has to be a list even if
   * the opener passes no fields. With a record but 0 fields the placeholder appears.
   */
  protected readonly listConfig = recordsOf(parseJson<readonly DetailsField[]>(this.state.listConfig));
  protected readonly pageTitle = textOf(this.state.pageTitle);
  /**
   * Bound as the style of the wrapper, so the placeholder gets it too.
   */
  protected readonly containerStyle = environment.hotelEnvironment.config.global.detailsPageContainerStyle;
}
