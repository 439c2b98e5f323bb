import { TestBed } from '@angular/core/testing';
import { NetworkStateService } from './network-state.service';
import { ShowToastService } from './show-toast.service';

it('says that the network is back once it has lasted, and only to a guest who knows that it was gone', async () => {
  const said: string[] = [];
  const toasts = {
    toast: false,
    showNetworkStateErrorToast: () => (toasts.toast = true),
    showNetworkStateSuccessToast: () => said.push('back'),
    dismissNetworkStateError: () => (toasts.toast = false),
  };
  TestBed.configureTestingModule({ providers: [{ provide: ShowToastService, useValue: toasts }] });
  await TestBed.inject(NetworkStateService).WatchConnection();
  vi.useFakeTimers();
  const onLine = vi.spyOn(navigator, 'onLine', 'get');
  const change = (connected: boolean, wait: number) => {
    onLine.mockReturnValue(connected);
    window.dispatchEvent(new Event(connected ? 'online' : 'offline'));
    return vi.advanceTimersByTimeAsync(wait);
  };

  await change(true, 3000);
  expect(said).toEqual([]);
  await change(false, 0);
  await change(true, 2000);
  await change(false, 3000);
  expect([toasts.toast, ...said]).toEqual([true]);
  await change(true, 1000);
  await change(true, 3000);
  expect([toasts.toast, ...said]).toEqual([false, 'back']);
  vi.useRealTimers();
});
