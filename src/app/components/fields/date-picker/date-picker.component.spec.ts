import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { DatePickerComponent } from './date-picker.component';

describe('DatePickerComponent', () => {
  const chosen: (string | null)[] = [];

  const open = (inputs: Record<string, unknown>) => {
    chosen.length = 0;
    const fixture = TestBed.createComponent(DatePickerComponent);
    for (const [name, value] of Object.entries(inputs)) fixture.componentRef.setInput(name, value);
    for (const output of ['outputSelectedDay', 'outputSelectedDayFrom', 'outputSelectedDayTo'] as const) {
      fixture.componentInstance[output].subscribe((day: string | null) => chosen.push(day));
    }
    fixture.detectChanges();
    const page = fixture.nativeElement as HTMLElement;
    return {
      tap: (label: string) => {
        page.querySelector<HTMLElement>(`button[aria-label*="${label}"]`)?.click();
        fixture.detectChanges();
      },
      weeks: () => [...page.querySelectorAll('tbody tr')].map((week) => [...week.children].map((day) => day.textContent.trim())),
      month: () => page.querySelector('.month')?.textContent,
    };
  };

  beforeEach(() => TestBed.configureTestingModule({ providers: [provideRouter([]), provideTranslateService()] }));
  afterEach(() => vi.unstubAllEnvs());

  it.each([
    ['America/Los_Angeles', 7],
    ['Pacific/Auckland', -12],
  ])('shows and hands back the days of the phone in %s', (zone, hoursToUtc) => {
    vi.stubEnv('TZ', zone);
    expect(new Date(2030, 8, 1).getTimezoneOffset()).toBe(hoursToUtc * 60);
    const picker = open({ value: '2030-09-01' });
    expect(picker.month()).toBe('September');
    expect(picker.weeks()[0]).toEqual(['', '', '', '', '', '', '1']);
    expect(picker.weeks()[1]).toEqual(['2', '3', '4', '5', '6', '7', '8']);
    picker.tap('30 September');
    expect(chosen).toEqual(['2030-09-30']);
  });

  it('goes from the 31st to the months beside it', () => {
    const picker = open({ value: '2030-01-31' });
    picker.tap('nextMonth');
    expect(picker.month()).toBe('February');
    picker.tap('previousMonth');
    picker.tap('previousMonth');
    expect(picker.month()).toBe('December');
  });

  it('picks a range within its bounds, and begins anew with an earlier day', () => {
    const picker = open({ dateRange: true, min: '2030-05-05', max: '2030-05-20' });
    for (const day of ['4 May', '10 May', '8 May', '12 May', '21 May', '15 May']) picker.tap(` ${day}`);
    expect(chosen).toEqual(['2030-05-10', null, '2030-05-08', null, '2030-05-12', '2030-05-15', null]);
  });

  it('takes no range shorter than `minNights`, stays on the month of its last day, and offers no month out of bounds', () => {
    const picker = open({ dateRange: true, minNights: 1, min: '2030-05-05', max: '2030-06-20' });
    for (const label of ['previousMonth', ' 30 May', ' 30 May', 'nextMonth', 'nextMonth', ' 2 June']) picker.tap(label);
    expect(chosen).toEqual(['2030-05-30', null, '2030-05-30', null, '2030-06-02']);
    expect(picker.month()).toBe('June');
  });
});
