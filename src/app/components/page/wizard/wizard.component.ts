import { afterRenderEffect, Component, computed, ElementRef, inject, input, model, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { TranslatePipe } from '@ngx-translate/core';
import { arrowBack, arrowForward, checkmark } from 'ionicons/icons';
import { OwnSteps } from '../../../services/utils/routing/own-steps.service';
import { keepOpen } from './keep-open';

/** One step of a wizard. All texts are translation keys. */
export interface WizardStep {
  readonly label: string;
  /** The text of the forward button; a step without it has none. */
  readonly forward?: string;
  /** What the guest has yet to do. While it is set, it shows above the forward button, which is disabled. */
  readonly missing?: string | false;
  /** Runs on the forward button in place of the move to the next step. */
  readonly submit?: () => void;
}

/**
 * The content and footer of a page that goes step by step. Project the current step into it; the page holds the entries.
 * Where all steps begin with the same content, mark the element that a new step scrolls to with `data-step-start`.
 */
@Component({
  selector: 'app-wizard',
  imports: [IonButton, IonContent, IonFooter, IonIcon, IonSpinner, TranslatePipe],
  templateUrl: './wizard.component.html',
  styleUrl: './wizard.component.css',
})
export class WizardComponent {
  readonly steps = input.required<readonly WizardStep[]>();
  /** The index of the current step. */
  readonly step = model(0);
  /** The translation key of the back button; without it the footer has none. */
  readonly back = input<string>();
  /** Disables both buttons while a submission is pending. */
  readonly busy = input(false);

  private readonly panel = viewChild.required<ElementRef<HTMLElement>>('panel');
  private readonly content = viewChild.required(IonContent);

  protected readonly icons = { arrowBack, arrowForward, checkmark };
  protected readonly current = computed(() => this.steps()[this.step()]);
  protected readonly isLast = computed(() => this.step() === this.steps().length - 1);
  protected readonly backText = computed(() => this.step() > 0 && this.back());

  constructor() {
    inject(OwnSteps).take(
      () => this.step() > 0 && !!this.current()?.forward,
      () => this.goBack(),
    );
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    keepOpen(() => element.parentElement ?? element);

    // A new step is read from its top, also with a keyboard or a screen reader.
    let shown: number | undefined;
    afterRenderEffect(() => {
      if (shown !== undefined && shown !== this.step()) {
        const panel = this.panel().nativeElement;
        const start = panel.querySelector('[data-step-start]');
        panel.focus({ preventScroll: true });
        if (start) start.scrollIntoView();
        else void this.content().scrollToTop();
      }
      shown = this.step();
    });
  }

  protected goBack(): void {
    if (!this.busy()) this.step.update((step) => Math.max(step - 1, 0));
  }

  protected goForward({ detail: taps }: MouseEvent): void {
    const step = this.current();
    // The second tap of a double tap would submit the next step, or come before the button has been disabled.
    if (taps > 1 || !step?.forward || step.missing || this.busy()) return;
    if (step.submit) step.submit();
    else this.step.update((index) => index + 1);
  }
}
