import { TitleCasePipe } from '@angular/common';
import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { TranslatePipe } from '@ngx-translate/core';
import { checkmarkCircle } from 'ionicons/icons';
import { map, of } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { DetailsListComponent } from '../../../components/content/details-list/details-list.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import type { DetailsField } from '../../../configurations/model';
import { LocalStorage } from '../../../constants/local-storage';
import type { ReservationSegment, RoomReservationRecord } from '../../../models/my-bookings/room-reservation';
import { recordsOf, requireList, textOf } from '../../../models/records';
import { requireOwnAnswer } from '../../../models/result-envelope';
import { MyRoomReservationsService } from '../../../services/api/my-room-reservations';
import { UserService } from '../../../services/api/user.service';
import { readMoment } from '../../../services/utils/format/days';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { onReturn } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { BookingCardComponent } from '../card/booking-card.component';
import type { Card } from '../card/card';

const { canChangeActiveReservation, canConnectBooking } = environment.hotelEnvironment.config.global;

/** "selected" is the booking in the login record; the back end fills the others. */
type Segment = ReservationSegment | 'selected';

const LABELS = {
  checkInDate: 'MyRoomReservations.checkInListItem',
  checkOutDate: 'MyRoomReservations.checkOutListItem',
  reservationId: 'MyRoomReservations.reservationNumberListItem',
  adults: 'MyRoomReservations.adultsListItem',
  children: 'MyRoomReservations.childrenListItem',
  infants: 'MyRoomReservations.infantsListItem',
  hotelName: 'MyRoomReservations.hotelNameListItem',
} as const;
const CARD_ROWS = ['checkOutDate', 'reservationId', 'adults', 'children', 'infants', 'hotelName'] as const;
const SELECTED_ROWS = ['checkInDate', 'checkOutDate', 'reservationId', 'hotelName'] as const;

const utcDay = (seconds?: number | null): string | undefined =>
  readMoment((seconds ?? NaN) * 1000)
    ?.toISOString()
    .slice(0, 10);

/** The guest's room bookings at the property. Some sets let the guest choose which of them the app treats as the stay. */
@Component({
  selector: 'app-my-room-reservations',
  imports: [
    BookingCardComponent,
    DetailsListComponent,
    EmptyPagePlaceholderComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    IonSegment,
    IonSegmentButton,
    LoadStateComponent,
    PageHeaderComponent,
    SkeletonComponent,
    TitleCasePipe,
    TranslatePipe,
  ],
  templateUrl: './my-room-reservations.page.html',
  styleUrl: './my-room-reservations.page.css',
})
export class MyRoomReservations {
  private readonly rooms = inject(MyRoomReservationsService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  protected readonly guest = toSignal(this.users.userInfo, { requireSync: true });
  protected readonly document = toSignal(inject(ZelmarService).zelmarConfig);
  private readonly isLoggedIn = computed(() => !!this.guest());

  protected readonly canChange = !!canChangeActiveReservation;
  protected readonly canConnect = !!canConnectBooking;
  protected readonly checkIcon = checkmarkCircle;
  protected readonly segments: readonly Segment[] = ['active', 'upcoming', 'past', ...(this.canChange ? (['selected'] as const) : [])];
  protected readonly segment = signal<Segment>('active');
  protected readonly selectedItem = linkedSignal<Segment, number | null>({ source: this.segment, computation: () => null });

  protected readonly reservations = rxResource({
    params: () => ({ segment: this.segment(), isLoggedIn: this.isLoggedIn() }),
    stream: ({ params: { segment, isLoggedIn } }) =>
      segment === 'selected' || !isLoggedIn
        ? of([])
        : this.rooms.fetchRoomReservations(segment).pipe(map((reply) => recordsOf(requireList(requireOwnAnswer(reply)?.[segment])))),
  });
  protected readonly items = computed(() =>
    (this.reservations.hasValue() ? this.reservations.value() : []).map((record) => {
      const id = textOf(record.reservationId);
      const isCurrent = !!id && id === textOf(this.guest()?.reservationId);
      const canActivate = this.canChange && !!id && !isCurrent && this.segment() !== 'past';
      return { record, card: this.cardOf(record), isCurrent, canActivate };
    }),
  );
  protected readonly selectedFields = computed(() =>
    SELECTED_ROWS.map((code): DetailsField => ({ label: this.text(LABELS[code]), code, type: 'normal' })),
  );

  constructor() {
    // The guest may have connected a booking meanwhile.
    onReturn(() => this.reservations.reload());
  }

  protected segmentChanged(value: unknown): void {
    this.segment.set(this.segments.find((segment) => segment === value) ?? 'active');
  }

  protected labelOf(segment: Segment): string {
    return `MyRoomReservations.${segment}ButtonText`;
  }

  protected onSelectItem(index: number): void {
    this.selectedItem.update((open) => (open === index ? null : index));
  }

  /** Changes the stay on this device only; the back end isn't told. */
  protected onActivateBooking({ reservationId, checkInDateTimestamp, checkOutDateTimestamp, room }: RoomReservationRecord): void {
    this.sender.submit(this.users.getBookingInfo(reservationId), { refusal: { when: (reply) => !reply?.data } }).subscribe(({ data }) => {
      const login = this.users.getUserInfo();
      // The session may have ended meanwhile.
      if (!login) return;
      this.users.setUserInfo({
        ...login,
        reservationId,
        reservationSurname: data?.reservationSurname,
        checkin: utcDay(checkInDateTimestamp),
        checkout: utcDay(checkOutDateTimestamp),
        room,
      });
      // The records still describe the former stay, whose room would go with a table. A load that is under way would bring them back.
      this.users.whenProfile().subscribe(() => {
        localStorage.removeItem(LocalStorage.roomNumber);
        this.users.setCurrentGuestInfo(null);
        this.users.getProfileAndCurrentGuest();
      });
    });
  }

  protected onConnectBooking(): void {
    void this.screens.open('/register-booking-main');
  }

  private cardOf(record: RoomReservationRecord): Card {
    return {
      title: `${this.text(LABELS.checkInDate)} ${textOf(record.checkInDate)}`,
      rows: CARD_ROWS.map((field) => [this.text(LABELS[field]), textOf(record[field])]),
    };
  }
}
