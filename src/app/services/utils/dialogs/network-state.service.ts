import { inject, Service } from '@angular/core';
import { ShowToastService } from './show-toast.service';

/** A network that is back must last this long before the guest hears of it. */
const SETTLED = 3000;

/** Tells the guest when the network goes and when it is back. */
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
      if (connected) setTimeout(() => void back(), SETTLED);
      else this.toasts.showNetworkStateErrorToast();
    });
  }
}
