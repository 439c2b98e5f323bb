/*
 * Builds the tab bar entries for one property, and holds a record that turns the tab bar off. A
 * caller passes its property key, gets back the whole set of buttons with that property's
 * pictures, and picks the ones it wants.
 */
import { picturesOf } from '../../../environments/pictures';
import type { TabButton, TabsRecord } from '../model';

/** The entries that most tab bars hold, with the property's own pictures. */
export const tabButtonsOf = (propertyKey: string) => {
  // The file names are the same for each property and only the key differs: for 'silvanu',
  // 'home.svg' becomes picturesOf('silvanu')('tabs', 'home.svg').
  const picture = (file: string) => picturesOf(propertyKey)('tabs', file);
  // A button has either a path or an action. The satisfies check keeps the exact keys, so a caller
  // that picks a misspelt entry fails to compile.
  return {
    home: { label: 'tabs.home', src: picture('home.svg'), path: 'tabs/home', code: 'homepage' },
    profile: { label: 'Tabs.Profile', src: picture('profile.svg'), action: 'profileAction' },
    myStay: { label: 'Common.MY STAY', src: picture('profile.svg'), action: 'profileAction' },
    notifications: {
      label: 'Tabs.Notifications',
      src: picture('notifications.svg'),
      path: 'tabs/home/notifications',
      notificationBadge: true,
    },
    booking: { label: 'Tabs.Book', src: picture('booking.svg'), action: 'openBooking' },
    loyalty: { label: 'Tabs.Loyalty', src: picture('loyalty.svg'), action: 'onLoyalty' },
    chat: { label: 'chatPage.CHAT', src: picture('chat.svg'), path: 'chat' },
    eKey: { label: 'e-Key', src: picture('key.svg'), path: 'keys' },
    smartLock: { label: 'sclak-Key', src: picture('smart-lock.svg'), path: 'sclak-keys' },
    map: { label: 'Tabs.Map', src: picture('map.svg'), action: 'goToMap' },
    whatsApp: { label: 'WhatsApp', src: picture('whatsapp.svg'), action: 'whatsAppAction' },
    calendar: { label: 'Tabs.Calendar', src: picture('calendar.svg'), path: 'tabs/home/events2' },
    call: { label: 'Call', src: picture('call.svg'), action: 'onCall' },
    service: { label: 'Tabs.Service', src: picture('service.svg'), path: 'tabs/home/contact' },
  } satisfies Record<string, TabButton>;
};

/**
 * Spread this before the property's own keys, as a later tabBarEnabled would win.
 */
export const hiddenTabBar: TabsRecord = { tabBarEnabled: false };
