/*
 * Checks the cuts by joining the parts again with tags around the bold ones, so each row compares
 * two plain strings.
 */
import { splitBold } from './splitBold';

const marked = (text: string) =>
  splitBold(text)
    .map((part) => (part.isBold ? `<b>${part.text}</b>` : part.text))
    .join('');

test.each([
  ['Add *eight photos* now', 'Add <b>eight photos</b> now'],
  ['*All* of *it*', '<b>All</b> of <b>it</b>'],
  ['5 * 3 is 15', '5 * 3 is 15'],
  ['Nothing ** here', 'Nothing ** here'],
  ['', ''],
])('%j', (text, shown) => expect(marked(text)).toBe(shown));
