/*
 * Gathers this brand's settings records, from the home page and dining to loyalty and profile,
 * into one set exported as the default. The page tree is not a key of its own but travels inside
 * global.
 */
import type { ConfigurationSet } from '../model';
import { cuisine } from './cuisine';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { login } from './login';
import { loyalty } from './loyalty';
import { map } from './map';
import { profile } from './profile';
import { registerBooking } from './register-booking';
import { reservations } from './reservations';
import { scrollViewHolder } from './scroll-view-holder';
import { tabs } from './tabs';
import { walkthrough } from './walkthrough';

/**
 * Shorthand keys take the names of the imports, so renaming an import alone would change the key.
 */
const yavrel: ConfigurationSet = {
  global,
  homepage,
  tabs,
  login,
  walkthrough,
  scrollViewHolder,
  listPage,
  finalViewHolder,
  map,
  registerBooking,
  reservations,
  cuisine,
  loyalty,
  profile,
};

export default yavrel;
