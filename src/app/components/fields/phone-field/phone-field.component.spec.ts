import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { provideTranslateService } from '@ngx-translate/core';
import { PhoneFieldComponent } from './phone-field.component';

@Component({
  imports: [PhoneFieldComponent, ReactiveFormsModule],
  template: `<form [formGroup]="form"><app-phone-field formControlName="phone" label="Phone" /></form>`,
})
class FormPage {
  readonly form = new FormGroup({ phone: new FormControl('', { nonNullable: true }) });
}

it.each([
  ['+44 7700 900142', '+447700900142'],
  ['0770', ''],
])(
  'the phone field reads "%s" as "%s", and a reset empties it',
  async (typed, value) => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(FormPage);
    const { form } = fixture.componentInstance;
    const page = fixture.nativeElement as HTMLElement;
    await vi.waitFor(() => expect(page.querySelector('.iti')).not.toBeNull(), 15_000);
    const input = page.querySelector<HTMLInputElement>('input[type=tel]')!;

    input.value = typed;
    input.dispatchEvent(new Event('input'));
    await fixture.whenStable();
    expect(form.value.phone).toBe(value);

    form.reset();
    await fixture.whenStable();
    expect(input.value).toBe('');
  },
  20_000,
);

it('the phone field takes a number also without its list of countries', () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const fixture = TestBed.createComponent(FormPage);
  fixture.detectChanges();
  const input = (fixture.nativeElement as HTMLElement).querySelector<HTMLInputElement>('input[type=tel]')!;
  input.value = '+44 7700 900142';
  input.dispatchEvent(new Event('input'));
  expect(fixture.componentInstance.form.value.phone).toBe('+447700900142');
});
