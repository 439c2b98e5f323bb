/*
 * Lists a department's crew, each with a photo and the guest's vote.
 */
import { readFileSync } from 'node:fs';
import type { CrewMember } from '../../src/app/models/cruise.ts';

export const DEPARTMENTS: Readonly<Record<string, string>> = { DIN: 'Restaurants & bars', HSK: 'Housekeeping', ENT: 'Entertainment' };

const ROWS = [
  ['DIN', 'Marisol', 'Vega', 'Head waitress'],
  ['DIN', 'Arjun', 'Nair', 'Sous-chef'],
  ['DIN', 'Amara', 'Diallo', 'Sommelier'],
  ['DIN', 'Piet', 'Hoekstra', 'Bartender'],
  ['HSK', 'Luzviminda', 'Reyes', 'Cabin stewardess'],
  ['HSK', 'Kofi', 'Mensah', 'Cabin steward'],
  ['ENT', 'Niamh', 'Brennan', 'Cruise director'],
] as const;

/** The members of a department, with a guest's votes. */
export const crewOf = (department: unknown, votes: ReadonlySet<unknown>): CrewMember[] =>
  ROWS.flatMap(([code, FirstName, LastName, Rank], i) => {
    // Skipping here instead of filtering first keeps the index over all rows: the first HSK member
    // has CrewID 5. An unknown department gives an empty list.
    if (code !== department) return [];
    const CrewID = i + 1;
    // The photo is found by CrewID, so reordering ROWS mixes up faces and votes. An unreadable
    // file throws.
    const Photo = readFileSync(new URL(`crew/${CrewID}.jpg`, import.meta.url), 'base64');
    return { CrewID, FirstName, LastName, Rank, Photo, Department: DEPARTMENTS[code], vote: votes.has(CrewID) ? '1' : '0' };
  });
