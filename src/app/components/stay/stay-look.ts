import type { TileLook } from '../content/tile/tile.component';

const tile = { 'min-height': '140px', '--app-shade': 'none', background: '#767676', color: 'var(--app-on-picture)' };

/** Tiles with text over the whole picture, which is darkened so that white text is readable anywhere. */
export const stayLook: TileLook = { tile, image: { filter: 'brightness(45%)' } };

/** The same, faded, for events that have started or ended. */
export const pastLook: TileLook = { tile, image: { filter: 'brightness(45%)', opacity: '0.5' } };
