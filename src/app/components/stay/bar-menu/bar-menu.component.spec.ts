import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { CalendarBarMenuComponent } from '../calendar-bar-menu/calendar-bar-menu.component';
import { BarMenuComponent } from './bar-menu.component';

@Component({
  imports: [BarMenuComponent, CalendarBarMenuComponent],
  template: `
    <app-bar-menu [menu]="menu" />
    <app-calendar-bar-menu startDate="2030-03-30" endDate="2030-04-01" key="day" />
  `,
})
class ListPage {
  readonly menu = {
    key: 'type',
    data: [
      { label: 'Dining', code: 'RESTAURANT', firstSelected: true },
      { label: 'Spa', code: 'SPA', firstSelected: true },
      { label: 'Events', code: 'EVENTS' },
    ],
  };
}

describe('The bars above a list', () => {
  it('keep their choices in the address', async () => {
    TestBed.configureTestingModule({ providers: [provideRouter([{ path: 'list', component: ListPage }])] });
    const harness = await RouterTestingHarness.create('/list;id=7');
    const page = harness.routeNativeElement!;
    const chosen = () => [...page.querySelectorAll('[aria-pressed=true]')].map((button) => button.textContent.replace(/\s/g, ''));
    const tap = async (text: string) => {
      [...page.querySelectorAll('button')].find((button) => button.textContent.includes(text))?.click();
      await harness.fixture.whenStable();
    };

    expect(chosen()).toEqual(['Spa']);
    await tap('31.03');
    await tap('Events');
    expect(TestBed.inject(Router).url).toBe('/list;id=7?type=EVENTS');
    await tap('01.04');
    expect(TestBed.inject(Router).url).toBe('/list;id=7?type=EVENTS&date=2030-04-01');
    expect(chosen()).toEqual(['Events', 'Mon01.04']);
    await harness.navigateByUrl('/list;id=7?type=OTHER');
    expect(chosen()).toEqual([]);
    vi.unstubAllGlobals();
  });
});
