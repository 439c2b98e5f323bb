import { TestBed } from '@angular/core/testing';
import { ImagePresentationComponent } from './image-presentation.component';

const [yoga, spa] = [{ name: 'Yoga' }, { title: 'Tonight', name: 'Spa' }];

describe('ImagePresentationComponent', () => {
  it.each([
    ['a heading alone', [], false, [], []],
    ['one large card', [spa], false, [], ['Spa']],
    ['several cards in a row', [yoga, spa], false, ['Yoga', 'TonightSpa'], []],
    ['no row where slides take its place', [yoga, spa], true, [], []],
    ['the large card beside slides', [yoga], true, [], ['Yoga']],
  ])('shows %s', (_what, groupData, showSwiperSlides, row, single) => {
    const fixture = TestBed.createComponent(ImagePresentationComponent);
    const group = { groupName: 'Today', groupData };
    fixture.componentRef.setInput('data', group);
    fixture.componentRef.setInput('showSwiperSlides', showSwiperSlides);
    const chosen = vi.fn();
    fixture.componentInstance.selectedValue.subscribe(chosen);
    fixture.detectChanges();

    const cards = (place: string) => [...(fixture.nativeElement as HTMLElement).querySelectorAll<HTMLElement>(place)];
    const texts = (place: string) => cards(place).map((card) => card.textContent.replace(/\s/g, ''));
    expect(texts('h2')).toEqual(['Today']);
    expect(texts('li')).toEqual(row);
    expect(texts('.single')).toEqual(single);

    cards('.card').at(-1)?.click();
    expect(chosen.mock.calls).toEqual(row.length || single.length ? [[{ item: groupData.at(-1), group }]] : []);
  });
});
