import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/**
 * Returns a translate function. Call it in an injection context.
 * A key without a text, or with a whole group of them, gives the fallback: the key itself, unless the caller names another.
 */
export const injectTexts = (): ((key: string, fallback?: string) => string) => {
  const translate = inject(TranslateService);
  return (key, fallback = key) => {
    const text: unknown = key && translate.instant(key);
    return typeof text === 'string' && text !== key ? text : fallback;
  };
};
