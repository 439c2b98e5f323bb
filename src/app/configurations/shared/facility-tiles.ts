import type { StyleMap } from '../model';
import { bandAcross, captionAtFoot } from './tiles';

/* Style presets for a facility's list tile: the whole tile, its image, its texts and its caption. */

export const tall: StyleMap = { '--tile-height': '240px' };
export const medium: StyleMap = { '--tile-height': '184px' };
export const low: StyleMap = { '--tile-height': '136px' };
export const square: StyleMap = { '--tile-radius': '0' };

export const dimmed: StyleMap = { filter: 'brightness(70%)' };

export const atFoot: StyleMap = { ...captionAtFoot, '--texts-align': 'start' };
export const onBand: StyleMap = { ...bandAcross, '--texts-at': 'end', '--texts-inset': '12px 16px' };
export const startOfBand: StyleMap = { ...onBand, '--texts-align': 'start' };

export const capitals: StyleMap = {
  '--texts-case': 'uppercase',
  '--texts-size': '1.125rem',
  '--letter': '0.9',
  'letter-spacing': '0.06em',
};
export const large: StyleMap = { '--texts-size': '1.75rem' };
export const small: StyleMap = { 'font-size': '0.875rem' };

/** A wider gap between the tiles of a list. */
export const apart: StyleMap = { '--gutter': '16px' };
