import { FormControl, FormGroup, Validators } from '@angular/forms';
import { CustomValidator, InvalidRepeatPassword } from './custom-validator';

const form = () =>
  new FormGroup(
    { password: new FormControl<string | null>(null, CustomValidator.invalidPassword), again: new FormControl('', Validators.required) },
    InvalidRepeatPassword('password', 'again'),
  );

it.each([
  ['harbor1!', true],
  [`1!${'a'.repeat(47)}`, true],
  [`1!${'a'.repeat(48)}`, false],
  ['harbo1!', false],
  ['harbour12', false],
  ['harbour!!', false],
  ['1234567!', false],
  ['harbor 1!', false],
  ['hárbour1!', false],
  ['harbour-1!', false],
  ['', false],
  [null, true],
])('the password %j passes: %s', (password, passes) => {
  const { controls } = form();
  controls.password.setValue(password);
  expect(controls.password.valid).toBe(passes);
});

it('a repeated password follows changes of the first, and tells first that it is missing', () => {
  const group = form();
  const { controls } = group;
  const errors = () => Object.keys(controls.again.errors ?? {});
  controls.password.setValue('harbour1!');
  expect(errors()).toEqual(['required']);
  controls.again.setValue('harbour1!');
  expect(errors()).toEqual([]);
  controls.password.setValue('harbour2!');
  expect(errors()).toEqual(['invalidRepeatPassword']);
  expect(group.status).toBe('INVALID');
  controls.password.setValue('harbour1!');
  expect(errors()).toEqual([]);
});
