/*
 * Signs guests in without the room form, behind a garden picture that property 1 replaces with its
 * beach.
 */
import { picturesOf } from '../../../environments/pictures';
import type { LoginRecord } from '../model';

const picture = picturesOf('nurbain');

export const login: LoginRecord = {
  hideRoomForm: true,
  hasRememberMeAction: true,
  disableTermsAndConditions: true,
  disablePrivacyPolicy: true,
  signUpLoyaltyRequest: true,
  signInCssClass: 'nurbain',
  signInPicture: picture('root', 'garden.jpg'),
  signInPicturePerHotel: { 1: picture('root', 'beach.jpg') },
};
