/*
 * Collects feldra's six records into its ConfigurationSet, the default export. The import names
 * double as the keys of the set.
 */
import type { ConfigurationSet } from '../model';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { tabs } from './tabs';

const feldra: ConfigurationSet = { global, homepage, tabs, scrollViewHolder, map, finalViewHolder };

export default feldra;
