import type { ConfigurationSet } from '../model';
import { chooser } from './chooser';
import { cuisine } from './cuisine';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { login } from './login';
import { map } from './map';
import { registerBooking } from './register-booking';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const zandrel: ConfigurationSet = {
  global,
  homepage,
  tabs,
  chooser,
  sideBar,
  login,
  scrollViewHolder,
  listPage,
  finalViewHolder,
  map,
  registerBooking,
  cuisine,
};

export default zandrel;
