/** Areas of the asset bucket: each holds the pictures of one part of the app. */
export type PictureArea =
  | 'background'
  | 'booking'
  | 'events'
  | 'final-view'
  | 'gallery'
  | 'group'
  | 'icon'
  | 'logos'
  | 'map'
  | 'other/fast-check-in'
  | 'other/flow-buttons'
  | 'other/translate-buttons'
  | 'pois'
  | 'profile'
  | 'rewards'
  | 'room-service'
  | 'root'
  | 'scroll-view'
  | 'shopping-cart'
  | 'sidebar'
  | 'tabs'
  | 'walkthrough';

/**
 * Returns a function that builds URLs in a property's folder of the asset bucket.
 * Configuration sets call it while the environment is still being initialized, so this module imports nothing.
 */
export const picturesOf =
  (propertyKey: string) =>
  (area: PictureArea, file: string): string =>
    `${SETTINGS?.assetsSrc ?? '/bucket/'}${propertyKey}/${area}/${file}`;
