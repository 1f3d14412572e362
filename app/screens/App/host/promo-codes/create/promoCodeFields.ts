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

/** As a chosen day ("yyyy-MM-dd") begins. Only today's code is good until the day ends: it would be over already. */
export function getExpiry(day: string, now: Date) {
  const start = parseISO(day);
  return isSameDay(start, now) ? endOfDay(start) : start;
}
