/*
 * Gathers the six records of this configuration into one typed set and exports it as the default.
 * A new record takes effect after it is added to this object.
 */
import type { ConfigurationSet } from '../model';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const tamsora: ConfigurationSet = { global, homepage, sideBar, tabs, scrollViewHolder, finalViewHolder };

export default tamsora;
