/*
 * Gathers the settings records of this brand, its map and side bar among them, into one set
 * exported as the default.
 */
import type { ConfigurationSet } from '../model';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

/**
 * The shorthand turns each import name into a key, so both must change together.
 */
const wystra: ConfigurationSet = { global, homepage, tabs, sideBar, login, scrollViewHolder, map, finalViewHolder };

export default wystra;
