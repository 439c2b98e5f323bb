/*
 * Gathers valquin's three records into one set, exported as the default.
 */
import type { ConfigurationSet } from '../model';
import { global } from './global';
import { homepage } from './homepage';
import { tabs } from './tabs';

const valquin: ConfigurationSet = { global, homepage, tabs };

export default valquin;
