import { Component, inject, input, linkedSignal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { ImagePresentationComponent } from '../../../../components/content/image-presentation/image-presentation.component';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { loadable } from '../../../../components/page/load-state/loadable';
import type { HotelRecord } from '../../../../models/hotel-group';
import { HotelGroupService } from '../../../../services/api/hotel-group.service';
import { PropertyService } from '../../../../services/utils/account/property.service';
import { ScreenService } from '../../../../services/utils/routing/screen.service';

const { global } = environment.hotelEnvironment.config;

/** Searches the group's properties. The search text is kept in the URL, so that navigating back shows the same list. */
@Component({
  selector: 'app-landing-results',
  imports: [ImagePresentationComponent, IonContent, IonHeader, IonSearchbar, IonToolbar, LoadStateComponent, TranslatePipe],
  templateUrl: './landing-results.page.html',
  styleUrl: './landing-results.page.css',
})
export class LandingResultsPage {
  readonly hotelName = input<string>();
  /** The URL that the guest had asked for before choosing. */
  readonly path = input<string>();

  private readonly groups = inject(HotelGroupService);
  private readonly properties = inject(PropertyService);
  private readonly screens = inject(ScreenService);

  protected readonly headerImage = global.showLandingResultPageHeader ? (global.landingPageHeaderImage ?? global.logoUrl) : undefined;

  /** The field's initial value only: the URL lags behind the typing, so it must not be bound back to the field. */
  protected readonly searchText = inject(ActivatedRoute).snapshot.queryParamMap.get('hotelName');

  private readonly search = rxResource({
    params: () => ({ search: this.hotelName() }),
    stream: ({ params }) => this.groups.fetchFilteredHotels(params).pipe(map(({ hotels }) => hotels)),
  });
  /** The last results stay while the next are loading, so that the list doesn't flicker as the guest types. */
  protected readonly hotels = linkedSignal<boolean, ReturnType<typeof this.search.value>>({
    source: this.search.isLoading,
    computation: (isLoading, last) => (this.search.hasValue() ? this.search.value() : isLoading ? last?.value : undefined),
  });
  protected readonly results = loadable({
    value: this.hotels,
    isLoading: this.search.isLoading,
    error: this.search.error,
    reload: () => this.search.reload(),
  });

  protected onSearch(text: string): void {
    void this.screens.open('/landing/results', {}, { queryParams: { hotelName: text }, queryParamsHandling: 'merge', replaceUrl: true });
  }

  protected onSelectHotel({ id, allowNavigation }: HotelRecord): void {
    if (allowNavigation) this.properties.enter(id, this.path());
  }
}
