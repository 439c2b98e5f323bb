/*
 * Joins the Brisquel sections into the one object that is exported as the default. The page tree
 * is not listed, because it arrives inside global.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { listPage } from './list-page';
import { login } from './login';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

/**
 * Shorthand keys: the name of an imported constant is also its key in ConfigurationSet.
 */
const brisquel: ConfigurationSet = { global, homepage, tabs, sideBar, login, scrollViewHolder, listPage, map, booking, finalViewHolder };

export default brisquel;
