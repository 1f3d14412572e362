import { endOfDay, isSameDay, parseISO } from 'date-fns';

export const PREFIX = 'H-';
export const NAME_LENGTH = 12;

const LARGEST_LIMIT = 1000;

export const cleanName = (text: string) =>
  text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, NAME_LENGTH);

export function cleanLimit(text: string) {
  const digits = text.replace(/\D/g, '');
  return Number(digits) > LARGEST_LIMIT ? `${LARGEST_LIMIT}` : digits;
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
