import { dateLocale } from './date-locale';
import { dateText } from './days';

it.each([
  ['en', 'Thu 20 June'],
  ['gr', 'Πέμ 20 Ιουνίου'],
  ['bg', 'чет 20 юни'],
  ['ru', 'чтв 20 июня'],
  ['de', 'Do. 20 Juni'],
  ['kk', 'бс 20 маусым'],
  ['fr', 'jeu. 20 juin'],
] as const)('writes a day in "%s" as "%s"', (language, text) => {
  expect(dateText('2030-06-20', 'EEE d MMMM', dateLocale(language))).toBe(text);
});
