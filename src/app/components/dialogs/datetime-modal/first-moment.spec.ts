import { dateText } from '../../../services/utils/format/days';
import { type Bounds, firstMoment } from './first-moment';

describe('firstMoment', () => {
  it.each<[string, Bounds, string]>([
    ['now, without bounds', {}, '05-06 10:20'],
    ['the lower bound, if it lies ahead', { min: '2030-05-06T10:35' }, '05-06 10:35'],
    ['now, on the day of the bound', { min: '2030-05-06' }, '05-06 10:20'],
    ['the first hour that may be chosen', { hourValues: [12, 13] }, '05-06 12:00'],
    ['that hour on the next day', { hourValues: [8, 9] }, '05-07 08:00'],
    ['now, on the last day', { max: '2030-05-06' }, '05-06 10:20'],
    ['the upper bound, once it has passed', { max: '2030-05-06T09:00' }, '05-06 09:00'],
  ])('is %s', (_what, bounds, text) => expect(dateText(firstMoment(new Date('2030-05-06T10:20'), bounds), 'MM-dd HH:mm')).toBe(text));
});
