import { kilometres } from './distances';

describe('distances', () => {
  it.each([
    [[37.9755, 23.7348], [40.6264, 22.9484], 302.4],
    [[10, 10], [10, 10], 0],
    [[0, 179.95], [0, -179.95], 11.1],
  ] as const)('from %j to %j', (from, to, expected) => expect(kilometres(from, to)).toBe(expected));
});
