import { Component, computed, input, output } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { HomepageRecord, StyleMap } from '../../../configurations/model';
import type { PresentationGroup, PresentationItem, SlideRecord } from '../../../models/presentation-group';
import { SwiperSlidesComponent } from '../swiper-slides/swiper-slides.component';

type SlideOf<G> = G extends { readonly slides?: readonly (infer S)[] } ? S : SlideRecord;

const { global, homepage } = environment.hotelEnvironment.config;

/** A titled group of picture cards: a scrolling row, a single full-width card, or a carousel. */
@Component({
  selector: 'app-image-presentation',
  imports: [SwiperSlidesComponent],
  templateUrl: './image-presentation.component.html',
  styleUrl: './image-presentation.component.css',
})
export class ImagePresentationComponent<G extends PresentationGroup> {
  readonly data = input.required<G>();
  readonly styleObject = input<HomepageRecord['imagePresentationStyle']>();
  /** Makes the cards equally wide when there are three or more. */
  readonly widthAlignment = input(false);
  readonly navigationGroupImage = input<string>();
  readonly specificIndexImageContainerStyle = input<StyleMap>();
  readonly specificIndexGridItemStyle = input<StyleMap>();
  readonly specificIndexImageStyle = input<StyleMap>();
  readonly showSwiperSlides = input(false);
  readonly slidesPerView = input<number>();
  /** Whether the heading is a button. */
  readonly groupAction = input(!!homepage.groupAction);

  readonly selectedValue = output<{ readonly item: G['groupData'][number]; readonly group: G }>();
  readonly selectedGroup = output<G>();
  readonly slideButtonAction = output<SlideOf<G>>();

  protected readonly homepage = homepage;
  protected readonly aligned = computed(() => this.widthAlignment() && this.data().groupData.length > 2);
  protected readonly rowStyle = computed(() => this.specificIndexImageContainerStyle() ?? homepage.imagesContainerStyle);
  protected readonly cardStyle = computed(() => this.specificIndexGridItemStyle() ?? homepage.gridItemStyle);

  protected select(item: PresentationItem): void {
    this.selectedValue.emit({ item, group: this.data() });
  }

  /** The labels overlaid on a card's picture. */
  protected labelsOf({ place, titleHTML5 }: PresentationItem): string[] {
    return [place, homepage.showTitleOnImage ? titleHTML5 : undefined].filter((label) => !!label) as string[];
  }

  protected colorOf(label: string): string | undefined {
    return global.colorObject?.[label.toLowerCase()];
  }

  protected slideAction(slide: SlideRecord): void {
    this.slideButtonAction.emit(slide as SlideOf<G>);
  }
}
