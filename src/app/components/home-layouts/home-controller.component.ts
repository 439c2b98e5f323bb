import { Component, input } from '@angular/core';
import { environment } from '../../../environments/environment';
import type { ButtonsSize } from '../../configurations/model';
import type { HomeButton } from '../../models/home-button';
import { HomeGenericComponent } from './home-generic.component';

/** The tiles of the home screen in the property's layout. */
@Component({
  selector: 'app-home-controller',
  imports: [HomeGenericComponent],
  template: `
    @switch (homeView) {
      @case ('genericView') {
        <app-home-generic [buttons]="buttons()" [size]="size()" />
      }
    }
  `,
})
export class HomeControllerComponent {
  readonly buttons = input.required<readonly HomeButton[]>();
  readonly size = input<ButtonsSize>();

  protected readonly homeView = environment.hotelEnvironment.config.homepage.homeview || 'genericView';
}
