/*
 * Gathers the property's ten records into one set, exported as the default. The page tree has no
 * entry of its own, because it comes in through the global record's zelmalConfig.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { facilityReservation } from './facility-reservation';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { map } from './map';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const vazerEduz: ConfigurationSet = {
  global,
  homepage,
  tabs,
  sideBar,
  login,
  scrollViewHolder,
  map,
  booking,
  roomService,
  facilityReservation,
};

export default vazerEduz;
