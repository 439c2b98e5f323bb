/*
 * Bundles eight dessarine records into the default-exported set. The booking types in the
 * environment record are not part of it; only the booking record is.
 */
import type { ConfigurationSet } from '../model';
import { booking } from './booking';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const dessarine: ConfigurationSet = { global, homepage, tabs, scrollViewHolder, sideBar, map, booking, finalViewHolder };

export default dessarine;
