import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';

/** Replaces a form until the guest has confirmed their e-mail address. */
@Component({
  selector: 'app-help-page',
  imports: [IonButton],
  template: `
    @if (messageTitle(); as title) {
      <h1>{{ title }}</h1>
    }
    @if (message(); as text) {
      <p>{{ text }}</p>
    }
    @if (actionText(); as text) {
      <ion-button fill="clear" color="tertiary" (click)="onAction()">{{ text }}</ion-button>
    }
    @if (emailQuestion(); as text) {
      <p class="question">{{ text }}</p>
    }
    @if (helpText(); as text) {
      <p class="help">{{ text }}</p>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--app-gap);
      text-align: center;
    }

    p {
      margin: 0;
      font-size: 1.125rem;
      line-height: 1.5;
    }

    .question {
      margin-top: 24px;
    }

    .help {
      color: var(--app-muted);
    }
  `,
})
export class HelpPageComponent {
  readonly messageTitle = input<string>();
  readonly message = input<string>();
  readonly actionText = input<string>();
  readonly emailQuestion = input<string>();
  readonly helpText = input<string>();
  readonly actionButton = output();

  protected onAction(): void {
    this.actionButton.emit();
  }
}
