import { Component, signal } from '@angular/core';
import { appVersion } from '../../../services/utils/device/app-version';

/** Shows the app's version, for support staff. */
@Component({
  selector: 'app-build-line',
  template: `Build: {{ version() }}`,
  styles: `
    :host {
      display: block;
      color: var(--app-muted);
      font-size: var(--app-tiny);
    }
  `,
})
export class BuildLineComponent {
  protected readonly version = signal('');

  constructor() {
    void appVersion().then((version) => this.version.set(version));
  }
}
