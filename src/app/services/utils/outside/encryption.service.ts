import { Service } from '@angular/core';
import Hashids from 'hashids';
import type { NumberOrText } from '../../../models/number-or-text';

/** What the external sites expect around the value. */
const [ACTION, REFERRER] = [1, 7];

/** Encodes the short Hashids codes that external sites decode. */
@Service()
export class EncryptionService {
  encode(rawStr: NumberOrText, salt = '', minLenght = 0, alphabet?: string): string {
    return new Hashids(salt, minLenght, alphabet).encode([ACTION, Number(rawStr), REFERRER]);
  }
}
