import type { ServiceCode } from '../../models/service-code';

/** How a service shows where a page tree says nothing else: its English caption, its picture in tiles and lists, and its icon in menus. */
export const serviceLooks: Readonly<Partial<Record<ServiceCode, readonly [caption: string, picture: string, icon: string]>>> = {
  amenity: ['Towels & pillows', 'towels.jpg', 'service.png'],
  booking: ['Book a room', 'room-balcony.jpg', 'booking.png'],
  calendar: ['What’s on', 'music-evening.jpg', 'events.png'],
  calendarotherview: ['What’s on', 'music-evening.jpg', 'events.png'],
  checkin: ['Check in online', 'reception-lobby.jpg', 'check-in.png'],
  cleaning: ['Room cleaning', 'room-bed.jpg', 'room.png'],
  earlyco: ['Early check-out', 'garden-path.jpg', 'clock.png'],
  feedback: ['Your feedback', 'terrace-guestbook.jpg', 'feedback.png'],
  laundry: ['Laundry', 'laundry-line.jpg', 'laundry.png'],
  maintenance: ['Repairs', 'tools.jpg', 'settings.png'],
  myprofile: ['My profile', 'suite.jpg', 'profile.png'],
  offergeneral: ['Offers', 'terrace-offer.jpg', 'offer.png'],
  offerperday: ['Offer of the day', 'cocktail.jpg', 'offer.png'],
  pickmyluggage: ['Luggage', 'luggage.jpg', 'service.png'],
  roomservice: ['Room service', 'breakfast-tray.jpg', 'dining.png'],
  ShoppingCart: ['Bike hire', 'bicycle-meadow.jpg', 'bike.png'],
  tipperday: ['Tip of the day', 'cove.jpg', 'tip.png'],
  transportation: ['Order a car', 'car-coast-road.jpg', 'taxi.png'],
  wakeup: ['Wake-up call', 'sunrise.jpg', 'clock.png'],
  weather: ['Weather', 'sky-clouds.jpg', 'weather.png'],
};
