/*
 * Gathers the group's records into one set, exported as the default. A field without an entry
 * here, such as `walkthrough`, stays undefined for the group, and a new record takes effect only
 * once it is added to the set.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { chooser } from './chooser';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { guestServices } from './guest-services';
import { homepage } from './homepage';
import { login } from './login';
import { loyalty } from './loyalty';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const nurbain: ConfigurationSet = {
  global,
  homepage,
  tabs,
  chooser,
  sideBar,
  login,
  scrollViewHolder,
  finalViewHolder,
  map,
  booking,
  loyalty,
  guestServices,
};

export default nurbain;
