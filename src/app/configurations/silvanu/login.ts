/*
 * Hides the user form, disables sign-up and offers a remember-me action.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = { hideUserForm: true, hasRememberMeAction: true, disableSignUp: true };
