import { inject, Service } from '@angular/core';
import type { NumberOrText } from '../../models/number-or-text';
import { FLOW_BUTTONS } from './navigation-rules';
import { NodeNavigator, type NodeReference } from './node-navigator.service';

/** Opens the home screen's quick buttons. */
@Service()
export class ZelmarInternalNavigationService {
  private readonly navigator = inject(NodeNavigator);

  navigateToInternalNode(data: NodeReference & { readonly title?: NumberOrText }): void {
    this.navigator.open({ ...data, id: data.id ?? data.title }, FLOW_BUTTONS);
  }
}
