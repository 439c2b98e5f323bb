/*
 * Joins fenmarra's nine records into its ConfigurationSet, the default export. Shorthand
 * properties make each import's name the key of its section, so the names must stay those the type
 * expects.
 */
import type { ConfigurationSet } from '../model';
import { cuisine } from './cuisine';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { reservations } from './reservations';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const fenmarra: ConfigurationSet = { global, homepage, tabs, scrollViewHolder, sideBar, listPage, finalViewHolder, reservations, cuisine };

export default fenmarra;
