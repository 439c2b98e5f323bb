/*
 * Default-exports a configuration set that holds one record, global, with no keys.
 */
import { ConfigurationSet } from '../model';

const calverinResort: ConfigurationSet = { global: {} };

export default calverinResort;
