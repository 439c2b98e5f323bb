import { Component, computed, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import type { AbstractControl } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { switchMap } from 'rxjs';
import { CustomValidator } from '../../../validators/custom-validator';

/** Shows a control's validation error below it, once the control is touched. */
@Component({
  selector: 'app-validation-message',
  imports: [TranslatePipe],
  template: `
    @if (message(); as text) {
      <p class="warningLabel">{{ text.key | translate: text.limits }}</p>
    }
  `,
  styles: `
    p {
      margin: 4px 0 0;
      color: var(--ion-color-danger-shade);
      font-size: var(--app-tiny);
    }
  `,
  host: { role: 'status' },
})
export class ValidationMessageComponent {
  readonly control = input.required<AbstractControl>();
  /** Translation keys by error name, in place of the standard ones. */
  readonly messages = input<Readonly<Record<string, string>>>({});

  private readonly change = toSignal(toObservable(this.control).pipe(switchMap((control) => control.events)));

  protected readonly message = computed(() => {
    this.change();
    const { errors, touched } = this.control();
    const [[error, limits] = ['', undefined]] = Object.entries(errors ?? {}) as [string, unknown][];
    const key = this.messages()[error] ?? CustomValidator.getValidatorErrorMessage(error);
    return touched && key ? { key, limits: Object(limits) as object } : undefined;
  });
}
