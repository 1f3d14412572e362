/*
 * Checks that differently spelled names become hyphenated icon names, and that unknown, empty or
 * null ones give the fallback.
 */
import { toIconName } from './toIconName';

test.each([
  ['CheckCircle', 'check-circle'],
  ['hotTub', 'hot-tub'],
  ['x circle', 'x-circle'],
  ['call-bell-two-tone', 'call-bell-two-tone'],
  ['no such icon', 'book'],
  ['', 'book'],
  [null, 'book'],
])('%p is drawn as %p', (name, icon) => expect(toIconName(name, 'book')).toBe(icon));
