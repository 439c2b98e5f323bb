/*
 * Describes a home page whose buttons depend on the guest's state: logged in or not, with or
 * without stay dates, inside or outside the stay. It also sets the header picture, the titles and
 * the calendar menu.
 */
import { picturesOf } from '../../../environments/pictures';
import { settings } from '../../../environments/settings';
import type { HomepageRecord } from '../model';

/**
 * The folder is left open here, so each call gives folder and file.
 */
const picture = picturesOf('yavrel');

/**
 * customFlowButton and customFlowButtonImages run in the same order: 'whatsapp.png' is first, like
 * onOpenWhatsApp, and 'week.png' is fourth, like onNavigateToThisWeek. Add, move or remove a
 * button in both arrays at the same place. The picture in imgLogoSrc is keyed by hotel id 7, as
 * set in global. Of the calendar entries, one alone carries firstSelected.
 */
export const homepage: HomepageRecord = {
  homeview: 'yavrelView',
  myStayMenuItems: {
    key: 'type',
    data: [
      { label: 'MY CALENDAR', code: 'ITINERARY', firstSelected: true },
      { label: 'TODAY AT YAVREL', code: 'TODAY' },
      { label: 'THIS WEEK AT YAVREL', code: 'WEEK' },
    ],
  },
  headerLeftBtn: 'alert-circle-outline',
  showHeaderLoginButton: true,
  pageTitle: 'homepage.homepageTitle',
  loggedInTitle: 'homepage.homepageLoggedInTitle',
  showImageHeader: true,
  imgLogoSrc: { 7: picture('root', 'pool-noon.jpg') },
  customFlowButton: [
    { action: 'onOpenWhatsApp', criteria: 'loggedInWithStayDates' },
    { action: 'onConnectBooking', criteria: 'notLoggedInOrNoStayDates' },
    { action: 'onVisitYavrelWebsite', criteria: 'notLoggedInOrNoStayDates' },
    { action: 'onNavigateToThisWeek', criteria: 'outsideStayDates' },
  ],
  customFlowButtonImages: ['whatsapp.png', 'booking.png', 'hotel.png', 'week.png'],
  flowButtons: { 0: { criteria: 'loggedInWithStayDates' }, 1: { criteria: 'withinStayDates' } },
  showFlowButtonsOnlyOnLoggedIn: false,
  flowButtonsContainerStyle: { width: 'auto' },
  bookingWebsiteUrl: settings.bookingWebsite,
  topButton: { textButton: 'Health and safety', text: '' },
  checkForLoyaltyStatus: true,
  deactivateFullScreenView: true,
  disableRefresher: true,
};
