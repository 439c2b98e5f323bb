/*
 * Gathers the property's records into one configuration set and exports it as the default. The
 * page tree has no key of its own here: it travels inside global, as zelmalConfig.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { events } from './events';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { map } from './map';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const silvanu: ConfigurationSet = {
  global,
  homepage,
  tabs,
  sideBar,
  login,
  scrollViewHolder,
  finalViewHolder,
  map,
  booking,
  roomService,
  events,
};

export default silvanu;
