import { afterNextRender, ElementRef, inject, Injector } from '@angular/core';
import type { FormGroup } from '@angular/forms';
import { scrolling } from '../../../services/utils/view/motion';

/** Returns a function that marks the wrong fields of the calling step and scrolls to the first. Call it in an injection context. */
export const injectShowErrors = (): ((form: FormGroup) => void) => {
  const [host, injector] = [inject<ElementRef<HTMLElement>>(ElementRef).nativeElement, inject(Injector)];
  return (form) => {
    form.markAllAsTouched();
    afterNextRender(() => host.querySelector('form .ng-invalid')?.scrollIntoView({ block: 'center', behavior: scrolling() }), { injector });
  };
};
