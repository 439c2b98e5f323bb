/*
 * Shows the pictures of one node of the page tree as a grid, and opens a viewer for the one
 * selected. The route gives the node's id, and the photos are computed from it and the first page
 * tree that arrives. On a phone the page also allows rotation while it is on top.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ScreenOrientation } from '@capacitor/screen-orientation';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, Observable, take } from 'rxjs';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { isOnPhone } from '../../../native/on-phone';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { capitals } from '../../../services/utils/format/capitals';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { whileOnTop } from '../../../services/utils/routing/current-page';
import { type Photo, PhotoViewerPage } from './photo-viewer/photo-viewer.page';

/** Lets the phone turn while it is subscribed, and puts it upright afterwards. */
const freeRotation = new Observable<never>(() => {
  // A refusal is ignored, so the page works on without rotation.
  ScreenOrientation.unlock().catch(() => undefined);
  // Runs on unsubscribing. The observable never emits or completes by itself, so the subscriber
  // alone decides how long the phone may turn.
  return () => void ScreenOrientation.lock({ orientation: 'portrait' }).catch(() => undefined);
});

/** The photos of a gallery node, in a grid. */
@Component({
  selector: 'app-photo-library',
  imports: [EmptyPagePlaceholderComponent, IonContent, PageHeaderComponent, TranslatePipe],
  templateUrl: './photo-library.page.html',
  styleUrl: './photo-library.page.css',
})
export class PhotoLibraryPage {
  /** The id of the gallery node. */
  readonly id = input<string>();
  protected readonly caption = injectUrlText('caption');

  private readonly modals = inject(ModalService);
  private readonly text = injectTexts();

  /**
   * A missing or empty caption falls back to the general gallery title.
   */
  protected readonly title = computed(() => capitals(this.text(this.caption() || 'Photo.GALLERY')));
  /**
   * Undefined until the first tree arrives. Because of `take(1)`, later trees don't change an open
   * gallery.
   */
  protected readonly pageTree = toSignal(inject(ZelmarService).zelmarConfig.pipe(filter(Boolean), take(1)));
  /**
   * Empty while the tree is missing, for an unknown id, and for a node of another class. The
   * `class` check also tells the compiler that `images` exists.
   */
  protected readonly photos = computed((): Photo[] => {
    const node = this.pageTree()?.screens_data[this.id() ?? ''];
    // A photo's id is its position in the node: the files a.jpg and b.jpg get 0 and 1. It is
    // unique only within this gallery.
    return node?.class === 'ImgView' ? node.images.map((file, id) => ({ id, url: pictureAddress('gallery', file) })) : [];
  });

  constructor() {
    // The subscription is what unlocks the rotation; off the phone the plugin isn't called at all.
    if (isOnPhone()) whileOnTop(freeRotation).subscribe();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Photo_Gallery);
  }

  protected showImageView(selected: Photo): void {
    // The viewer gets the photos as they are at the tap, not the signal.
    void this.modals.open(
      PhotoViewerPage,
      { selected, photos: this.photos() },
      { cssClass: 'photo-viewer', label: this.text('Photo.GALLERY') },
    );
  }
}
