import type { ConfigurationSet } from '../model';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const pemmory: ConfigurationSet = { global, homepage, tabs, sideBar, login, scrollViewHolder, finalViewHolder };

export default pemmory;
