import { convertToXml, elementsAt, readAnswer, textAt } from './soap';
import { transformSwapAvailability, transformSwapHotelList, withRoomsData } from './swap-adapter';

const envelope = (content: string) =>
  `<soap:Envelope xmlns:soap="urn:soap"><soap:Body><swapSearch>${content}</swapSearch></soap:Body></soap:Envelope>`;
const tag =
  (name: string) =>
  (id: number, ...children: string[]) =>
    `<${name} ID="${id}">${children.join('')}</${name}>`;
const [country, region, resort, hotel] = [tag('Country'), tag('Region'), tag('Resort'), tag('Hotel')];

it.each([
  ['one resort', country(9, region(1, resort(7, hotel(1), hotel(2)))), '1 2', '', '7'],
  ['one region', country(9, region(1, resort(7, hotel(1), hotel(2)), resort(8, hotel(3)))), '1 2 3', '', ''],
  ['several regions', country(9, region(1, resort(7, hotel(1))), region(2, resort(8, hotel(2), hotel(3)))), '1 2 3', '1 2', ''],
  [
    'nested regions',
    country(9, region(1, region(11, resort(7, hotel(1)))), region(2, region(21, resort(8, hotel(2))))),
    '1 2',
    '11 21',
    '',
  ],
  ['several countries', country(3, region(1, resort(7, hotel(1)))) + country(5, region(2, resort(8, hotel(2)))), '2', '2', ''],
  ['nothing', '', '', '', ''],
])('reads a hotel list with %s', (_name, xml, hotels, regions, resortId) => {
  const list = transformSwapHotelList(readAnswer(envelope(xml)));
  expect([list.hotels.map(({ id }) => id).join(' '), list.regionIds.join(' '), list.resortId]).toEqual([hotels, regions, resortId]);
});

it('gives offers the photos of the last room of their name in the rooms data file', () => {
  const rooms = '<Room Id="a"><RoomName>Double ROOM</RoomName></Room><Room Id="b"><RoomName>Loft</RoomName></Room>';
  const file = { 'double room': { images: ['old'] }, ' Double Room ': { images: ['new'], description: 'Wide' } };
  const offers = transformSwapAvailability(readAnswer(envelope(hotel(1, rooms)))).flatMap((found) => withRoomsData(found, file).rooms);
  expect(offers.map(({ id, photos, description }) => [id, photos, description])).toEqual([
    ['a', ['new'], 'Wide'],
    ['b', [''], undefined],
  ]);
});

it.each(['', '{}', '<html></html>', envelope('<BookingID>1</BookingID><Open>')])('takes %j for no answer', (text) => {
  expect(() => readAnswer(text)).toThrow();
});

it('writes any text as well-formed XML', () => {
  const answer = readAnswer(convertToXml({ swapSearch: { Guest: { Requests: `a & <b> "c" ]]> \u0007\ud800😀` } } }));
  expect(elementsAt(answer, 'Guest').map((guest) => textAt(guest, 'Requests'))).toEqual(['a & <b> "c" ]]> 😀']);
});
