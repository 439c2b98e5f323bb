import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CalendarComponent } from './calendar.component';

describe('CalendarComponent', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2027, 1, 10, 12), toFake: ['Date'] }));
  afterEach(() => vi.useRealTimers());

  const open = (events: object[], currentDate = new Date()) => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(CalendarComponent);
    const page = fixture.nativeElement as HTMLElement;
    const chosen: unknown[] = [];
    fixture.componentInstance.dateSelected.subscribe(({ date, events }) => chosen.push([date.getDate(), events]));
    const give = (data: object) => {
      fixture.componentRef.setInput('data', data);
      fixture.detectChanges();
    };
    give({ events, currentDate });
    const weeks = () =>
      [...page.querySelectorAll('tbody tr')].map((week) => [...week.querySelectorAll('.numeral')].map((day) => day.textContent));
    const press = (place: string, position = 0) => {
      page.querySelectorAll<HTMLElement>(place)[position]?.click();
      fixture.detectChanges();
    };
    return { chosen, give, page, press, weeks };
  };

  const at = (month: number, day: number, event: object, year = 2027) => ({ startTime: new Date(year, month, day, 20), event });
  const [jazz, yoga] = [{ id: 1 }, { id: 2 }];

  it('has as many weeks as the month needs, each of them full', () => {
    const { weeks, press } = open([at(1, 12, jazz)]);
    expect(weeks()).toHaveLength(4);
    press('.bar button', 1);
    press('.bar button', 1);
    press('.bar button', 1);
    expect(weeks()).toHaveLength(6);
    expect([weeks()[0], weeks().at(-1)?.slice(0, 2)]).toEqual([
      ['26', '27', '28', '29', '30', '01', '02'],
      ['31', '01'],
    ]);
  });

  it('hands over the events of a tapped day, never of one that is over, and keeps its month while there are no others', () => {
    const { chosen, give, page, press, weeks } = open([at(1, 12, jazz), at(1, 12, yoga), at(1, 13, jazz, 2028), at(1, 9, jazz)]);
    expect(page.querySelectorAll('.dot')).toHaveLength(2);
    for (const day of [8, 11, 12]) press('td button', day);
    expect(chosen).toEqual([
      [12, [jazz, yoga]],
      [13, []],
    ]);
    press('.bar button', 0);
    expect(weeks()[0]?.[0]).toBe('01');
    press('.bar button', 1);
    give({ events: [], currentDate: new Date() });
    expect(weeks()).toHaveLength(5);
    give({ events: [at(1, 12, jazz)], currentDate: new Date() });
    expect(weeks()).toHaveLength(4);
  });
});
