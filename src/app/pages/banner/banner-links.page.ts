import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { BannerDestination, BannerLink } from '../../models/banner-link';
import { NodeNavigator } from '../../services/utils/navigation/node-navigator.service';

import { ScreenName } from '../../models/analytics';
import { pictureAddress } from '../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../services/utils/device/firebase-analytics.service';
import { Modal } from '../../services/utils/dialogs/modal.service';
import { LinkOpenerService } from '../../services/utils/outside/link-opener.service';
import { ScreenService } from '../../services/utils/routing/screen.service';

/** A full-screen banner. A tap follows its links; closing it navigates to its destination. */
@Component({
  selector: 'app-banner-links',
  imports: [TranslatePipe],
  template: `
    <button type="button" class="picture" [attr.aria-label]="'banner.open' | translate" (click)="goToPage()">
      <img [src]="bannerImage()" alt="" />
    </button>
    <button type="button" class="close" [attr.aria-label]="'general.close' | translate" (click)="dismiss()">
      <img [src]="closeImage" alt="" />
    </button>
  `,
  styleUrl: './full-picture.css',
})
export class BannerLinksPage extends Modal<void> {
  private readonly links = inject(LinkOpenerService);
  private readonly navigator = inject(NodeNavigator);
  private readonly screens = inject(ScreenService);

  readonly bannerImage = input.required<string>();
  readonly bannerlinks = input<readonly BannerLink[]>([]);
  readonly destination = input<BannerDestination>();

  protected readonly closeImage = pictureAddress('icon', 'btnCloseWhite.jpg');

  constructor() {
    super();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Banner_Links);
  }

  protected async dismiss(): Promise<void> {
    await this.close();
    await this.navigateToDestination();
  }

  /** Follows the links in sequence, so the guest ends up at the last. */
  protected async goToPage(): Promise<void> {
    // Safari opens an outside page only in the tap itself, not once the banner has closed.
    void this.close();
    for (const link of this.bannerlinks()) await this.follow(link);
  }

  private async follow(entry: BannerLink): Promise<void> {
    const { link_type: type, link } = entry;
    switch (type) {
      case 0:
        return this.navigateToDestination();
      case 1:
        return this.navigator.navigateToInternalNode({ id: link });
      case 2:
        return this.links.open(entry.url, 'link');
      case 3:
        return this.screens.open('/tabs/home/final-view-holder', { id: link, viewType: 'final-view-facility' });
      case 4:
        return this.screens.open('/tabs/home/scroll-view-holder', { data: link, viewType: 'facility-category' });
      case 5:
      case 6: {
        const redirect = JSON.stringify({ category: type === 5 ? 'food' : 'food-category', id: link });
        return this.screens.open('/tabs/home/select-day-and-time', { caption: 'IN ROOM SERVICES', redirect });
      }
      case 7:
        return this.screens.open('/tabs/home/bike-shop-list');
      case 9:
        return this.screens.open('/tabs/home/contact');
    }
  }

  private async navigateToDestination(): Promise<void> {
    const destination = this.destination();
    if (destination) await this.screens.open(...destination);
  }
}
