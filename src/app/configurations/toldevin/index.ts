/*
 * Gathers the eleven records of this configuration into one typed set, the default export. The
 * records for both hotels travel together, and those that differ by hotel hold their values under
 * the hotel's id.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { chooser } from './chooser';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { map } from './map';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const toldevin: ConfigurationSet = {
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
  roomService,
};

export default toldevin;
