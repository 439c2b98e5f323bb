import type { StyleMap } from '../model';

/** Caption colours by image name suffix, so that bright images get dark captions. */
export const captionColours: Readonly<Record<string, `#${string}`>> = { '01': '#ffffff', '02': '#22282b' };

/** A line of text with a rule below, in place of a tile with a picture. */
export const textRow: StyleMap = {
  '--tile-picture': 'none',
  '--tile-height': '56px',
  '--tile-color': 'var(--ion-text-color)',
  '--tile-ground': 'none',
  '--tile-radius': '0',
  '--tile-rule': '1px solid var(--app-line)',
  '--texts-align': 'start',
  '--texts-inset': '12px 48px 12px 0',
};

/** The caption in capitals. */
export const capitalCaption: StyleMap = { '--texts-case': 'uppercase', '--letter': '0.8' };

/** The words on a band across the picture. */
export const bandAcross: StyleMap = { '--shade-reach': '-12px -100vmax' };

/** The words at the foot of the picture, on a shade that fades out above them. */
export const captionAtFoot: StyleMap = { '--texts-at': 'end', '--tile-shade': 'initial', '--shade-reach': 'initial' };

/** The words in the property's colour, on a white label. */
export const whiteLabels: StyleMap = {
  '--tile-shade': 'var(--app-disc)',
  '--tile-color': 'oklch(from var(--ion-color-primary) min(l, 0.42) c h)',
};
