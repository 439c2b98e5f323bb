/*
 * Joins two names and trims the result, so an empty one leaves no stray space.
 */
import { textOf } from '../../../models/records';

export const fullName = (first: unknown, last: unknown): string => `${textOf(first)} ${textOf(last)}`.trim();
