export { default as CalverinResort } from './calverinresort';

export type PropertyName = keyof typeof import('./environments');
