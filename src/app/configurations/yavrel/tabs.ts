/*
 * Describes a labelled bar of five tabs, each with its own icon, and paths that all lie under
 * tabs/home.
 */
import { picturesOf } from '../../../environments/pictures';
import type { TabsRecord } from '../model';

/**
 * Fixes brand and folder for the icons.
 */
const picture = (file: string) => picturesOf('yavrel')('tabs', file);

/**
 * Labels are translation keys. A code need not repeat the end of its path: 'activities' opens
 * list-page, while 'cuisine' opens cuisine. homeRoot is set on the first tab alone.
 */
export const tabs: TabsRecord = {
  tabBarEnabled: true,
  cssClassName: 'underlined wrapper',
  showLabels: true,
  labelStyle: { 'letter-spacing': '0.02em' },
  imgStyle: { height: '24px' },
  buttons: [
    { label: 'tabs.home', src: picture('home.svg'), path: 'tabs/home', code: 'homepage', homeRoot: true },
    { label: 'tabs.activities', src: picture('activities.svg'), path: 'tabs/home/list-page', code: 'activities' },
    { label: 'tabs.dining', src: picture('dining.svg'), path: 'tabs/home/cuisine', code: 'cuisine' },
    { label: 'tabs.map', src: picture('map.svg'), path: 'tabs/home/poi-map', code: 'poi-map' },
    { label: 'tabs.profile', src: picture('profile.svg'), path: 'tabs/home/profile', code: 'profile' },
  ],
};
