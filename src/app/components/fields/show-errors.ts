import { afterNextRender, ElementRef, inject, Injector } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { scrolling } from '../../services/utils/view/motion';
import { controlOf } from './control-of';

/** A group is wrong, too, if one of its fields is. */
const WRONG_FIELD = '.ng-invalid:not(:has(.ng-invalid))';

/** Returns a function that marks the wrong fields of the calling component and leads the guest to the first. Call it in an injection context. */
export const injectShowErrors = (): ((form?: AbstractControl) => void) => {
  const [host, injector] = [inject<ElementRef<HTMLElement>>(ElementRef).nativeElement, inject(Injector)];
  return (form) => {
    form?.markAllAsTouched();
    const field = host.querySelector(WRONG_FIELD);
    // At once, since a quick guest may be elsewhere by the time that the messages show.
    controlOf(field)?.focus({ preventScroll: true });
    afterNextRender(() => field?.scrollIntoView({ block: 'center', behavior: scrolling() }), { injector });
  };
};
