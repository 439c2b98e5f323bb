/*
 * Uses the shared account login record as it is, without overrides.
 */
import type { LoginRecord } from '../model';
import { accountLogin } from '../shared/login';

export const login: LoginRecord = accountLogin;
