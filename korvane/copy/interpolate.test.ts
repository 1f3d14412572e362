import { interpolate } from './interpolate';

test.each([
  ['every occurrence', '{{a}} and {{a}}', { a: 'sun' }, 'sun and sun'],
  ['with nothing, and with zero', '{{a}}|{{b}}', { a: '', b: 0 }, '|0'],
  ['dollar signs as they are', 'Pause {{a}}?', { a: "$$ $& $' $1" }, "Pause $$ $& $' $1?"],
  ['no placeholder inside a value', '{{a}} {{b}}', { a: '{{b}}', b: 'sun' }, '{{b}} sun'],
  ['only what has a value', '{{a}} {{b}}', { a: 'sun' }, 'sun {{b}}'],
])('fills %s', (_, text, values, filled) => {
  expect(interpolate(text, values)).toBe(filled);
});
