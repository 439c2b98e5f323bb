import type { TileLook } from '../content/tile/tile.component';

const tile = { 'min-height': '140px', '--tile-ground': 'var(--ion-text-color)', color: 'var(--app-on-picture)' };

/** The tile of a reservation or an event. */
export const stayLook: TileLook = { tile, image: { filter: 'brightness(70%) saturate(1.4)' } };

/** The same, faded, for events that have started or ended. */
export const pastLook: TileLook = { tile, frame: { background: '#fff' }, image: { filter: 'brightness(60%)', opacity: '0.6' } };
