import { Component, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, map, merge, of, Subject, switchMap } from 'rxjs';
import { ImagePresentationComponent } from '../../../../components/content/image-presentation/image-presentation.component';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { GenericComponent } from '../../../../components/page/generic.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import type { HotelRecord } from '../../../../models/hotel-group';
import { HotelGroupService } from '../../../../services/api/hotel-group.service';
import { PropertyService } from '../../../../services/utils/account/property.service';

/** Finds a property of the group by what the guest types. The address keeps the text, so that the way back shows the same list. */
@Component({
  selector: 'app-landing-results',
  imports: [
    EmptyPagePlaceholderComponent,
    ImagePresentationComponent,
    IonButton,
    IonContent,
    IonHeader,
    IonSearchbar,
    IonToolbar,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './landing-results.page.html',
  styleUrl: './landing-results.page.css',
})
export class LandingResultsPage extends GenericComponent {
  readonly hotelName = input<string>();

  private readonly groups = inject(HotelGroupService);
  private readonly nav = inject(NavController);
  private readonly properties = inject(PropertyService);

  protected readonly headerImage = this.config.global.showLandingResultPageHeader
    ? (this.config.global.landingPageHeaderImage ?? this.config.global.logoUrl)
    : undefined;

  /** What stands in the field at first. From then on it is the guest's: the address follows it, and a letter behind. */
  protected readonly searchText = inject(ActivatedRoute).snapshot.queryParamMap.get('hotelName');

  protected readonly again = new Subject<void>();
  /** Undefined until the first answer has come, null after a failed search. */
  protected readonly hotels = toSignal(
    merge(toObservable(this.hotelName), this.again).pipe(
      switchMap(() =>
        this.groups.fetchFilteredHotels({ search: this.hotelName() }).pipe(
          map(({ hotels }) => hotels ?? []),
          catchError(() => of(null)),
        ),
      ),
    ),
  );

  protected onSearch(text: string): void {
    void this.nav.navigateForward('/landing/results', { queryParams: { hotelName: text }, queryParamsHandling: 'merge', replaceUrl: true });
  }

  protected onSelectHotel({ id, allowNavigation }: HotelRecord): void {
    if (allowNavigation) this.properties.choose(id).subscribe(() => void this.nav.navigateForward('/tabs/home'));
  }
}
