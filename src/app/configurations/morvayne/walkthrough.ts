import type { WalkthroughRecord } from '../model';

export const walkthrough: WalkthroughRecord = { openWalkthrough: true, navigateAfter: '/landing' };
