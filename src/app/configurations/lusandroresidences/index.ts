import type { ConfigurationSet } from '../model';
import { cuisine } from './cuisine';
import { events } from './events';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { maintenance } from './maintenance';
import { map } from './map';
import { reservations } from './reservations';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const lusandroResidences: ConfigurationSet = {
  global,
  homepage,
  tabs,
  sideBar,
  login,
  scrollViewHolder,
  finalViewHolder,
  map,
  reservations,
  cuisine,
  roomService,
  events,
  maintenance,
};

export default lusandroResidences;
