import type { TileLook } from '../content/tile/tile.component';

const tile = { 'min-height': '140px', '--app-shade': 'none', background: '#767676', color: 'var(--app-on-picture)' };

/** Tiles with texts all over their picture, which is dark enough for white letters wherever they stand. */
export const stayLook: TileLook = { tile, image: { filter: 'brightness(45%)' } };

/** The same, faded: it has begun or is over. */
export const pastLook: TileLook = { tile, image: { filter: 'brightness(45%)', opacity: '0.5' } };
