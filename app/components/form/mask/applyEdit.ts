import { PhoneCodes, VALUES_BY_REGION } from '@/core/localization/regionTables';
import type { EditHint } from './EditHint';
import { countPlaces, extractDigits, formatDigits, onlyDigits } from './maskPlaces';

const NORTH_AMERICAN = '1';

type Edit = EditHint & {
  mask: string;
  maxLength?: number;
  /** The formatted text before the edit. */
  shown: string;
  /** What the keyboard, the clipboard or autofill made of it. */
  edited: string;
};

/** Carries an edit of the text over to its digits, and finds the caret's place among them. */
export function applyEdit({ mask, maxLength, shown, edited, caret = edited.length, isForward }: Edit) {
  const { start, end, inserted } = findReplacement(shown, edited, caret);
  const old = extractDigits(mask, shown);
  const placesBefore = countPlaces(mask, start);
  let before = old.slice(0, placesBefore);
  let after = old.slice(countPlaces(mask, end));

  // A fixed character would come straight back, so deleting it takes the digit beyond.
  if (!inserted && end > start && before + after === old) {
    if (isForward) after = after.slice(1);
    else before = before.slice(0, -1);
  }

  const room = Math.max(0, countPlaces(mask, maxLength) - before.length - after.length);
  const callingCode = findCallingCode(mask);
  const national = withoutCallingCode(callingCode ? firstNumberIn(inserted) : inserted, callingCode);
  const whole = before || after ? national : withoutTrunkPrefix(national, room, callingCode);
  // Cut to this mask, a number from another country would be somebody else's. None in America begins with 0, but a
  // single one was typed, and stays to be seen.
  const isForeign =
    callingCode && (whole.length > room || (!before && callingCode === NORTH_AMERICAN && /^0./.test(whole)));
  const added = isForeign ? '' : whole;
  before += added.slice(0, room);

  const digits = before + after;
  const text = formatDigits(mask, digits);
  const staysPut = before.length === placesBefore;
  return { text, digits, caret: staysPut ? Math.min(start, text.length) : formatDigits(mask, before).length };
}

/** The stretch of the old text that gave way. Among equal digits, only the caret tells which one it was. */
function findReplacement(shown: string, edited: string, caret: number) {
  const kept = shown.endsWith(edited.slice(caret)) ? edited.length - caret : 0;
  const end = shown.length - kept;
  const head = edited.slice(0, edited.length - kept);
  let start = 0;
  while (start < end && shown[start] === head[start]) start++;
  return { start, end, inserted: head.slice(start) };
}

/** Without an extension, or a second number. */
const firstNumberIn = (text: string) => text.match(/[^a-z;,#]*\d[^a-z;,#]*/i)?.[0] ?? '';

/** Of the country whose phone numbers have this mask. Other masks have none. */
const findCallingCode = (mask: string) =>
  Object.entries(PhoneCodes).find(([, { region }]) => VALUES_BY_REGION[region].phoneFormatter === mask)?.[0];

/** Contacts and autofill give "+1 512…", where a mask holds the national number. Another country's leaves nothing. */
function withoutCallingCode(number: string, callingCode?: string) {
  const digits = onlyDigits(number);
  if (!/^\D*\+/.test(number)) return digits;
  return callingCode && digits.startsWith(callingCode) ? digits.slice(callingCode.length) : '';
}

/** As in "1-512…" in America, and in "0412…" elsewhere. */
function withoutTrunkPrefix(digits: string, room: number, callingCode?: string) {
  const prefix = callingCode === NORTH_AMERICAN ? '1' : '0';
  return digits.length === room + 1 && digits.startsWith(prefix) ? digits.slice(1) : digits;
}
