import { TestBed } from '@angular/core/testing';
import { LocalStorageService } from './local-storage.service';
import { outliveReload } from './outlive-reload';
import { SessionState } from './session-state.service';

describe('SessionState', () => {
  let session: SessionState;
  let asyncKeys: Set<string>;

  beforeEach(() => {
    [localStorage, sessionStorage].forEach((storage) => storage.clear());
    asyncKeys = new Set();
    const remove = (key: string) => Promise.resolve(asyncKeys.delete(key));
    TestBed.configureTestingModule({ providers: [{ provide: LocalStorageService, useValue: { remove } }] });
    session = TestBed.inject(SessionState);
  });

  it.each([
    ['loginEnded', ['voucher', 'bookingObject', 'room-no']],
    ['guestLeft', ['sclakCodes']],
    ['propertyLeft', ['hotelCode', 'restaurantsFilters']],
  ] as const)('%s clears its owner’s keys from every store, and no others', (event, cleared) => {
    ['voucher', 'sclakCodes', 'hotelCode', 'language'].forEach((key) => localStorage.setItem(key, '1'));
    ['bookingObject', 'restaurantsFilters'].forEach((key) => sessionStorage.setItem(key, '1'));
    asyncKeys = new Set(['room-no', 'cloud-messages']);
    const held = () => [...Object.keys(localStorage), ...Object.keys(sessionStorage), ...asyncKeys];
    const before = held();
    session[event]();
    expect(before.filter((key) => !held().includes(key))).toEqual(cleared);
  });

  const lose = () => {
    session.loginEnded();
    session.loginLost(0);
  };
  const enter = (hotel: string) => {
    session.propertyLeft();
    localStorage.setItem('hotelId', hotel);
  };

  it.each<[string, boolean, () => void]>([
    ['a lost session', true, lose],
    ['the same guest’s return to the property', true, () => [lose(), enter('1'), session.goOn()]],
    ['a return to another property', false, () => [lose(), enter('2'), session.goOn()]],
    ['another guest’s login', false, () => [lose(), session.guestLeft()]],
    ['a change of property', false, () => enter('2')],
    ['a change of property after the return', false, () => [lose(), session.goOn(), enter('2')]],
  ])('after %s, it is %s that a guest’s work is still there', (_event, isKept, happen) => {
    localStorage.setItem('hotelId', '1');
    const end = vi.fn();
    session.ofWork(end);
    happen();
    expect(end).toHaveBeenCalledTimes(isKept ? 0 : 1);
  });

  it('lets state outlive a reload, but not its owner', () => {
    const start = () => {
      const state: { room?: string } = {};
      TestBed.runInInjectionContext(() =>
        outliveReload(
          'bookingObject',
          () => state,
          ({ room }) => (state.room = room),
        ),
      );
      return state;
    };
    const reload = () => {
      dispatchEvent(new Event('pagehide'));
      return start();
    };
    start().room = '214';
    const state = reload();
    session.propertyLeft();
    expect(state.room).toBe('214');
    session.loginEnded();
    expect([state.room, reload().room]).toEqual([undefined, undefined]);
  });
});
