/*
 * Lists the offers of the current hotel search and collects a choice for each room of the party.
 * `offers` comes from the search, `view` adds the order and the hidden boards, and `slots` splits
 * what is left by room. Choices live in BookingService, so the details page can make them too.
 * With one room a choice leads straight on to the booking step; with more, `goToBooking` first
 * checks that all are made.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { backToSearchWithout, injectOpenPage } from '../core/booking-flow';
import { BookingService } from '../core/booking.service';
import type { BookingRoom } from '../core/models/booking';
import { boardsOf, findOffer, offersForSlot, slotCount, sortOffers } from '../core/models/offers';
import { ResultsFilterComponent } from '../results-filter/results-filter.component';
import { SearchHeaderComponent } from '../shared/search-header/search-header.component';
import { RoomEntryComponent } from './room-entry/room-entry.component';

/** One hotel's offers: a single list, or with SWAP a list for each room of the party. */
@Component({
  selector: 'app-search-results',
  imports: [
    EmptyPagePlaceholderComponent,
    IonButton,
    IonContent,
    IonFooter,
    PageHeaderComponent,
    RoomEntryComponent,
    SearchHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './search-results.page.html',
  styleUrls: ['../shared/booking.css', './search-results.page.css'],
})
export class SearchResultsPage {
  private readonly alerts = inject(AlertService);
  private readonly booking = inject(BookingService);
  private readonly modals = inject(ModalService);
  private readonly openPage = injectOpenPage();
  private readonly text = injectTexts();

  protected readonly search = this.booking.hotelSearch;
  protected readonly selectedRooms = this.booking.selectedRooms;
  /**
   * The unfiltered source. A new search result changes it, which also resets `view`, and with it
   * the guest's sorting and filter.
   */
  private readonly offers = computed(() => this.search()?.hotel.rooms ?? []);
  /** The offers stay in the engine's order until the guest has been to the filter. */
  private readonly view = linkedSignal(() => ({ rooms: this.offers(), sortId: 1, filter: new Set<string>() }));

  /** What is on offer for each slot. */
  protected readonly slots = computed(() => {
    const [search, { rooms, filter }] = [this.search(), this.view()];
    // The filter holds the ids of the boards to hide, so an empty set shows all offers.
    const shown = rooms.filter(({ board }) => !filter.has(board.id));
    // One list for each slot, even if nothing is on offer for it; a party of 2 rooms gives 2
    // lists. Without a search there are none.
    return Array.from({ length: search ? slotCount(search) : 0 }, (_, slot) => offersForSlot(shown, slot));
  });
  protected readonly multiRoom = computed(() => this.slots().length > 1);
  protected readonly isFiltered = computed(() => this.view().filter.size > 0);
  protected readonly filterIcon = pictureAddress('booking', 'filterBtn.png');

  constructor() {
    // A new page starts without choices. Coming back from the details keeps them, since Ionic
    // holds on to this instance below the page on top and the constructor doesn't run again.
    this.selectedRooms.set({});
    backToSearchWithout(this.search);
  }

  protected async openFilters(): Promise<void> {
    const { sortId, filter } = this.view();
    // The boards come from all offers, not from those shown, so that a hidden board can still be
    // ticked again.
    const inputs = { sortId, filter, mealTypes: boardsOf(this.offers()) };
    const answer = await this.modals.open(ResultsFilterComponent, inputs, { label: this.text('Booking.ResultsFilter.Header') });
    // Closed without an answer, the dialog leaves order and filter as they are.
    if (!answer) return;
    // Sorts the whole list, hidden offers included, and turns the ticks around: with board A
    // ticked and B not, the set holds just B.
    this.view.update(({ rooms }) => ({
      rooms: sortOffers(rooms, answer.sortId),
      sortId: answer.sortId,
      filter: new Set(answer.mealTypes.filter(({ isChecked }) => !isChecked).map(({ id }) => id)),
    }));
  }

  protected goToRoomDetails({ id }: BookingRoom, slot: number): void {
    this.openPage('room-details', { id, initialOuterIndex: slot });
  }

  protected choose({ id }: BookingRoom, slot: number): void {
    this.booking.selectRoom(id, slot);
    // Runs after the choice is stored, because `goToBooking` reads it at once.
    if (!this.multiRoom()) this.goToBooking();
  }

  protected goToBooking(): void {
    const slots = this.slots();
    // Looks in the whole list rather than the filtered one, so a choice still counts after its
    // board has been hidden. A slot without an offer adds nothing, which the next line detects: 2
    // slots with 1 choice give a length of 1, and the message appears.
    const chosen = slots.flatMap((_, slot) => findOffer(this.view().rooms, this.selectedRooms()[slot], slot) ?? []);
    if (chosen.length < slots.length) return this.alerts.presentAlertMessage('Info', `Please select ${slots.length} rooms`);
    // The order follows the slots, so entry 0 is the offer for the first room.
    this.booking.roomData.set(chosen);
    this.openPage('booking-step');
  }
}
