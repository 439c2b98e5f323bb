export { environment as CalverinResort } from './calverinresort/environment';
export { environment as Corvessa } from './corvessa/environment';
