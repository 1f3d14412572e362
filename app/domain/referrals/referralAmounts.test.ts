/*
 * Fills the shared milestone store once, then checks which milestone each hook picks for a given
 * viewer, payee and action.
 */
import { renderHook } from '@testing-library/react-native';
import { useReferralPayoutAmount, useReferralThresholdAmount } from './referralAmounts';
import { type ReferralMilestone, referralMilestonesStore } from './referralMilestonesStore';

/**
 * The inactive 1 stands first to show that it is passed over, and 10 stands before 2 to show that
 * order decides. `amount` is five times the payout, so the two cannot be mistaken.
 */
const milestones = (
  [
    ['REFERRED', 'signed_up', 'ALL', 1, false],
    ['REFERRED', 'signed_up', 'ALL', 10, true],
    ['REFERRED', 'signed_up', 'GUEST', 2, true],
    ['REFERRER', 'completed_guest_booking', 'GUEST', 20, true],
    ['REFERRER', 'host_earnings', 'HOST', 100, true],
  ] as const
).map(([who_gets_paid, action, apply_to, payout_amount, is_active]) => ({
  who_gets_paid,
  action,
  apply_to,
  payout_amount,
  is_active,
  amount: payout_amount * 5,
})) as ReferralMilestone[];

beforeAll(() => referralMilestonesStore.getState().setReferralMilestones({ locked: false, milestones }));

// A host without a guest-booking reward falls back to the guests' 20; a guest has no such fallback
// to the hosts' 100.
test.each([
  ['Guest', 'Guest', 'REFERRED', 10],
  ['Guest', 'Host', 'REFERRED', 10],
  ['Guest', 'Guest', 'REFERRER', 20],
  ['Host', 'Guest', 'REFERRER', 20],
  ['Host', 'Host', 'REFERRER', 100],
  ['Guest', 'Host', 'REFERRER', undefined],
] as const)('a %s invites a %s: the %s gets %s', (viewer, invited, payee, amount) => {
  expect(renderHook(() => useReferralPayoutAmount(viewer, invited, payee)).result.current).toBe(amount);
});

// The fallback holds here too: 100 is the guests' 20 times five.
test.each([
  ['HOST', 'host_earnings', 500],
  ['HOST', 'completed_guest_booking', 100],
  ['GUEST', 'host_earnings', undefined],
] as const)(
  'the condition comes with the reward: for a %s, %s has to reach %s',
  (audience, action, amount) => {
    expect(renderHook(() => useReferralThresholdAmount('REFERRER', action, audience)).result.current).toBe(
      amount,
    );
  },
);
