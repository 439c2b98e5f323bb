import { inject, Service } from '@angular/core';
import { UserService } from '../../api/user.service';
import { BrowserService } from '../device/browser.service';

export type LegalDocument = 'terms' | 'privacy';

/** Opens the terms and conditions or the privacy policy. */
@Service()
export class LegalDocumentsService {
  private readonly browser = inject(BrowserService);
  private readonly users = inject(UserService);

  open(document: LegalDocument): void {
    void this.browser.open(document === 'terms' ? this.users.findTNC() : this.users.findPP());
  }
}
