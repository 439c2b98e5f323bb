import { Component, input } from '@angular/core';
import { LogoComponent } from '../logo/logo.component';

/** What a list shows while it is empty or has failed. A button for the guest's next step may stand between its tags. */
@Component({
  selector: 'app-empty-page-placeholder',
  imports: [LogoComponent],
  template: `
    <app-logo />
    @if (topMsg()) {
      <p class="top">{{ topMsg() }}</p>
    }
    @if (bottomMsg()) {
      <p>{{ bottomMsg() }}</p>
    }
    <ng-content />
  `,
  styleUrl: './empty-page-placeholder.component.css',
})
export class EmptyPagePlaceholderComponent {
  readonly topMsg = input('');
  readonly bottomMsg = input('');
}
