import { picturesOf } from '../../../environments/pictures';
import type { TabButton } from '../model';

/** The entries that most tab bars hold, with the property's own pictures. */
export const tabButtonsOf = (propertyKey: string) => {
  const picture = (file: string) => picturesOf(propertyKey)('tabs', file);
  return {
    profile: { label: 'Tabs.Profile', src: picture('profile.svg'), action: 'profileAction' },
    notifications: {
      label: 'Tabs.Notifications',
      src: picture('notifications.svg'),
      path: 'tabs/home/notifications',
      notificationBadge: true,
    },
    whatsApp: { label: 'WhatsApp', src: picture('whatsapp.svg'), action: 'whatsAppAction' },
  } satisfies Record<string, TabButton>;
};
