import type { HomepageRecord } from '../model';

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
  customFlowButton: [
    { action: 'onOpenWhatsApp', criteria: 'loggedInWithStayDates' },
    { action: 'onConnectBooking', criteria: 'notLoggedInOrNoStayDates' },
    { action: 'onVisitYavrelWebsite', criteria: 'notLoggedInOrNoStayDates' },
    { action: 'onNavigateToThisWeek', criteria: 'outsideStayDates' },
  ],
  flowButtons: { 0: { criteria: 'loggedInWithStayDates' }, 1: { criteria: 'withinStayDates' } },
  checkForLoyaltyStatus: true,
  deactivateFullScreenView: true,
  disableRefresher: true,
};
