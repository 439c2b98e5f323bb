import { inject, Service } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { settings } from '../../../environments/settings';
import type { NumberOrText } from '../../models/number-or-text';
import { AlertService } from './alert.service';
import { LinkOpenerService } from './link-opener.service';
import { FLOW_BUTTONS } from './navigation-rules';
import { NodeNavigator, type NodeReference } from './node-navigator.service';

/** Opens the home screen's quick buttons, and offers the web check-in of a group. */
@Service()
export class ZelmarInternalNavigationService {
  private readonly alerts = inject(AlertService);
  private readonly links = inject(LinkOpenerService);
  private readonly navigator = inject(NodeNavigator);
  private readonly translate = inject(TranslateService);

  navigateToInternalNode(data: NodeReference & { readonly title?: NumberOrText }): void {
    this.navigator.open({ ...data, id: data.id ?? data.title }, FLOW_BUTTONS);
  }

  async presentAlertForCheckin(): Promise<void> {
    const text = (key: string) => this.translate.instant(`FastCheckIn.${key}`) as string;
    await this.alerts.presentAlertConfirm(text('FciAlertHeader'), text('FciAlertMessage'), [
      { text: text('FciAlertOk'), role: 'cancel' },
      { text: text('FciAlertCheckIn'), handler: () => void this.redirectFci(settings.webCheckIn.url) },
    ]);
  }

  /** Opens an address with the code of the guest's reservation in it. */
  redirectFci(link: string): Promise<void> {
    return this.links.openWithCode(link);
  }
}
