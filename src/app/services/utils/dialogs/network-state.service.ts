import { inject, Service } from '@angular/core';
import { ShowToastService } from './show-toast.service';

/** How long to wait after a reconnect before telling the guest, in milliseconds. */
const RECONNECT_DELAY = 3000;

/** Shows a toast when the device goes offline and when it is back online. */
@Service()
export class NetworkStateService {
  private readonly toasts = inject(ShowToastService);

  async WatchConnection(): Promise<void> {
    const { Network } = await import('@capacitor/network');
    const back = async () => {
      // Without an offline toast the phone has only changed from one network to another.
      if (!this.toasts.toast || !(await Network.getStatus()).connected) return;
      void this.toasts.dismissNetworkStateError();
      this.toasts.showNetworkStateSuccessToast();
    };
    await Network.addListener('networkStatusChange', ({ connected }) => {
      if (connected) setTimeout(() => void back(), RECONNECT_DELAY);
      else this.toasts.showNetworkStateErrorToast();
    });
  }
}
