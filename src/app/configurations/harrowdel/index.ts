import type { ConfigurationSet } from '../model';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const harrowdel: ConfigurationSet = { global, homepage, tabs, sideBar, login, scrollViewHolder };

export default harrowdel;
