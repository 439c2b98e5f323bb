import { Component, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { HomeButton } from '../../../models/home-button';
import { NavigationService } from '../../../services/utils/navigation/navigation.service';
import { ImagePresentationComponent } from '../../content/image-presentation/image-presentation.component';
import { SkeletonComponent } from '../../page/skeleton/skeleton.component';
import { injectHomeMenu } from './home-menu';
import type { MenuGroup } from './presentation-groups';

const { homepage } = environment.hotelEnvironment.config;

/** The home screen as a scrolling menu: for each tile, a row of pictures of its content. */
@Component({
  selector: 'app-home-scrollable-menu',
  imports: [ImagePresentationComponent, SkeletonComponent],
  template: `
    <div class="groups" [style]="homepage.scrollableContainerStyle">
      @for (group of menu.groups(); track group.id) {
        <app-image-presentation
          [style]="homepage.groupContainerStyle"
          [data]="group"
          [styleObject]="homepage.imagePresentationStyle"
          [widthAlignment]="!!homepage.presentationWidthAlignment"
          [navigationGroupImage]="homepage.navigationGroupImage"
          [showSwiperSlides]="!!homepage.showSwiperSlides"
          [slidesPerView]="homepage.slidesPerView"
          [specificIndexImageContainerStyle]="homepage.specificIndexImageContainerStylesObject?.[$index]"
          [specificIndexGridItemStyle]="homepage.specificIndexGridItemStylesObject?.[$index]"
          [specificIndexImageStyle]="homepage.specificIndexImageStylesObject?.[$index]"
          (selectedValue)="navigation.onSelectItem($event)"
          (selectedGroup)="onSelectGroup($event)"
          (slideButtonAction)="navigation.openFacilities($event)"
        />
      } @empty {
        @if (!menu.settled()) {
          <app-skeleton class="ion-padding" />
        }
      }
    </div>
  `,
  styles: `
    .groups {
      padding-top: 8px;
    }

    app-image-presentation {
      padding: 8px 16px;
    }
  `,
})
export class HomeScrollableMenuComponent {
  readonly buttons = input.required<readonly HomeButton[]>();

  protected readonly navigation = inject(NavigationService);
  protected readonly homepage = homepage;
  protected readonly menu = injectHomeMenu(this.buttons);

  protected onSelectGroup(group: MenuGroup): void {
    if (homepage.groupAction) this.navigation.onSelectGroup(group);
  }
}
