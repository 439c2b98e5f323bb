import type { LoginRecord } from '../model';

export const login: LoginRecord = { signInCssClass: 'pemmory' };
