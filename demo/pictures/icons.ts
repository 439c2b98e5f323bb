/*
 * Turns a file name into a line icon as SVG text in a given colour. The words in the name choose
 * the drawing; a name without a known word gets one by dice thrown from the name itself, so it
 * keeps the same icon at every call. The drawing from the icon package is then cut down to its SVG
 * element and given a size, a colour and the few style rules that it needs to stand alone.
 */
import * as drawings from 'ionicons/icons';
import { diceOf } from './dice.ts';
import { meanings } from './words.ts';

/** Line icons of the UI kit by the words that ask for them. */
const iconOf = meanings({
  logoWhatsapp: 'whatsapp',
  arrowBackOutline: 'arrow-left arrow-back',
  arrowForwardOutline: 'arrow',
  chevronForwardOutline: 'right next forward chevron',
  chevronBackOutline: 'left back previous',
  chevronDownOutline: 'dropdown booking-dropdown down',
  chevronUpOutline: 'up',
  addOutline: 'plus add more dreams',
  airplaneOutline: 'flight airplane airport plane',
  barbellOutline: 'gym fitness',
  basketOutline: 'basket order',
  beerOutline: 'beer',
  bedOutline: 'room bed stay accommodation hotel',
  bicycleOutline: 'bike bicycle cycling',
  boatOutline: 'boat ship cruise sail yacht ferry',
  bookOutline: 'guide book directory',
  busOutline: 'bus shuttle transfer',
  bulbOutline: 'tip idea',
  businessOutline: 'city property building',
  cafeOutline: 'cafe coffee breakfast',
  calendarOutline: 'calendar date event programme week booking reservation',
  callOutline: 'call phone telephone',
  cameraOutline: 'camera photo gallery',
  carOutline: 'car taxi parking',
  cardOutline: 'card payment pay',
  cartOutline: 'cart shop dining-cart',
  chatbubblesOutline: 'chat message',
  checkmarkOutline: 'check ok done',
  closeOutline: 'close exit',
  compassOutline: 'explore discover excursion experience activity activities',
  documentTextOutline: 'terms policy document invoice bill',
  flowerOutline: 'spa wellness massage garden',
  flagOutline: 'golf',
  giftOutline: 'offer gift voucher',
  helpCircleOutline: 'help faq',
  homeOutline: 'home start',
  informationOutline: 'info about',
  keyOutline: 'key lock unlocked door seos',
  languageOutline: 'language translate',
  leafOutline: 'nature green sustainability',
  location: 'placeholder',
  locationOutline: 'location marker poi point',
  logOutOutline: 'logout',
  mailOutline: 'mail contact letter',
  mapOutline: 'map',
  medkitOutline: 'medical doctor health safety',
  menuOutline: 'burger menu hamburger',
  musicalNotesOutline: 'music concert entertainment',
  navigateOutline: 'navigation direction radar',
  notificationsOutline: 'notification bell alert',
  optionsOutline: 'filter',
  partlySunnyOutline: 'weather forecast',
  peopleOutline: 'people guests persons crew team',
  personOutline: 'profile account user login',
  removeOutline: 'minus remove',
  restaurantOutline: 'restaurant dining food kitchen eat taste',
  ribbonOutline: 'loyalty rewards member club',
  scanOutline: 'scan',
  searchOutline: 'search find',
  sendOutline: 'send',
  settingsOutline: 'settings',
  shareOutline: 'share',
  shirtOutline: 'laundry',
  snowOutline: 'snow ski',
  starOutline: 'star review feedback rating questionnaire survey',
  storefrontOutline: 'market boutique store',
  sunnyOutline: 'sun beach',
  tennisballOutline: 'tennis',
  timeOutline: 'time clock hours',
  trashOutline: 'trash delete',
  umbrellaOutline: 'umbrella',
  volumeHighOutline: 'sound',
  waterOutline: 'water pool swim',
  wifiOutline: 'wifi internet',
  wineOutline: 'wine bar drink cocktail',
});

/**
 * Drawings that suit a name no word explains. The dice pick by position, so adding or reordering
 * entries changes the icons of such names.
 */
const PLAIN = ['sparklesOutline', 'leafOutline', 'compassOutline', 'diamondOutline', 'heartOutline', 'sunnyOutline'] as const;

/**
 * The classes in the drawings get their meaning here, because an SVG shown as an image is not
 * reached by the styles of the page around it. The stroke follows currentColor, which the color
 * attribute of the SVG element sets.
 */
const STYLE = '<style>.ionicon{stroke:currentColor}.ionicon-fill-none{fill:none}.ionicon-stroke-width{stroke-width:32px}</style>';

/** A line icon in one colour. */
export const icon = (file: string, colour: string): string => {
  const name = iconOf(file) ?? diceOf(file).pick(PLAIN);
  // The package gives each drawing as a data address; all before the SVG element is dropped, so
  // that what remains is plain markup.
  const drawing = drawings[name].slice(drawings[name].indexOf('<svg'));
  // Keeps the element's own attributes and adds to them. maps.ts searches for exactly width="96"
  // height="96" to place an icon inside a pin, so the order and spelling of these two must change
  // in both places together.
  return drawing.replace(/<svg([^>]*)>/, `<svg$1 width="96" height="96" color="${colour}" fill="${colour}">${STYLE}`);
};
