/*
 * Checks by table how a disclaimer is split, writing underlined runs between "_" and struck ones
 * between "~", so that each row shows the texts, their order and their marks at once.
 */
import { parseDisclaimer } from './parseDisclaimer';

test.each([
  [
    'See terms: $4.99 today, then $19.99/mo',
    ['See ', '_terms_', ': ', '$4.99', ' today, then ', '~$19.99~', '/mo'],
  ],
  ['Term, TERMS, terminal', ['_Term_', ', ', '_TERMS_', ', terminal']],
  ['$5.5 or 1,000', ['$5', '.5 or 1,000']],
  ['£9 €1,000 terms $3', ['£9', ' ', '~€1,000~', ' ', '_terms_', ' ', '$3']],
  ['', ['']],
])('splits "%s"', (disclaimer, marked) => {
  const runs = parseDisclaimer(disclaimer).map(({ text, underline, strikethrough }) => {
    const mark = `${underline ? '_' : ''}${strikethrough ? '~' : ''}`;
    return mark + text + mark;
  });
  expect(runs).toEqual(marked);
});
