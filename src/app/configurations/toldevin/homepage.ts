import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { edgeToEdge, logoOnPhoto, overPicture } from '../shared/home';
import { captionAtFoot } from '../shared/tiles';

const menu = picturesOf('toldevin')('icon', 'menu.svg');

export const homepage: HomepageRecord = {
  buttonSizeSpecificHotelId: { 1: [6, 6, 6, 6, 6, 6], 3: [6, 6, 6, 6] },
  homeRootSpecificHotelIdStyle: {
    1: { 'box-shadow': 'var(--app-shadow)' },
    3: { border: '1px solid rgb(255 255 255 / 40%)', background: '#223559', color: '#fff' },
  },
  homeRootTitleContainerSpecificHotelIdStyle: { 1: { ...captionAtFoot, 'padding-bottom': '7%' } },
  homeRootCaptionStyleSpecificHotelId: { 3: { 'letter-spacing': '0.04em' } },
  // The lodge shows its tiles on a night sky, over the lower half of its picture: from 40% of the screen's height on.
  wrapperStyleSpecificHotelId: { 3: { display: 'flex', 'flex-direction': 'column', background: '#14233d', '--block-height': '50vh' } },
  homeControllerContainerSpecificHotelIdStyle: {
    1: { 'margin-top': '16px' },
    3: { display: 'grid', flex: '1 0 auto', 'margin-top': 'calc(-10vh - 8px)', color: '#fff' },
  },
  homeGenericContainerStyle: { height: '100%' },
  headerBtn: 'menu',
  customBtnSpecificHotelId: { 1: menu, 3: menu },
  headerStyle: { ...overPicture, top: '1%' },
  logoWrapperStyle: edgeToEdge,
  ...logoOnPhoto('toldevin', { 1: 'seaside-golden.jpg', 3: 'hills-dusk.jpg' }),
  layerStyle: { width: '40%' },
  // In the middle, where they don't scroll under the menu button
  flowButtonsContainerStyle: { inset: 'auto 0 8px', width: 'fit-content', margin: 'auto', padding: '0', '--flow': 'row' },
};
