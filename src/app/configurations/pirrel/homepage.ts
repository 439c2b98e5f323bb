import type { HomepageRecord } from '../model';
import { fadingSlides } from '../shared/slides';

export const homepage: HomepageRecord = { buttonsSize: [6, 6, 6, 6, 6, 6], slideOpts: fadingSlides() };
