/*
 * Checks how an edit of a masked text is carried over to its digits, and where the caret lands.
 * Each row holds a mask, the text before the edit, the text that the edit made of it and the
 * expected result. `edit` turns the "|" of the third into a caret position, and puts one into the
 * result for comparison.
 */
import { applyEdit } from './applyEdit';
import { getMaxDigits } from './getMaxDigits';

/**
 * The rows that refuse foreign numbers hold only while the phone masks equal a `phoneFormatter` in
 * the region tables, by which `applyEdit` finds the calling code.
 */
const US = '([000]) [000]-[0000]';
const AU = '[000] [000] [000]';
const NZ = '[00] [000] [00000]';
const CARD = '[0000] [0000] [0000] [0000]';

/** "|" is the caret. */
function edit(mask: string, shown: string, edited: string, isForward = false) {
  // The marker's index is also the caret's once the marker is gone, so each edited text needs
  // exactly one.
  const result = applyEdit({
    mask,
    shown,
    edited: edited.replace('|', ''),
    caret: edited.indexOf('|'),
    isForward,
  });
  return `${result.text.slice(0, result.caret)}|${result.text.slice(result.caret)}`;
}

// In "typing over a selection", the "42" behind the caret is kept and "(5" is common to both
// texts, so "9" replaced "12) 555-01". The digits become 5942, shown as "(594) 2" with the caret
// after the 9.
test.each([
  ['the first digit', US, '', '5|', '(5|'],
  ['a digit beyond fixed characters', US, '(512', '(5125|', '(512) 5|'],
  ['a digit in the middle', US, '(512) 555', '(519|2) 555', '(519|) 255-5'],
  ['a digit among its equals', US, '(555) 5', '(55|55) 5', '(55|5) 55'],
  ['a digit into a full field', US, '(512) 555-0142', '(512) 9|555-0142', '(512) |555-0142'],
  ['a letter', US, '(512) 5', '(51x|2) 5', '(51|2) 5'],
  ['deleting the last of a group', US, '(512) 5', '(512) |', '(512|'],
  ['deleting the only digit', US, '(5', '(|', '|'],
  ['deleting in the middle', US, '(512) 678-0', '(512) |78-0', '(512) |780'],
  ['backspace over a fixed character', US, '(512) 678', '(512)|678', '(51|6) 78'],
  ['backspace with no digit before', US, '(512', '|512', '|(512'],
  ['typing over a selection', US, '(512) 555-0142', '(59|42', '(59|4) 2'],
  ['a pasted card number', CARD, '', '4242-4242-4242-4242-99|', '4242 4242 4242 4242|'],
  ['an international number', US, '', '+1 (512) 555-0142|', '(512) 555-0142|'],
  ['autofill over a begun number', US, '(51', '+15125550142|', '(512) 555-0142|'],
  ['an extension', US, '', 'Tel. +1 (512) 555-0142 ext. 7|', '(512) 555-0142|'],
  ['a British number', US, '', '+44 7911 123456|', '|'],
  ['a British number without its sign', US, '', '44 7911 123456|', '|'],
  ['a British number into a begun one', US, '(51', '(5+44 7911 123456|1', '(5|1'],
  // With as many digits as one in the US.
  ["a New Zealander's number", US, '', '+64 210 234 5678|', '|'],
  ['a British number as at home', US, '', '07911 123456|', '|'],
  ['a British number as at home, into a begun one', US, '(51', '(507911 123456|1', '(5|1'],
  ['a whole number behind a digit', US, '(2', '(2021 123 4567|', '(2|'],
  ['an Australian number as at home', US, '', '0412 345 678|', '|'],
  ['a 0 that is typed', US, '', '0|', '(0|'],
  ['an American number as at home', US, '', '1-512-555-0142|', '(512) 555-0142|'],
  ['a trunk prefix', AU, '', '0412 345 678|', '412 345 678|'],
  ['a number of ten digits that begins with 1', AU, '', '1300 123 456|', '|'],
  ['a short international number', NZ, '', '+6491234567|', '91 234 567|'],
  ['a mask with a fixed digit', '+1 [000]', '+1 5', '+1 51|', '+1 51|'],
])('%s', (_case, mask, shown, edited, expected) => {
  expect(edit(mask, shown, edited)).toBe(expected);
});

// The slash holds no digit, so the edit alone would change nothing. Going forward it takes the 3;
// Backspace would take the 2.
test('the Delete key before a fixed character takes the digit after it', () => {
  expect(edit('[00]/[00]', '12/34', '12|34', true)).toBe('12|/4');
});

// In "+10 [00]" the 0 outside the brackets is fixed text, so counting every zero would give 3.
test('only the places count as digits of a mask', () => {
  expect([US, CARD, '+10 [00]', ''].map(getMaxDigits)).toEqual([10, 16, 2, 0]);
});
