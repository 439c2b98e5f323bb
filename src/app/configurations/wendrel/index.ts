/*
 * Gathers the settings records of this brand into one set, exported as the default.
 */
import type { ConfigurationSet } from '../model';
import { finalViewHolder } from './final-view-holder';
import { global } from './global';
import { homepage } from './homepage';
import { login } from './login';
import { scrollViewHolder } from './scroll-view-holder';
import { tabs } from './tabs';

/**
 * Each shorthand name is also the key in the set, so an import cannot be renamed alone.
 */
const wendrel: ConfigurationSet = { global, homepage, tabs, login, scrollViewHolder, finalViewHolder };

export default wendrel;
