import type { LoginRecord } from '../model';
import { emailLogin } from '../shared/login';

export const login: LoginRecord = { ...emailLogin, restrictLogInByCustomerType: true, propertyName: 'Lusandro Residences' };
