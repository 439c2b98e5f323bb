export { environment as CalverinResort } from './calverinresort/environment';
