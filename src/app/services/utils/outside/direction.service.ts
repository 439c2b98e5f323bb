import { inject, Injector, Service } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Geolocation } from '@capacitor/geolocation';
import { Platform } from '@ionic/angular/platform';
import { close } from 'ionicons/icons';
import { defer, filter, finalize, lastValueFrom, type Observable, of, switchMap, takeUntil, timeout } from 'rxjs';
import { type Position, positionOf } from '../../../models/position';
import { openWindow } from '../device/open-window';
import { ShowToastService } from '../dialogs/show-toast.service';
import { ZelmarService } from '../page-tree/zelmar.service';
import { closeWithPage } from '../routing/browser-steps';
import { LoaderService } from '../view/loader.service';

interface Coordinates {
  readonly lat: number;
  readonly lon: number;
}

/** How long to wait for the guest's position, in milliseconds. The browser's own limit begins only once the guest has permitted it. */
const POSITION_TIMEOUT = 10_000;

const show = (address: string) => () => openWindow(address);

const guestPosition = async (): Promise<Coordinates | undefined> => {
  try {
    const { coords } = await Geolocation.getCurrentPosition();
    return { lat: coords.latitude, lon: coords.longitude };
  } catch (error) {
    console.warn('Error getting location', error);
    return undefined;
  }
};

/** Opens directions to a place in the device's map apps. */
@Service()
export class DirectionService {
  private readonly injector = inject(Injector);
  private readonly loader = inject(LoaderService);
  private readonly platform = inject(Platform);
  private readonly router = inject(Router);
  private readonly toasts = inject(ShowToastService);
  private readonly trees = inject(ZelmarService);

  /** Whether a sheet is about to open. */
  private isOpening = false;
  /** Where it leads: to the place that the guest has tapped last. */
  private destination = '';

  /** Offers directions to the property, if it has a position. */
  async presentWayToProperty(): Promise<void> {
    const { globals } = this.trees.getZelmarConfig() ?? {};
    const property = positionOf(globals?.lat, globals?.lon);
    if (property) await this.presentWayFromGuest(property);
  }

  /** Offers directions from the guest's position; if that is unknown, the map app chooses the starting point. */
  presentWayFromGuest([lat, lon]: Position): Promise<void> {
    const position = defer(guestPosition).pipe(timeout({ each: POSITION_TIMEOUT, with: () => of(undefined) }));
    return this.openSheet(position, { lat, lon });
  }

  /** Shows a place in the phone's own map app, without asking which. */
  openMapsApp(position: Position, name = ''): void {
    const place = position.join(',');
    openWindow(this.platform.is('ios') ? `maps://?q=${place}` : `geo:0,0?q=${place}(${encodeURIComponent(name)})`);
  }

  /** Offers directions, leaving the starting point to the map app. */
  navigateTo(place: Coordinates): Promise<void> {
    return this.presentActionSheet(undefined, place);
  }

  presentActionSheet(fromCoors: Coordinates | undefined, toCoors: Coordinates): Promise<void> {
    return this.openSheet(of(fromCoors), toCoors);
  }

  /** Opens one sheet, however often the guest taps, and none if the guest leaves the page before the starting point is known. */
  private async openSheet(start: Observable<Coordinates | undefined>, end: Coordinates): Promise<void> {
    this.destination = `daddr=${end.lat},${end.lon}`;
    if (this.isOpening) return;
    this.isOpening = true;
    const pageLeft = this.router.events.pipe(filter((event) => event instanceof NavigationStart && this.router.navigated));
    const created = start.pipe(
      finalize(this.loader.start()),
      switchMap((position) => this.createSheet(position)),
      takeUntil(pageLeft),
    );
    try {
      const sheet = await lastValueFrom(created, { defaultValue: undefined });
      if (!sheet) return;
      closeWithPage(sheet, this.router);
      await sheet.present();
    } finally {
      this.isOpening = false;
    }
  }

  private async createSheet(fromCoors: Coordinates | undefined): Promise<HTMLIonActionSheetElement | undefined> {
    const start = fromCoors && `saddr=${fromCoors.lat},${fromCoors.lon}`;
    const query = (...ends: (string | undefined)[]) => ends.filter((part) => !!part).join('&');
    const file = await this.toasts.load(() => import('@ionic/angular/action-sheet-controller'));
    if (!file) return undefined;
    return this.injector.get(file.ActionSheetController).create({
      header: 'Which app do you want to use?',
      buttons: [
        { text: 'Use Apple Maps', handler: show(`https://maps.apple.com/?${query(this.destination, start)}`) },
        { text: 'Use Google Maps', handler: show(`https://www.google.com/maps?${query(start, this.destination)}`) },
        { text: 'Close', icon: close, role: 'cancel' },
      ],
    });
  }
}
