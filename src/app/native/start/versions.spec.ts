import { compareVersions, versionStep } from './versions';

describe('compareVersions', () => {
  it.each([
    ['4.4.10', '>', '4.4.9', true],
    ['4.5', '==', '4.5.0', true],
    ['4.5-beta', '===', '4.5', true],
    ['4.5.1', '!=', '4.5', true],
    ['4.10', '<=', '4.9', false],
    ['5', '>=', '4.99.99', true],
  ])('%s %s %s is %s', (first, comparator, second, holds) => {
    expect(compareVersions(first, comparator, second)).toBe(holds);
  });

  it('knows no other comparator', () => {
    expect(() => compareVersions('1', '<>', '2')).toThrow('Invalid comparator. <>');
  });
});

describe('versionStep', () => {
  it.each([
    ['0', {}, '4.4.2', true, 'report'],
    ['1', { latest: '4.9.9' }, '5.0.0', true, 'report'],
    ['1', { latest: '4.5.0' }, '4.5', true, undefined],
    ['1', { latest: '4.4.10' }, '4.4.2', true, 'optionalUpdate'],
    ['1', { latest: '4.4.10' }, '4.4.2', false, undefined],
    ['1', { latest: '4.5.0', recommended: '4.4.0' }, '4.4.1', true, undefined],
    ['1', { latest: '4.6.0', recommended: '4.5.0' }, '4.4.9', false, 'forceUpdate'],
    ['1', undefined, '4.4.9', true, undefined],
    ['2', undefined, '4.4.9', false, 'maintenance'],
    ['7', { latest: '9' }, '4.4.9', true, undefined],
  ])('status "%s" with %o, installed %s, newer in the store: %s', (status, version, installed, storeHasNewer, step) => {
    expect(versionStep({ status, version }, installed, storeHasNewer)).toBe(step);
  });
});
