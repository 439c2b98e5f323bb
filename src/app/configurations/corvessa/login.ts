/*
 * Colours the login form through one CSS variable, so the link and the ticked checkbox follow the
 * theme's secondary colour.
 */
import type { LoginRecord } from '../model';

const accent = 'var(--ion-color-secondary)';

export const login: LoginRecord = {
  forgotPassStyle: { color: accent },
  checkboxStyle: {
    '--checkbox-background-checked': '#fff',
    '--border-color-checked': accent,
    '--checkmark-color': accent,
    '--color-checked': accent,
  },
};
