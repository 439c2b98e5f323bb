import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { provideRouter } from '@angular/router';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import en from '../../../i18n/en.json';
import { DatePickerComponent, type DayRange, rangeRequired } from './date-picker/date-picker.component';
import { NumberPickerComponent } from './number-picker/number-picker.component';
import { TimePickerComponent } from './time-picker/time-picker.component';

@Component({
  imports: [DatePickerComponent, NumberPickerComponent, ReactiveFormsModule, TimePickerComponent],
  template: `
    <form [formGroup]="form">
      <app-date-picker formControlName="day" min="2030-05-01" />
      <app-date-picker formControlName="stay" min="2030-06-01" [dateRange]="true" />
      <app-time-picker formControlName="time" [data]="['19:00', '19:30']" />
      <app-number-picker formControlName="guests" [max]="2" />
    </form>
  `,
})
class FormPage {
  readonly form = new FormGroup({
    day: new FormControl<string | null>(null),
    stay: new FormControl<DayRange | null>(null, rangeRequired),
    time: new FormControl<string | null>(null),
    guests: new FormControl<number | null>(null),
  });
}

it('the pickers fill a form, show what it holds and follow its reset', async () => {
  TestBed.configureTestingModule({ providers: [provideRouter([]), provideTranslateService({ lang: 'en' })] });
  TestBed.inject(TranslateService).setTranslation('en', en);
  const fixture = TestBed.createComponent(FormPage);
  const { form } = fixture.componentInstance;
  const page = fixture.nativeElement as HTMLElement;
  const tap = async (...selectors: string[]) => {
    for (const selector of selectors) {
      await fixture.whenStable();
      page.querySelector<HTMLElement>(selector)!.click();
    }
  };
  const shown = async () => {
    await fixture.whenStable();
    return [...page.querySelectorAll('[aria-pressed=true], output')].map((element) => element.textContent.trim());
  };
  const more = '[aria-label="More guests"]';

  await tap('[aria-label*=" 3 May"]', '[aria-label*=" 10 June"]', 'app-time-picker :last-child', more, more, more);
  expect(form.invalid).toBe(true);
  await tap('[aria-label*=" 12 June"]');
  expect([form.valid, form.value]).toEqual([
    true,
    { day: '2030-05-03', stay: { from: '2030-06-10', to: '2030-06-12' }, time: '19:30', guests: 2 },
  ]);
  expect(await shown()).toEqual(['3', '10', '12', '19:30', '2']);

  form.reset();
  expect(await shown()).toEqual(['0']);
  form.patchValue({ day: '2030-08-20', time: '19:00', guests: 1 });
  expect(await shown()).toEqual(['20', '19:00', '1']);
});
