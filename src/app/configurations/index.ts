export { default as CalverinResort } from './calverinresort';
export { default as Corvessa } from './corvessa';

export type PropertyName = keyof typeof import('./environments');
