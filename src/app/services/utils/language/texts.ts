import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** Returns a translate function. Call it in an injection context. */
export const injectTexts = (): ((key: string) => string) => {
  const translate = inject(TranslateService);
  return (key) => translate.instant(key) as string;
};

/** The same for a caption from outside, which stays as it is unless it is the key of a text. A key may also name a group of texts. */
export const injectCaptions = (): ((caption: string) => string) => {
  const translate = inject(TranslateService);
  return (caption) => {
    const text: unknown = caption && translate.instant(caption);
    return typeof text === 'string' ? text : caption;
  };
};
