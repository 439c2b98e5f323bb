/*
 * Gathers the separate settings records into one configuration set and exports it as the default.
 */
import type { ConfigurationSet } from '../model';
import { chooser } from './chooser';
import { facilityReservation } from './facility-reservation';
import { global } from './global';
import { homepage } from './homepage';
import { roomService } from './room-service';
import { scrollViewHolder } from './scroll-view-holder';
import { sideBar } from './side-bar';
import { tabs } from './tabs';

/**
 * The shorthand makes each imported name a key of the set, so renaming an import would rename its
 * key. The page trees arrive inside global, as zelmalConfig.
 */
const veltranoStaff: ConfigurationSet = { global, homepage, tabs, chooser, sideBar, scrollViewHolder, roomService, facilityReservation };

export default veltranoStaff;
