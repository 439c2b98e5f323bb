/*
 * Reads the ISO country file once, at registration, and answers each request from that list; the
 * country's name doubles as the nationality.
 */
import { readFileSync } from 'node:fs';
import type { Country } from '../../src/app/models/country.ts';
import type { IsoCountry } from '../../src/app/services/utils/forms/iso-code.service.ts';
import { type Area, SECOND } from './area.ts';

/**
 * Resolved from this module's own location, so the server's working directory doesn't matter.
 */
const ISO_COUNTRIES = new URL('../../public/assets/data/iso-codes/country.json', import.meta.url);

/** The country dictionary that check-in and loyalty forms offer. */
export const countries: Area = (server) => {
  const data = (JSON.parse(readFileSync(ISO_COUNTRIES, 'utf8')) as IsoCountry[]).map(({ name, alpha_2, alpha_3 }): Country => ({
    name,
    code: alpha_2,
    alpha_3_code: alpha_3,
    nationality: name,
  }));
  server.get(`${SECOND}/dictionary/countries`, (c) => c.json({ status: { code: 0 }, data }));
};
