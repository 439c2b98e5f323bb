import type { ConfigurationSet } from '../model';
import { events } from './events';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { tabs } from './tabs';

const mirandelCollection: ConfigurationSet = { global, homepage, tabs, login, scrollViewHolder, map, finalViewHolder, events };

export default mirandelCollection;
