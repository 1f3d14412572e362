/*
 * Runs hasContactDetails over texts that should and should not count.
 */
import { hasContactDetails } from './hasContactDetails';

// The day in the seventh row has eight digits, one short of the nine that make a phone number.
test.each([
  ['Call (213) 555-0101', true],
  ['Call 555-0101', true],
  ['+61 412 345 678', true],
  ['maya@lagunex.test', true],
  ['See example.com/pool', true],
  ['See www.example.pool', true],
  ['Is it free on 2031-07-04 for 10 people?', false],
  ['From 10:30 to 12:30, at $1,200.50', false],
  ['We are in.Come on, say yes', false],
])('"%s" tells a way around the app: %s', (message, tells) => {
  expect(hasContactDetails(message)).toBe(tells);
});
