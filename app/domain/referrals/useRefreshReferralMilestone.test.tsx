/*
 * Mounts the hook in a screen that draws nothing, then reads the outcome from the shared milestone
 * store. A load without an answer must still settle the store, with or without earlier amounts. A
 * change of user while a request is on its way must clear the store at once, and the late answer
 * must not alter it afterwards.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { type ReferralMilestone, referralMilestonesStore } from './referralMilestonesStore';
import { useRefreshReferralMilestone } from './useRefreshReferralMilestone';

const milestone = (payout_amount: number): ReferralMilestone => ({
  __typename: 'ReferralMilestone',
  id: '1',
  title: 'Signed up',
  action: 'signed_up',
  amount: 0,
  who_gets_paid: 'REFERRED',
  payout_amount,
  payout_type: 'credit',
  is_active: true,
  apply_to: 'ALL',
});

const known = () => referralMilestonesStore.getState();
const payouts = () => known().referralMilestones.map(({ payout_amount }) => payout_amount);

function Screen({ isActive = true }: { isActive?: boolean }) {
  useRefreshReferralMilestone(true, isActive);
  return null;
}

test.each([
  ['keeps what was known', [milestone(7)], [7]],
  ['leaves nothing to promise', [], []],
])('a load that fails %s', async (_what, referralMilestones, expected) => {
  // The store starts out locked, so it is the flip of `milestonesLoaded` that shows the failed
  // load has been dealt with.
  referralMilestonesStore.setState({ referralMilestones, milestonesLoaded: false, locked: true });
  await renderWithApp(<Screen />, { as: 'guest', answers: { referralMilestones: null } });
  await waitFor(() => expect(known()).toMatchObject({ locked: true, milestonesLoaded: true }));
  expect(payouts()).toEqual(expected);
});

test('another user never sees the amounts of the one before', async () => {
  const answers = [10, 25, 40].map((amount) => ({ locked: false, milestones: [milestone(amount)] }));
  const { marketplace, sent } = await renderWithApp(<Screen />, {
    as: 'guest',
    answers: { referralMilestones: () => answers.shift() },
  });
  await waitFor(() => expect(payouts()).toEqual([10]));

  const becomes = (id: string) => act(async () => userStore.getState().updateUser({ id }));
  // Holds back the request of user 901 for 100 ms, so that it is still open when 902 takes over.
  marketplace.faults.stall({ operation: 'getReferralMilestones', times: 1, ms: 100 });
  await becomes('901');
  expect(known()).toMatchObject({ milestonesLoaded: false, referralMilestones: [] });
  await becomes('902');
  await waitFor(() => expect(known().milestonesLoaded).toBe(true));
  // Compared with itself after 150 ms, when the stalled answer is due, so the check holds
  // whichever of 25 and 40 this user was given.
  const own = payouts();
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(sent('getReferralMilestones')).toHaveLength(3);
  expect(payouts()).toEqual(own);
});
