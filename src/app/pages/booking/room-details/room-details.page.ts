/*
 * Finds one offer in the hotel search that BookingService holds, and shows it with its photos,
 * extras and a dialog of further details. `currentRoom` is the root: the photos, the slide options
 * and the request for extras derive from it, and the guard in the constructor watches it. The
 * guest leaves either by `goToBooking`, with this offer as the whole booking, or by `selectRoom`,
 * which records the choice for one room of the party and goes back.
 */
import { Component, computed, DestroyRef, inject, input } from '@angular/core';
import { rxResource, takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { SwiperOptions } from 'swiper/types';
import { RichTextComponent } from '../../../components/content/rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../../../components/content/slides/slides.component';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { backToSearchWithout, injectOpenPage } from '../core/booking-flow';
import { BookingService } from '../core/booking.service';
import { WebHotelierService } from '../core/engines/webhotelier.service';
import type { BookingRoom, Extra } from '../core/models/booking';
import { findOffer, slotCount } from '../core/models/offers';
import { photoUrls } from '../core/models/photos';
import { RoomDescriptionModalComponent } from '../room-description-modal/room-description-modal.component';
import { sectionsOf } from '../room-description-modal/sections';
import { RoomPhotoComponent } from '../shared/room-photo/room-photo.component';

/** What an extra's price counts by. */
const FLAGS = [
  ['per_day', 'Booking.RoomDetails.extrasDayLabel'],
  ['per_adult', 'Booking.RoomDetails.extrasAdultLabel'],
  ['per_child', 'Booking.RoomDetails.extrasChildLabel'],
  ['per_infant', 'Booking.RoomDetails.extrasInfanLabel'],
] as const;

/** One offer with its photos, description and extras. */
@Component({
  selector: 'app-room-details',
  imports: [
    FailureNoteComponent,
    IonButton,
    IonContent,
    PageHeaderComponent,
    RichTextComponent,
    RoomPhotoComponent,
    SlideDirective,
    SlidesComponent,
    TranslatePipe,
  ],
  templateUrl: './room-details.page.html',
  styleUrls: ['../shared/booking.css', './room-details.page.css'],
})
export class RoomDetailsPage {
  readonly id = input<string>();
  /** The room of the party that the offer is shown for, from 0. */
  readonly initialOuterIndex = input<string>();

  /**
   * Shared with the results page: the search is read from here, and the choices and the booked
   * rooms are written back to it.
   */
  private readonly booking = inject(BookingService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly modals = inject(ModalService);
  private readonly nav = inject(NavController);
  private readonly openPage = injectOpenPage();
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly webHotelier = inject(WebHotelierService);

  protected readonly isOnTop = injectOnTop();
  protected readonly search = this.booking.hotelSearch;
  /**
   * The route hands the index over as text, so '1' becomes 1. Without an index this is NaN, which
   * matches no slot number.
   */
  private readonly slot = computed(() => Number(this.initialOuterIndex()));
  /**
   * Without a search there are no rooms to look through, so the result depends on the search still
   * being held.
   */
  protected readonly currentRoom = computed(() => findOffer(this.search()?.hotel.rooms ?? [], this.id(), this.slot()));
  /**
   * False while there is no search, so the page then counts as being for a single room.
   */
  protected readonly multiRoom = computed(() => {
    const search = this.search();
    return !!search && slotCount(search) > 1;
  });
  protected readonly photos = computed(() => {
    const room = this.currentRoom();
    return room ? photoUrls(room) : [];
  });
  /**
   * Pagination depends on the photo count: one photo gives none, two or more turn it on.
   */
  protected readonly slideOptions = computed((): SwiperOptions => ({
    initialSlide: 1,
    speed: 400,
    autoplay: true,
    pagination: this.photos().length > 1,
  }));
  /**
   * While `currentRoom` is undefined the resource stays idle and sends no request. A different
   * offer starts a new one and cancels the one under way.
   */
  protected readonly extras = rxResource({ params: this.currentRoom, stream: ({ params }) => this.booking.fetchExtras(params) });

  /**
   * Set once and never reset: this instance is done after a choice.
   */
  private isLeaving = false;

  constructor() {
    backToSearchWithout(this.currentRoom);
  }

  /**
   * The flags are converted with Number, so '1' and 1 count while '0', 0 and undefined don't. An
   * extra with `per_day` 1 and `per_adult` '1' gets the day and adult labels, in the order of
   * FLAGS.
   */
  protected labelsOf(extra: Extra): string[] {
    return FLAGS.filter(([flag]) => Number(extra[flag])).map(([, label]) => label);
  }

  /**
   * Replaces the rooms to be booked with a list of this one, and does so before the booking step
   * opens.
   */
  protected goToBooking(room: BookingRoom): void {
    this.booking.roomData.set([room]);
    this.openPage('booking-step');
  }

  protected selectRoom({ id }: BookingRoom): void {
    // A double tap would go back past the results, and so lose the other choices.
    if (this.isLeaving) return;
    this.isLeaving = true;
    // The choice is stored before going back, so that the results page has it when it shows again.
    this.booking.selectRoom(id, this.slot());
    this.nav.back();
  }

  protected onFetchDetails(room: BookingRoom, code: string): void {
    // The answer becomes sections before it reaches the sender, because the refusal test below
    // looks at their number: an answer with nothing to say counts as refused and opens no dialog.
    const request = this.webHotelier.fetchRoomDetails(room, code).pipe(map((information) => sectionsOf(information, this.text)));
    const look = { cssClass: 'room-description-modal', label: this.text('Booking.RoomDetails.modalTitle') };
    this.sender
      .submit(request, { refusal: { when: (sections) => !sections.length } })
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe((sections) => void this.modals.open(RoomDescriptionModalComponent, { sections }, look));
  }
}
