/*
 * Extends the shared email login with a list of hotels to choose from and a way to registration.
 */
import type { LoginRecord } from '../model';
import { emailLogin } from '../shared/login';
import { lusandroHotels } from '../shared/lusandro';

/**
 * Matched to lusandroHotels by position: the first text goes to the first hotel. Reordering either
 * list mislabels the hotels, and a hotel without a text here gets undefined.
 */
const houses = ['Bay Palace and Bay Suites', 'Village Gardens and The Old Harbour'];

export const login: LoginRecord = {
  ...emailLogin,
  hotelListObject: lusandroHotels.map((hotel, i) => ({ ...hotel, houses: houses[i] })),
  showRedirectToRegister: true,
};
