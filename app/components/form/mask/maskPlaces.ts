// In a mask, each 0 between brackets is the place of a digit; what stands outside brackets is fixed.

/** The mask a character at a time, with null for a place. */
function toCells(mask: string) {
  return mask
    .split(/\[(.*?)\]/)
    .flatMap((run, index) => run.split('').map((character) => (index % 2 ? null : character)));
}

export const onlyDigits = (text: string) => text.replace(/\D/g, '');

/** How many places lie within the first characters of the formatted text. */
export function countPlaces(mask: string, textLength = Infinity) {
  return toCells(mask)
    .slice(0, textLength)
    .filter((cell) => cell === null).length;
}

/** Ends with the last digit: a fixed character shows only once there is something after it. */
export function formatDigits(mask: string, digits: string) {
  let text = '';
  let fixed = '';
  let used = 0;
  for (const cell of toCells(mask)) {
    if (used === digits.length) break;
    if (cell === null) {
      text += fixed + digits[used++];
      fixed = '';
    } else fixed += cell;
  }
  return text;
}

/** Reads a formatted text as well as bare digits. */
export function extractDigits(mask: string, text: string) {
  const cells = toCells(mask);
  const inPlaces = onlyDigits(text.replace(/./g, (character, at) => (cells[at] === null ? character : '')));
  // Only in a formatted text can a digit be one of the fixed characters.
  return formatDigits(mask, inPlaces) === text ? inPlaces : onlyDigits(text).slice(0, countPlaces(mask));
}
