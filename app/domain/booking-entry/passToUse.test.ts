/*
 * Checks when `passToUse` applies a pass.
 */
import type { GuestPass } from '@/domain/passes/passFragments';
import { passToUse } from './passToUse';

// Left undefined, `withoutPass` lets the state decide; true or false overrules it.
test.each([
  ['PAID', undefined, true],
  ['PAID', true, false],
  ['PENDING', undefined, false],
  ['PENDING', false, true],
] as const)('a pass in the state %s, taken off: %s, is to pay: %s', (state, withoutPass, isUsed) => {
  expect(!!passToUse({ guestPass: { state } as GuestPass, withoutPass })).toBe(isUsed);
});
