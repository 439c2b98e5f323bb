import { booleanAttribute, Component, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { UserService } from '../../../services/api/user.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { signInRoute } from '../../../services/utils/routing/sign-in-pages';
import { LogoComponent } from '../logo/logo.component';

/** The empty or error state of a list. A button for the next step can be projected into it. */
@Component({
  selector: 'app-empty-page-placeholder',
  imports: [IonButton, LogoComponent, TranslatePipe],
  template: `
    <app-logo />
    @if (ofGuest() && isSessionLost()) {
      <p class="top">{{ 'general.sessionEnded' | translate }}</p>
      <ion-button (click)="logIn()">{{ 'signIn.LOG IN' | translate }}</ion-button>
    } @else {
      @if (topMsg()) {
        <p class="top">{{ topMsg() }}</p>
      }
      @if (bottomMsg()) {
        <p>{{ bottomMsg() }}</p>
      }
      <ng-content />
    }
  `,
  styleUrl: './empty-page-placeholder.component.css',
})
export class EmptyPagePlaceholderComponent {
  readonly topMsg = input('');
  readonly bottomMsg = input('');
  /** Whether it stands for something of the guest's own, which a lost session takes away: then it says so, and leads to the log-in. */
  readonly ofGuest = input(false, { transform: booleanAttribute });

  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  protected readonly isSessionLost = inject(UserService).isSessionLost;

  protected logIn(): void {
    void this.screens.open(signInRoute, {}, { queryParams: { path: this.router.url } });
  }
}
