import { category, detail, list, map, pageTree, service, to } from '../configurations/shared/page-tree';
import { readPageTree } from './read-page-tree';

const read = (nodes: object) => readPageTree({ globals: { hotelId: 1 }, screens_data: nodes })?.screens_data;

describe('readPageTree', () => {
  it('keeps all that a sound document holds', () => {
    const document = pageTree(
      { hotelId: 1, hotelName: 'Calverin', loyalty: '1' },
      { id: 1, tiles: [to(2, 'a.jpg'), 3], menu: [to(5, 'b.png', 2), to(4, 'c.png', 1)], photos: ['d.jpg'] },
      {
        2: list('Stay', [3]),
        3: detail('Wi-Fi', ['e.jpg'], '<p>Free</p>'),
        4: service('amenity', 'Towels', { serviceKey: '7' }),
        5: map('Plan', 'resort', [category('Bars', 'bars', [['Salt Bar', 35, 25, '', '', { facilityId: 104 }]])]),
      },
    );
    expect(readPageTree(document)).toMatchObject(document);
  });

  it.each([null, 'text', { globals: {} }, { globals: { hotelId: 1 }, screens_data: null }])('takes %j for no document', (value) => {
    expect(readPageTree(value)).toBeUndefined();
  });

  it.each([
    ['Root', { buttons: [], image: [], imagebg: [], slideBtns: [], mainBtns: [], homeFlowButtons: [], slideBackgroundImage: [] }],
    ['ScrollView', { Title: '', buttons: [], image: [], poiLinks: [] }],
    ['FinalView', { Title: [], images: [], text: [] }],
    ['Service', { title: '' }],
    ['SuperMap', { title: '', categories: [] }],
    ['ImgView', { images: [] }],
  ])('fills in what a %s lacks or has as null', (name, filled) => {
    const nulls = Object.fromEntries(Object.keys(filled).map((key) => [key, null]));
    expect(read({ 1: { class: name }, 2: { class: name, ...nulls }, 3: null })).toMatchObject({ 1: filled, 2: filled });
  });

  it('reaches the places of a map', () => {
    expect(read({ 1: { class: 'SuperMap', categories: [null, { pois: null }, { pois: [{ title: null, image: null }] }] } })).toMatchObject({
      1: { categories: [{ pois: [] }, { pois: [{ title: '', image: [], text: [] }] }] },
    });
  });

  it('completes a link from its target, and drops one that leads to no node together with its picture', () => {
    const root = {
      class: 'Root',
      buttons: [{ title: null }, { id: 4, title: null }, null, { title: '2' }, { title: '3', destination: 'FinalView' }, { title: '27' }],
      image: ['lost.jpg', null, 'lost.jpg', 'stay.jpg', 'gone.jpg', 'plan.jpg'],
      mainBtns: [{ rootOrdering: 2 }, { title: 'laundry', id: 9, rootOrdering: 3 }, { title: '2', rootOrdering: 1 }],
      slideBtnsImages: ['stay.png', 'lost.png', 'gone.png'],
    };
    const nodes = { 1: root, 2: { class: 'ScrollView' }, 3: null, 4: { class: 'Service', title: 'laundry' } };
    const supermap = { class: 'SuperMap', id: 27 };
    expect(readPageTree({ globals: { hotelId: 1, supermap }, screens_data: nodes })?.screens_data[1]).toMatchObject({
      buttons: [
        { title: 'laundry', destination: 'Service' },
        { title: '2', destination: 'ScrollView' },
        { title: '27', destination: 'SuperMap' },
      ],
      image: ['', 'stay.jpg', 'plan.jpg'],
      mainBtns: [{ title: '2' }],
      slideBtnsImages: ['stay.png'],
    });
  });
});
