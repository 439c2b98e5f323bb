import { Component, computed, DestroyRef, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { type Stay, StayDatesModalComponent } from '../../../components/dialogs/stay-dates-modal/stay-dates-modal.component';
import { DayTileComponent } from '../../../components/fields/day-tile/day-tile.component';
import { NumberPickerComponent } from '../../../components/fields/number-picker/number-picker.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { LocalStorage } from '../../../constants/local-storage';
import { AlertService, failureText } from '../../../services/utils/dialogs/alert.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { dayText } from '../../../services/utils/format/days';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { appLanguage } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { injectMinute } from '../../../services/utils/view/clock';
import { injectEntry } from '../../../services/utils/view/entries';
import { injectOpenPage, endOfArrivalDay } from '../core/booking-flow';
import { BookingService } from '../core/booking.service';
import { WebHotelierService } from '../core/engines/webhotelier.service';
import type { BookingHotelModel, RoomParty, SearchForm } from '../core/models/booking';
import { childrenAges, resized, YOUNGEST_AGE } from '../core/models/party';

const MAX_ADULTS = 6;
const CHILD_LABELS = [
  'Booking.BookingSearch.First Child',
  'Booking.BookingSearch.Second Child',
  'Booking.BookingSearch.Third Child',
  'Booking.BookingSearch.Fourth Child',
];

/** Where a room booking begins: hotel, dates and party. */
@Component({
  selector: 'app-booking-search',
  imports: [
    DayTileComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonInput,
    IonSelect,
    IonSelectOption,
    NumberPickerComponent,
    PageHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './booking-search.page.html',
  styleUrls: ['../shared/booking.css', './booking-search.page.css'],
})
export class BookingSearchPage {
  private readonly alerts = inject(AlertService);
  private readonly booking = inject(BookingService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly modals = inject(ModalService);
  private readonly openPage = injectOpenPage();
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();

  private readonly pageTree = toSignal(inject(ZelmarService).zelmarConfig);
  /** The current property's WebHotelier code; undefined while no property is chosen. */
  private readonly hotelCode = computed(() => {
    const code = this.pageTree()?.globals.bookingpropertycode;
    return code?.includes('SWAP') ? '' : code;
  });

  protected readonly hotels = signal<readonly BookingHotelModel[]>([]);
  /** The hotel that the guest has chosen in the list, and the property's code at that time. */
  private readonly choice = injectEntry<readonly [hotelId?: string, code?: string]>('hotel', []);
  /** Until the guest chooses: the current property if the list has it, else the list's first; without a list, the page tree's code. */
  protected readonly hotelId = computed(() => {
    const [chosen, at] = this.choice();
    if (chosen !== undefined && at === this.hotelCode()) return chosen;
    if (this.booking.hasSwap) return '';
    const [hotels, code = ''] = [this.hotels(), this.hotelCode()];
    return (hotels.find(({ id }) => id === code) ?? hotels[0])?.id ?? code;
  });
  private readonly now = injectMinute();
  private readonly chosenStay = injectEntry<Stay | undefined>('stay', undefined);
  /** Until the guest chooses: the coming night, also once the page has been open for another. */
  private readonly stay = computed((): Stay => this.chosenStay() ?? { from: dayText(this.now()), to: dayText(addDays(this.now(), 1)) });
  protected readonly rooms = injectEntry<readonly RoomParty[]>('rooms', [{ adults: 2, ages: [] }]);
  protected readonly bookingCode = injectEntry<string | null>('booking code', null);
  protected readonly voucherCode = injectEntry<string | null>('voucher code', null);

  protected readonly dates = computed(() => [
    { label: 'Booking.BookingSearch.Arrival', day: this.stay().from },
    { label: 'Booking.BookingSearch.Departure', day: this.stay().to },
  ]);
  protected readonly config = environment.hotelEnvironment.config.booking ?? {};
  protected readonly maxRooms = this.booking.maxRooms;
  protected readonly maxAdults = MAX_ADULTS;
  protected readonly childLabels = CHILD_LABELS;
  protected readonly availableAges = childrenAges;

  constructor() {
    effect(() => {
      const code = this.hotelCode();
      if (code !== undefined) localStorage.setItem(LocalStorage.hotelCode, code);
    });
    this.getHotelList();
    inject(WebHotelierService).registerGuest().pipe(takeUntilDestroyed()).subscribe();
  }

  protected setHotel(id: string): void {
    this.choice.set([id, this.hotelCode()]);
  }

  protected setRoomCount(count: number | null): void {
    this.rooms.update((rooms) => resized(rooms, count ?? 1, { adults: 1, ages: [] }));
  }

  protected setAdults(index: number, adults: number | null): void {
    this.changeRoom(index, (room) => ({ ...room, adults: adults ?? 1 }));
  }

  protected setChildren(index: number, count: number | null): void {
    this.changeRoom(index, (room) => ({ ...room, ages: resized(room.ages, count ?? 0, YOUNGEST_AGE) }));
  }

  protected setAge(index: number, child: number, age: string): void {
    this.changeRoom(index, (room) => ({ ...room, ages: room.ages.map((other, i) => (i === child ? age : other)) }));
  }

  protected async openCalendar(): Promise<void> {
    const look = { cssClass: ['datepickerModal', 'booking-dates-modal'], label: this.text('Booking.BookingSearch.Dates') };
    const stay = await this.modals.open(StayDatesModalComponent, { stay: this.stay() }, look);
    if (stay) this.chosenStay.set(stay);
  }

  protected search(): void {
    if (!this.booking.hasSwap && !this.hotelId()) return this.getHotelList({ needsHotel: true });
    const form: SearchForm = {
      hotelId: this.hotelId(),
      bookingCode: this.bookingCode(),
      voucherCode: this.voucherCode(),
      startDate: this.stay().from,
      endDate: this.stay().to,
      rooms: this.rooms(),
    };
    this.sender
      .submit(this.booking.search(form), {
        time: endOfArrivalDay(form),
        refusal: { when: (found) => !found, message: () => 'There is no availability for the selected criteria' },
        failed: (failure, submission) => this.sender.tellFailure(submission, this.booking.hasSwap ? failure : this.noRatesText(failure)),
      })
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe((found) => this.openPage(found?.hotel ? 'search-results' : 'hotel-select'));
  }

  private changeRoom(index: number, change: (room: RoomParty) => RoomParty): void {
    this.rooms.update((rooms) => rooms.map((room, i) => (i === index ? change(room) : room)));
  }

  /** With `needsHotel`, an empty list is a failure too. */
  private getHotelList({ needsHotel = false } = {}): void {
    const failed = () => this.alerts.presentFailure(this.text('ErrorMessages.GenericMessage'));
    this.booking
      .getHotelList()
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: (hotels) => (needsHotel && !hotels.length ? failed() : this.hotels.set(hotels)), error: failed });
  }

  private noRatesText(failure: unknown): string {
    if (appLanguage() === 'en') return 'No available rates have been found.';
    return this.text('ErrorMessages.NOT_AVAILABLE', failureText(failure));
  }
}
