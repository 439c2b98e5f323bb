/*
 * Gathers the five Pirrel records into one ConfigurationSet; the shorthand keys mean the import
 * names must match its keys.
 */
import type { ConfigurationSet } from '../model';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { scrollViewHolder } from './scroll-view-holder';
import { tabs } from './tabs';

const pirrel: ConfigurationSet = { global, homepage, tabs, scrollViewHolder, finalViewHolder };

export default pirrel;
