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
