import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** Gives whoever asks while being made a function that says texts in the guest's language. */
export const injectTexts = (): ((key: string) => string) => {
  const translate = inject(TranslateService);
  return (key) => translate.instant(key) as string;
};
