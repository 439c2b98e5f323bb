import { advert, detail, list, service, to } from '../shared/page-tree';

type Translate = (english: string, bulgarian: string) => string;

type MenuIds = Readonly<Record<'booking' | 'contact' | 'feedback' | 'offers' | 'events' | 'social' | 'safety', number>>;

/** The tab bar, side menu and quick button that both hotels have. */
export const menus = ({ booking, contact, feedback, offers, events, social, safety }: MenuIds) => ({
  tabs: [to(booking, 'booking.png', 3), to(contact, 'call.png', 4), to(offers, 'offer.png', 5)],
  menu: [
    to(booking, 'calendar-sharp', 3),
    to(contact, 'call', 4),
    to(feedback, 'information-circle', 5),
    to(offers, 'pricetags', 5),
    to(events, 'today-outline', 6),
    to(social, 'share-social', 7),
    to(safety, 'medkit-sharp', 7),
  ],
  flowButtons: [to(safety, 'health.png', 7)],
});

/** The nodes behind those entries; `pages` are the ids of the hotel's own pages on social media, `more` further entries of that list. */
export const menuNodes = (
  t: Translate,
  hotel: string,
  ids: MenuIds,
  pages: readonly [news: number, photos: number],
  more: readonly ReturnType<typeof to>[] = [],
) => {
  const mailbox = `<a href="mailto:${hotel}@nurbain.example">${hotel}@nurbain.example</a>`;
  return {
    [ids.booking]: service('booking', t('Book', 'Резервация')),
    [ids.contact]: detail(
      t('Contact', 'Контакти'),
      ['reception.jpg'],
      t(
        `Reception is open day and night: dial 9, or write to ${mailbox}.`,
        `Рецепцията работи денонощно: наберете 9 или ни пишете на ${mailbox}.`,
      ),
    ),
    [ids.feedback]: service('feedback', t('Your feedback', 'Вашето мнение')),
    [ids.offers]: service('offergeneral', t('Offers', 'Оферти')),
    [ids.events]: service('calendar', t('What’s on', 'Събития')),
    [ids.social]: list(t('Follow us', 'Последвайте ни'), [
      to(pages[0], 'terrace-friends.jpg'),
      to(pages[1], `${hotel}-morning.jpg`),
      ...more,
    ]),
    [pages[0]]: advert(t('Our news', 'Нашите новини'), `https://friends.example/nurbain-${hotel}`),
    [pages[1]]: advert(t('Our photos', 'Нашите снимки'), `https://photos.example/nurbain-${hotel}`),
    [ids.safety]: detail(
      t('Health & safety', 'Здраве и безопасност'),
      ['garden-path.jpg'],
      t(
        'Our medical room is next to reception, with a doctor on call around the clock. In an emergency, dial 9 from any house phone.',
        'Медицинският кабинет е до рецепцията, а дежурен лекар е на разположение денонощно. При спешен случай наберете 9 от всеки вътрешен телефон.',
      ),
    ),
  };
};

/** The guest services that both hotels offer. */
export const servicesIn = (t: Translate) => ({
  checkIn: service('checkin', t('Check in online', 'Онлайн настаняване')),
  roomService: service('roomservice', t('Room service', 'Румсървис')),
  repairs: service('maintenance', t('Repairs', 'Техническа помощ')),
  cleaning: service('cleaning', t('Room cleaning', 'Почистване')),
  wakeUp: service('wakeup', t('Wake-up call', 'Събуждане')),
  laundry: service('laundry', t('Laundry', 'Пране')),
  weather: service('weather', t('Weather', 'Времето')),
});
