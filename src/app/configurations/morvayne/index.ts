/*
 * Gathers the group's records into one set, exported as the default. The shorthand keys tie the
 * name of an import to its field in `ConfigurationSet`, so an import can't be renamed without
 * spelling out the key.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { chooser } from './chooser';
import { cuisine } from './cuisine';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { login } from './login';
import { map } from './map';
import { sideBar } from './side-bar';
import { tabs } from './tabs';
import { walkthrough } from './walkthrough';

const morvayne: ConfigurationSet = {
  global,
  homepage,
  tabs,
  chooser,
  sideBar,
  login,
  walkthrough,
  listPage,
  map,
  booking,
  cuisine,
  finalViewHolder,
};

export default morvayne;
