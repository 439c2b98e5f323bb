import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** Returns a translate function. Call it in an injection context. */
export const injectTexts = (): ((key: string) => string) => {
  const translate = inject(TranslateService);
  return (key) => translate.instant(key) as string;
};
