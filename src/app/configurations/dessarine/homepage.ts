import type { HomepageRecord } from '../model';
import { fadingSlides } from '../shared/slides';

export const homepage: HomepageRecord = { buttonsSize: [4, 4, 4, 4, 4, 4], slideOpts: fadingSlides() };
