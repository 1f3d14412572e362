/*
 * Pins the edges of the pattern: unusual addresses that pass, such as one with 999 in a numeric
 * domain, and near misses like a trailing newline.
 */
import { validateEmail } from './validateEmail';

test.each([
  'maya@lagunex.test',
  'maya.r@mail.co.uk',
  '"maya r@"@a-1.test',
  'maya@[10.0.0.999]',
  'майя@café.fr',
])('accepts %s', (address) => {
  expect(validateEmail(address)).toBe(true);
});

test.each([
  'maya@lagunex',
  'maya@a.t',
  'maya@a.c0m',
  'maya.@a.test',
  'ma..ya@a.test',
  'maya@a.test ',
  'maya@a.test\n',
  '',
])('refuses %j', (address) => {
  expect(validateEmail(address)).toBe(false);
});
