/*
 * Gathers gorvath's thirteen records into its ConfigurationSet, the default export, with the
 * import names as keys. The page tree has no key of its own here: it arrives inside global, so a
 * change to the hotel's pages never touches this list.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { cuisine } from './cuisine';
import { events } from './events';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { login } from './login';
import { loyalty } from './loyalty';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const gorvath: ConfigurationSet = {
  global,
  homepage,
  tabs,
  sideBar,
  login,
  scrollViewHolder,
  listPage,
  finalViewHolder,
  map,
  booking,
  cuisine,
  loyalty,
  events,
};

export default gorvath;
