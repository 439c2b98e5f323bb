import { settings } from '../../../../../environments/settings';
import type { BookingRoom } from './booking';

const swapImage = (name = ''): string => name && `${settings.swapTestApi?.imageApi}/${name}.jpg`;

/** The URLs of an offer's photos; an empty string stands for the placeholder. */
export const photoUrls = ({ photos }: BookingRoom): string[] =>
  photos.map((photo) => (!settings.swapTestApi || photo.endsWith('.jpg') ? photo : swapImage(photo)));

/** The photo in the list of results: the first URL, or the last of SWAP's image names. */
export const coverUrl = ({ photos }: BookingRoom): string => {
  const [first = ''] = photos;
  return !settings.swapTestApi || !first || first.includes('.jpg') ? first : swapImage(photos.at(-1));
};
