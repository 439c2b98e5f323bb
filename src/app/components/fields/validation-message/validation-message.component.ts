import { afterRenderEffect, Component, computed, ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import type { AbstractControl } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { switchMap } from 'rxjs';
import { CustomValidator } from '../../../validators/custom-validator';
import { controlOf, labelOf } from '../control-of';

let count = 0;

/** Shows a control's validation error, once the control is touched. Put it right after the field, which it then describes. */
@Component({
  selector: 'app-validation-message',
  imports: [TranslatePipe],
  template: `
    @if (message(); as text) {
      <p class="warningLabel">
        <span class="app-unseen">{{ text.label }}{{ 'general.colon' | translate }} </span
        ><span #error [id]="id">{{ text.key | translate: text.limits }}</span>
      </p>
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

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly error = viewChild<ElementRef<HTMLElement>>('error');
  private readonly change = toSignal(toObservable(this.control).pipe(switchMap((control) => control.events)));
  private readonly frame = signal(0);

  protected readonly id = `error-${++count}`;
  protected readonly message = computed(() => {
    this.change();
    const { errors, touched } = this.control();
    const [[error, limits] = ['', undefined]] = Object.entries(errors ?? {}) as [string, unknown][];
    const key = this.messages()[error] ?? CustomValidator.getValidatorErrorMessage(error);
    return touched && key ? { key, limits: Object(limits) as object, label: labelOf(this.field()) } : undefined;
  });

  constructor() {
    afterRenderEffect(() => {
      const [error, field] = [this.error()?.nativeElement, this.field()];
      if (!error) field?.removeAttribute('aria-describedby');
      // An id can't be found from inside a shadow root.
      else if (field?.getRootNode() instanceof ShadowRoot) field.ariaDescribedByElements = [error];
      else field?.setAttribute('aria-describedby', this.id);
      // Ionic draws a field's control some frames later, and a field that comes back brings its error at once.
      if (error && !field) requestAnimationFrame(() => this.frame.update((n) => n + 1));
    });
  }

  private field(): HTMLElement | null {
    this.frame();
    return controlOf(this.host.previousElementSibling);
  }
}
