import type { ConfigurationSet } from '../model';
import { global } from './global';
import { homepage } from './homepage';
import { map } from './map';
import { tabs } from './tabs';

const feldra: ConfigurationSet = { global, homepage, tabs, map };

export default feldra;
