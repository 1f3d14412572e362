import { endOfDay, isSameDay, parseISO } from 'date-fns';

export const PREFIX = 'H-';
// No input has a `maxLength`: it would cut what is pasted before it has been cleaned, and "1,000" would be 100.
const NAME_LENGTH = 12;
const LARGEST_LIMIT = 1000;

export const cleanName = (text: string) =>
  text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, NAME_LENGTH);

export function cleanLimit(text: string) {
  const digits = text.replace(/\D/g, '');
  return digits && `${Math.min(Number(digits), LARGEST_LIMIT)}`;
}

export const isLimit = (text: string) => Number(text) >= 1 && Number(text) <= LARGEST_LIMIT;

/**
 * As a chosen day ("yyyy-MM-dd") begins. Only on the first day that is open a code is good until the day ends: it would
 * be over too soon.
 */
export function getExpiry(day: string, earliest: Date) {
  const start = parseISO(day);
  return isSameDay(start, earliest) ? endOfDay(start) : start;
}
