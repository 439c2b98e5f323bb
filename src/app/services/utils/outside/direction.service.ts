import { inject, Injector, Service } from '@angular/core';
import { Geolocation } from '@capacitor/geolocation';
import { Platform } from '@ionic/angular/platform';
import { close } from 'ionicons/icons';
import { type Position, positionOf } from '../../../models/position';
import { openWindow } from '../device/open-window';
import { ZelmarService } from '../page-tree/zelmar.service';

interface Coordinates {
  readonly lat: number;
  readonly lon: number;
}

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
  private readonly platform = inject(Platform);
  private readonly trees = inject(ZelmarService);

  /** Offers directions to the property, if it has a position. */
  async presentWayToProperty(): Promise<void> {
    const { globals } = this.trees.getZelmarConfig() ?? {};
    const property = positionOf(globals?.lat, globals?.lon);
    if (property) await this.presentWayFromGuest(property);
  }

  /** Offers directions from the guest's position; if that is unknown, the map app chooses the starting point. */
  async presentWayFromGuest([lat, lon]: Position): Promise<void> {
    await this.presentActionSheet(await guestPosition(), { lat, lon });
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

  async presentActionSheet(fromCoors: Coordinates | undefined, toCoors: Coordinates): Promise<void> {
    const end = `daddr=${toCoors.lat},${toCoors.lon}`;
    const start = fromCoors && `saddr=${fromCoors.lat},${fromCoors.lon}`;
    const query = (...ends: (string | undefined)[]) => ends.filter((part) => !!part).join('&');
    const { ActionSheetController } = await import('@ionic/angular/action-sheet-controller');
    const sheet = await this.injector.get(ActionSheetController).create({
      header: 'Which app do you want to use?',
      buttons: [
        { text: 'Use Apple Maps', handler: show(`https://maps.apple.com/?${query(end, start)}`) },
        { text: 'Use Google Maps', handler: show(`https://www.google.com/maps?${query(start, end)}`) },
        { text: 'Close', icon: close, role: 'cancel' },
      ],
    });
    await sheet.present();
  }
}
