/*
 * Gathers veltrano's records into one set, exported as the default. The hotels' page trees aren't
 * listed, because they come in through the global record's zelmalConfig, under the same keys the
 * chooser uses.
 */
import type { ConfigurationSet } from '../model';
import { chooser } from './chooser';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { guestServices } from './guest-services';
import { homepage } from './homepage';
import { login } from './login';
import { map } from './map';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const veltrano: ConfigurationSet = {
  global,
  homepage,
  tabs,
  chooser,
  sideBar,
  login,
  scrollViewHolder,
  map,
  roomService,
  guestServices,
  finalViewHolder,
};

export default veltrano;
