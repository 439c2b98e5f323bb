import type { LoginRecord } from '../model';
import { emailLogin } from '../shared/login';
import { lusandroHotels } from '../shared/lusandro';

export const login: LoginRecord = { ...emailLogin, hotelListObject: lusandroHotels, showRedirectToRegister: true };
