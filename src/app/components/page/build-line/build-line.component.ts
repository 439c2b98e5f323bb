import { Component, signal } from '@angular/core';
import { appVersion } from '../../../services/utils/device/app-version';

/** Which version of the app the guest has, for whoever helps the guest. */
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
