import { EmailValidator } from './email-validator';

it.each([
  ['ada.marlow@calverin.co', true],
  ['ada+spa@calverin-resort.example', true],
  ['"ada marlow"@calverin.example', true],
  ['ada@[192.168.1.20]', true],
  ['ada@calverin.e', false],
  ['ada@calverin', false],
  ['ada@calverin.ex4', false],
  ['.ada@calverin.example', false],
  ['ada..marlow@calverin.example', false],
  ['ada@calverin.example.', false],
  ['ada marlow@calverin.example', false],
  ['ada@calverín.example', false],
  [' ada@calverin.example', false],
  [null, false],
])('the e-mail address %j is valid: %s', (address, valid) => {
  expect(EmailValidator.isValid(address)).toBe(valid);
});
