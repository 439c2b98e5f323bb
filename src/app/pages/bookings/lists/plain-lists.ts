import { Component } from '@angular/core';
import { mindbody, morvayne, pemmory, spaHistory, vidaZeduro } from '../providers/activities';
import { aleno, restaurantHistory } from '../providers/restaurants';
import { BookingList } from './booking-list';
import { BookingListComponent } from './booking-list.component';

// The pages that add nothing to their provider's cards.

const template = '<app-booking-list [list]="list" />';

@Component({ selector: 'app-aleno-reservations', imports: [BookingListComponent], template })
export class AlenoReservationsPage {
  protected readonly list = new BookingList(aleno);
}

@Component({ selector: 'app-mindbody-reservations', imports: [BookingListComponent], template })
export class MindbodyReservationsPage {
  protected readonly list = new BookingList(mindbody);
}

@Component({ selector: 'app-morvayne-reservations', imports: [BookingListComponent], template })
export class MorvayneReservationsPage {
  protected readonly list = new BookingList(morvayne);
}

@Component({ selector: 'app-pemmory-reservations', imports: [BookingListComponent], template })
export class PemmoryReservationsPage {
  protected readonly list = new BookingList(pemmory);
}

@Component({ selector: 'app-restaurant-history', imports: [BookingListComponent], template })
export class RestaurantHistoryPage {
  protected readonly list = new BookingList(restaurantHistory);
}

@Component({ selector: 'app-spa-history', imports: [BookingListComponent], template })
export class SpaHistoryPage {
  protected readonly list = new BookingList(spaHistory);
}

@Component({ selector: 'app-vidazeduro-reservations', imports: [BookingListComponent], template })
export class VidazeduroReservationsPage {
  protected readonly list = new BookingList(vidaZeduro);
}
