/*
 * Draws an entry of a node's list and sends a tap on it to the matching kind of screen. The look
 * is derived from the configuration, the entry and the current node, and the picture in turn
 * depends on that look. On a tap the entry is first recorded in the navigation service's shared
 * map, then its destination is compared with the known kinds in a fixed order. Whatever matches
 * none of them is treated as a place.
 */
import { Component, computed, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import type { NodeButton } from '../../../models/node-button';
import { LIST_MAPS, LIST_TILES } from '../../../services/utils/navigation/navigation-rules';
import { NavigationService } from '../../../services/utils/navigation/navigation.service';
import { NodeNavigator } from '../../../services/utils/navigation/node-navigator.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { TileComponent } from '../../content/tile/tile.component';
import { screenNode } from '../screen-node';
import { linkTileLook } from './link-tile-look';

const { scrollViewHolder: config = {} } = environment.hotelEnvironment.config;

/** An entry of a list: a link to another node, a facility, a group of them, or a place. */
@Component({
  selector: 'app-scroll-view',
  imports: [RichTextComponent, TileComponent, TranslatePipe],
  templateUrl: './scroll-view.component.html',
  styleUrls: ['../list-tile.css', './scroll-view.component.css'],
})
export class ScrollViewComponent {
  readonly data = input<NodeButton>();
  /** "social" on screens of that kind. */
  readonly type = input('');

  private readonly navigation = inject(NavigationService);
  private readonly navigator = inject(NodeNavigator);
  private readonly route = inject(ActivatedRoute);
  private readonly screens = inject(ScreenService);

  private readonly zelmarId = screenNode();
  protected readonly cssClassName = config.differentClassIds?.[this.zelmarId] || 'itemContainer';
  protected readonly showOperationalTimes = config.showOperationalTimes;
  protected readonly look = computed(() => linkTileLook(config, this.data() ?? {}, this.zelmarId));
  /**
   * The look can suppress the picture altogether. Otherwise displayImage goes first, and image is
   * used just when it is a single string; a list of pictures gives none.
   */
  protected readonly picture = computed(() => {
    const { displayImage, image } = this.data() ?? {};
    return this.look().hideImage ? undefined : displayImage || (typeof image === 'string' ? image : undefined);
  });
  /**
   * Captions are on unless switched off, so an unset flag counts as true. On "social" screens both
   * the general flag and the one for that type must not be false.
   */
  protected readonly isCaptionEnabled = computed(
    () => config.isCaptionEnabled !== false && (this.type() !== 'social' || config.isCaptionEnabledByType?.social !== false),
  );

  protected goToNextPage(item: NodeButton): void {
    const { id, title = '', destination, caption } = item;
    const { dataMap } = this.navigation;
    // The first entry stored under a number stays; later taps do not replace it. The title "35"
    // gives the key 35, and a missing title gives 0.
    if (!dataMap.has(Number(title))) dataMap.set(Number(title), item);

    // The order matters: an entry marked instantExecuteBtn follows its first booking link even if
    // its destination is "Map", but not if it is "Service" or "ScrollView", which are tested
    // earlier. In several branches the title, not the id, is what identifies the target.
    if (destination === 'Service') this.navigation.onFindZelmarAction(id);
    else if (destination === 'ScrollView') this.navigation.onFindZelmarAction(title);
    else if (item.instantExecuteBtn) this.navigation.onFindZelmarAction(item.bookinglinks?.[0]?.link);
    else if (destination === 'FinalView' || destination === 'Advert') {
      // Both destinations share this call, and isContent tells them apart: true for "FinalView",
      // false for "Advert".
      this.navigator.open({ id: title, isContent: destination === 'FinalView' }, LIST_TILES);
    } else if (destination === 'Map') void this.screens.open('/tabs/home/map', { superMapId: title });
    else if (destination === 'SuperMap') void this.navigator.openMap({ ...item, id: title }, LIST_MAPS);
    else if (destination === 'ImgView') void this.screens.open('/tabs/home/photo-library', { id: title, caption });
    else if (destination === 'FacilityFinalView' || destination === 'facilityGroup') {
      // The last branch passes on the category id from the route, or undefined where the route has
      // none, since paramMap.get returns null.
      this.navigation.openFacilities(item);
    } else this.navigation.onPoiNavigation(item, this.route.snapshot.paramMap.get('poiScrollCategoriesId') ?? undefined);
  }
}
