import { Service } from '@angular/core';
import Hashids from 'hashids';
import type { NumberOrText } from '../../../models/number-or-text';

/** Encodes the short Hashids codes that external sites decode. */
@Service()
export class EncryptionService {
  encode(rawStr: NumberOrText, salt = '', minLenght = 0, alphabet?: string, action = 1, referrer = 7): string {
    return new Hashids(salt, minLenght, alphabet).encode([action, Number(rawStr), referrer]);
  }
}
