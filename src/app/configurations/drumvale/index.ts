/*
 * Gathers drumvale's records into one ConfigurationSet and exports it as the default. Each section
 * is written in its own module, and the set uses shorthand properties, so an import's name is also
 * the key under which its record is stored. Renaming an import here would therefore rename a key.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { cuisine } from './cuisine';
import { facilityReservation } from './facility-reservation';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { login } from './login';
import { loyalty } from './loyalty';
import { map } from './map';
import { profile } from './profile';
import { reservations } from './reservations';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { tabs } from './tabs';

const drumvale: ConfigurationSet = {
  global,
  homepage,
  tabs,
  login,
  scrollViewHolder,
  listPage,
  finalViewHolder,
  map,
  booking,
  reservations,
  cuisine,
  roomService,
  facilityReservation,
  loyalty,
  profile,
};

export default drumvale;
