import { Component, input } from '@angular/core';
import { LogoComponent } from '../logo/logo.component';

/** The empty or error state of a list. A button for the next step can be projected into it. */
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
