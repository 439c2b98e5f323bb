import { readLink } from './opened-links.service';

describe('readLink', () => {
  it.each([
    ['stayvane://open/5/ABC', { hotelId: '5', code: 'ABC' }],
    ['https://hotel.example/5/A%20B/?from=mail#top', { hotelId: '5', code: 'A B' }],
    ['https://hotel.example/05/ABC', { hotelId: '5', code: 'ABC' }],
    ['stayvane://open/5', undefined],
    ['stayvane://open/5/?code=ABC', undefined],
    ['stayvane://open/0/ABC', undefined],
    ['stayvane://open/-5/ABC', undefined],
    ['https://hotel.example/offers/summer', undefined],
    ['https://hotel.example/5/%E0%A4%A', undefined],
    ['', undefined],
  ])('%s', (url, link) => {
    expect(readLink(url)).toEqual(link);
  });
});
