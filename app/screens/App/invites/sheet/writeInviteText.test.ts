/*
 * Checks how the invitation's wording depends on the mode, the credit and the strict setting.
 */
import { writeInviteText } from './writeInviteText';

// 49.99 and 50 sit on either side of the limit for a free visit. The strict setting keeps the sum
// at 50, and hosts are told no amount.
test.each([
  ['hosts', 50, false, 'Use my link below to start hosting on Lagunex!'],
  ['friends', 10, false, 'Use my link below to get $10 in Lagunex credit!'],
  ['friends', 49.99, false, 'Use my link below to get $49.99 in Lagunex credit!'],
  ['friends', 50, false, 'Use my link below to get a free Lagunex!'],
  ['friends', 50, true, 'Use my link below to get $50 in Lagunex credit!'],
  ['friends', undefined, true, 'Use my link below to join Lagunex!'],
] as const)(
  'to %s, with a credit of %s (strict: %s): %s',
  (inviteMode, referredPayoutAmount, useStrictReferralAmounts, text) => {
    expect(writeInviteText({ inviteMode, referredPayoutAmount, useStrictReferralAmounts })).toBe(text);
  },
);
