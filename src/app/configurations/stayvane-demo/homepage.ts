/*
 * Makes the home page a scrollable view with grouped navigation. The logo spread comes last, so
 * its keys win over any set above it.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { edgeToEdge, logoAlone } from '../shared/home';

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  presentationWidthAlignment: true,
  navigationGroupImage: picturesOf('stayvane-demo')('icon', 'arrow.svg'),
  logoWrapperStyle: edgeToEdge,
  ...logoAlone('stayvane-demo', [4]),
};
