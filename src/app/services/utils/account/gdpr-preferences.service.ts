import { inject, Service } from '@angular/core';
import { GdprService } from '../../api/gdpr.service';
import { UserService } from '../../api/user.service';
import { BrowserService } from '../device/browser.service';
import { holdTab } from '../device/open-window';
import { SenderService } from '../forms/sender.service';

/** Opens the guest's data-privacy preferences page. */
@Service()
export class GdprPreferencesService {
  private readonly browser = inject(BrowserService);
  private readonly gdpr = inject(GdprService);
  private readonly sender = inject(SenderService);
  private readonly users = inject(UserService);

  /** `ending` is appended to the page's URL. */
  open(ending = ''): void {
    const customerId = this.users.getUserInfo()?.customerId;
    if (!customerId) return;
    this.sender
      .submit(holdTab(this.gdpr.get(customerId)), { refusal: { when: (reply) => !reply?.link } })
      .subscribe((reply) => void this.browser.open(`${reply?.link ?? ''}${ending}`));
  }
}
