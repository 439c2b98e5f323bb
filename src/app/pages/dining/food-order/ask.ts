import { inject } from '@angular/core';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';

/** Translation keys. */
interface Question {
  readonly header?: string;
  readonly message: string;
  readonly no: string;
  readonly yes: string;
}

type Answer = 'yes' | 'no' | undefined;

/**
 * Returns a function that asks with an alert of two buttons, and resolves to the one pressed: undefined if the alert is closed in another
 * way, or if the previous question is still open, as after a double tap. Call it in an injection context.
 */
export const injectAsk = (): ((question: Question) => Promise<Answer>) => {
  const [alerts, text] = [inject(AlertService), injectTexts()];
  let isAsking = false;
  return ({ header, message, no, yes }) => {
    if (isAsking) return Promise.resolve(undefined);
    isAsking = true;
    return new Promise<Answer>((resolve) => {
      const buttons = [
        { text: text(no), role: 'cancel', handler: () => resolve('no') },
        { text: text(yes), handler: () => resolve('yes') },
      ];
      void alerts
        .open({ header: header && text(header), message: text(message), buttons })
        .then((alert) => alert.onDidDismiss())
        .finally(() => resolve(undefined));
    }).finally(() => (isAsking = false));
  };
};
