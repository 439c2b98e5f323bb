/*
 * Checks where the history list draws its line between started and upcoming events, and that a
 * click on the first event opens its details with the event as JSON.
 */
import { TestBed } from '@angular/core/testing';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { HistoryListComponent } from './history-list.component';

describe('HistoryListComponent', () => {
  it.each([
    ['before the first event to come', [-5, -1, 2, 8], 'historyList2'],
    ['nowhere, when all are over', [-5, -1], undefined],
    ['nowhere, when all are to come', [2, 8], undefined],
  ])('draws its line %s', (_what, hours, id) => {
    const openNew = vi.fn();
    TestBed.configureTestingModule({ providers: [{ provide: ScreenService, useValue: { openNew } }] });
    const fixture = TestBed.createComponent(HistoryListComponent);
    // The hours are relative to now: 2 becomes a start 7200 seconds ahead. With -5, -1, 2 and 8
    // the first event to come has index 2, hence the id `historyList2`.
    const data = hours.map((hour) => ({ title: `Dinner ${hour}`, startDateTimestamp: Date.now() / 1000 + hour * 3600 }));
    fixture.componentRef.setInput('data', data);
    fixture.detectChanges();
    const page = fixture.nativeElement as HTMLElement;
    expect(page.querySelector('.next')?.id).toBe(id);

    page.querySelector('button')?.click();
    expect(openNew).toHaveBeenCalledWith('/tabs/home/reservation-detail', {}, { state: { data: JSON.stringify(data[0]) } });
  });
});
