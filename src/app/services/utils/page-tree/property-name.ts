import { environment } from '../../../../environments/environment';
import type { PageTreeDocument } from '../../../models/page-tree';

const { appName, hotelEnvironment } = environment;

/** The name under which guests know the property: in a group the chosen hotel's, else the app's. */
export const propertyName = (document?: PageTreeDocument | null): string =>
  (hotelEnvironment.config.global.hasLandingPage && document?.globals.hotelName) || appName;
