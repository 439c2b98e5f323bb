/*
 * Checks how linkTileLook chooses between two style sets and how a picture's file name selects a
 * caption colour.
 */
import type { ScrollViewHolderRecord } from '../../../configurations/model';
import { linkTileLook } from './link-tile-look';

const first = { color: 'first' };
const second = { color: 'second' };

describe('linkTileLook', () => {
  it('takes the second style on the screens that the set lists, even where it is empty', () => {
    const record: ScrollViewHolderRecord = {
      secondStyleIds: ['35'],
      scrollViewStyle: first,
      scrollViewTitleContainerStyle: first,
      secondScrollViewTitleContainerStyle: second,
      scrollViewHideImage: true,
    };
    expect(linkTileLook(record, {}, '36')).toMatchObject({ tile: first, texts: first, hideImage: true });
    // The record has no second tile style, so undefined is expected here: there is no fallback to
    // the first set.
    expect(linkTileLook(record, {}, '35')).toMatchObject({ tile: undefined, texts: second, hideImage: false });
  });

  it.each([
    ['/root/scroll_02.jpg', { color: '#ffd700' }],
    ['/root/scroll_2.jpg', {}],
    [['scroll_02.jpg'], {}],
    [undefined, {}],
  ])('colours the caption over %s by the end of its name', (image, caption) => {
    // The key is the two characters before a three-letter extension: "scroll_02.jpg" gives "02",
    // but "scroll_2.jpg" gives "_2" and finds no colour. A list of pictures is ignored.
    expect(linkTileLook({ specificCaptionColor: { '02': '#ffd700' } }, { image }, '').caption).toEqual(caption);
  });
});
