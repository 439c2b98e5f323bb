import { inject, Service } from '@angular/core';
import { settings } from '../../../environments/settings';
import type { NumberOrText } from '../../models/number-or-text';
import { AlertService } from './alert.service';
import { LinkOpenerService } from './link-opener.service';
import { FLOW_BUTTONS } from './navigation-rules';
import { NodeNavigator, type NodeReference } from './node-navigator.service';
import { injectTexts } from './texts';

/** Opens the home screen's quick buttons, and offers the web check-in of a group. */
@Service()
export class ZelmarInternalNavigationService {
  private readonly alerts = inject(AlertService);
  private readonly links = inject(LinkOpenerService);
  private readonly navigator = inject(NodeNavigator);
  private readonly text = injectTexts();

  navigateToInternalNode(data: NodeReference & { readonly title?: NumberOrText }): void {
    this.navigator.open({ ...data, id: data.id ?? data.title }, FLOW_BUTTONS);
  }

  async presentAlertForCheckin(): Promise<void> {
    await this.alerts.presentAlertConfirm(this.text('FastCheckIn.FciAlertHeader'), this.text('FastCheckIn.FciAlertMessage'), [
      { text: this.text('FastCheckIn.FciAlertOk'), role: 'cancel' },
      { text: this.text('FastCheckIn.FciAlertCheckIn'), handler: () => void this.redirectFci(settings.webCheckIn.url) },
    ]);
  }

  /** Opens an address with the code of the guest's reservation in it. */
  redirectFci(link: string): Promise<void> {
    return this.links.openWithCode(link);
  }
}
