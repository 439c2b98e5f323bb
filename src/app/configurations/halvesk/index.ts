import type { ConfigurationSet } from '../model';
import { events } from './events';
import { global } from './global';
import { homepage } from './homepage';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const halvesk: ConfigurationSet = { global, homepage, sideBar, tabs, scrollViewHolder, map, events };

export default halvesk;
