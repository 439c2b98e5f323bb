/*
 * Gathers the eight Selvarin records into one ConfigurationSet and exports it as the default; the
 * shorthand keys tie the import names to its keys.
 */
import type { ConfigurationSet } from '../model';
import { events } from './events';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const selvarin: ConfigurationSet = { global, homepage, tabs, sideBar, scrollViewHolder, map, finalViewHolder, events };

export default selvarin;
