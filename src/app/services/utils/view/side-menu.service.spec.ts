import { TestBed } from '@angular/core/testing';
import { SideMenuService } from './side-menu.service';

describe('SideMenuService', () => {
  const menu = document.createElement('ion-menu');
  /** Like Ionic's, it does nothing while the menu moves. */
  const close = vi.fn(() => Promise.resolve(false));

  beforeEach(() => {
    vi.useFakeTimers();
    Object.assign(menu, { close });
    document.body.append(menu);
  });

  afterEach(() => {
    menu.remove();
    vi.useRealTimers();
  });

  it('closes the menu that is open, and not the next one, which the guest opens as soon as that has gone', async () => {
    menu.classList.add('show-menu');
    void TestBed.inject(SideMenuService).close();
    await vi.advanceTimersByTimeAsync(150);
    expect(close).toHaveBeenCalledTimes(2);
    menu.dispatchEvent(new Event('ionDidClose'));
    await vi.advanceTimersByTimeAsync(1000);
    expect(close).toHaveBeenCalledTimes(2);
  });
});
