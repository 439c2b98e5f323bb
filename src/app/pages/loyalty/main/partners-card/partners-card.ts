import { Component } from '@angular/core';
import { scheme } from '../../scheme';

/** What the scheme's partners offer its members. */
@Component({
  selector: 'app-partners-card',
  template: `
    <strong>{{ scheme.partnersTitle }}</strong>
    <p>{{ scheme.partnersText }}</p>
  `,
  styles: `
    p {
      margin: var(--app-gap) 0 0;
      line-height: 1.5;
      white-space: pre-wrap;
    }
  `,
})
export class PartnersCard {
  protected readonly scheme = scheme;
}
