/*
 * Quick buttons go through NodeNavigator with a rule set of their own, in which a page linked to a
 * facility is handed to BannerService instead of opening directly. The group check-in shows an
 * alert with two buttons, and the confirming one leads through redirectFci to the link opener.
 */
import { inject, Service } from '@angular/core';
import { settings } from '../../../../environments/settings';
import type { NumberOrText } from '../../../models/number-or-text';
import { AlertService } from '../dialogs/alert.service';
import { injectTexts } from '../language/texts';
import { LinkOpenerService } from '../outside/link-opener.service';
import { BannerService } from './banner.service';
import { FLOW_BUTTONS, type NavigationRules } from './navigation-rules';
import { NodeNavigator, type NodeReference } from './node-navigator.service';

/** Opens the home screen's quick buttons, and offers the web check-in of a group. */
@Service()
export class ZelmarInternalNavigationService {
  private readonly alerts = inject(AlertService);
  private readonly banners = inject(BannerService);
  private readonly links = inject(LinkOpenerService);
  private readonly navigator = inject(NodeNavigator);
  private readonly text = injectTexts();

  /**
   * bannerFirst follows the spread so that it wins over a value in FLOW_BUTTONS. NodeNavigator
   * calls it with the node's id and link, and the id travels on as title.
   */
  private readonly rules: NavigationRules = {
    ...FLOW_BUTTONS,
    bannerFirst: (id, link) => this.banners.getNodeLinkFacilities({ title: id }, link),
  };

  navigateToInternalNode(data: NodeReference & { readonly title?: NumberOrText }): void {
    // The title serves as the id only where id is null or undefined, so an id of 0 is kept.
    this.navigator.open({ ...data, id: data.id ?? data.title }, this.rules);
  }

  async presentAlertForCheckin(): Promise<void> {
    await this.alerts.presentAlertConfirm(this.text('FastCheckIn.FciAlertHeader'), this.text('FastCheckIn.FciAlertMessage'), [
      { text: this.text('FastCheckIn.FciAlertOk'), role: 'cancel' },
      { text: this.text('FastCheckIn.FciAlertCheckIn'), handler: () => void this.redirectFci(settings.webCheckIn.url) },
    ]);
  }

  /** Opens a URL with the guest's reservation code filled in. */
  redirectFci(link: string): Promise<void> {
    return this.links.openWithCode(link);
  }
}
