/*
 * Bundles the ten derwyn records into one configuration set and exports it as default. The
 * shorthand keys tie each import's name to its slot in the set, so renaming an import alone would
 * break the match.
 */
import type { ConfigurationSet } from '../model';
import { chooser } from './chooser';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { loyalty } from './loyalty';
import { map } from './map';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

const derwyn: ConfigurationSet = { global, homepage, tabs, chooser, sideBar, login, scrollViewHolder, finalViewHolder, loyalty, map };

export default derwyn;
