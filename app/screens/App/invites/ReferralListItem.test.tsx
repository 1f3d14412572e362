/*
 * Runs the stages of a referral through both places that present it: the list item, whose text is
 * compared, and `toHistory`, whose action and amount are. The cases spread one joined referral and
 * change its booking, milestone, person or transaction, so each shows just the fields that move it
 * to another stage.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { toHistory } from '@/domain/referrals/toHistory';
import { ReferralListItem } from './ReferralListItem';

const joined = {
  referralUser: {
    firstname: 'Noah',
    lastname: 'Kim',
    email: 'noah@pool.test',
    img_url: null,
    created_at: '2027-03-04T10:00:00Z',
  },
  booked_at: null,
  current_milestone_value: 320,
  transaction: null,
  milestone: { amount: 1000, host_or_guest_milestone: 'GUEST', payout_amount: 10 },
} as ReferralResult;
const booked = { ...joined, booked_at: '2027-04-09T10:00:00Z' };
/**
 * For a host the same 320 counts as progress towards the 1000 and reads "Earned$320 / $1,000"; the
 * texts for a guest never mention it.
 */
const host = {
  ...booked,
  milestone: { ...joined.milestone, host_or_guest_milestone: 'HOST' },
} as ReferralResult;
/**
 * Pays 12.5 where the milestone promises 10, so the text tells which amount was used: the
 * transaction's as soon as there is one, even before it is paid.
 */
const paid = { payout_amount: 12.5, paid_at: '2027-05-01T10:00:00Z' } as ReferralResult['transaction'];

/**
 * The texts of a row are joined without spaces, here the initials, the name and the email.
 */
const NOAH = 'NKNoah Kimnoah@pool.test';
/**
 * At 10:00 UTC the date is the same in zones from ten hours behind to just under fourteen ahead,
 * so the device's zone hardly matters.
 */
const JOINED = `${NOAH}Joined on March 04, 2027`;
const BOOKED = `${NOAH}Booked on April 09, 2027`;

test.each<[string, ReferralResult, string, string, number | undefined]>([
  // A smaller booking leaves no trace here.
  ['has only joined', joined, `${JOINED}No booking over $1,000 yet`, 'signed_up', undefined],
  [
    'has only joined as a host',
    { ...host, booked_at: null },
    `${JOINED}No bookings yet`,
    'signed_up',
    undefined,
  ],
  ['has booked', booked, `${BOOKED}+ $10(pending)`, 'first_pool_booked', undefined],
  [
    'waits for the reward',
    { ...booked, transaction: { ...paid, paid_at: null } } as ReferralResult,
    `${BOOKED}+ $12.50(pending)`,
    'first_pool_booked',
    undefined,
  ],
  ['has brought a reward', { ...booked, transaction: paid }, `${BOOKED}+ $12.50`, 'first_pool_booked', 12.5],
  ['is on the way as a host', host, `${BOOKED}Earned$320 / $1,000`, 'signed_up', undefined],
  [
    'has earned enough',
    { ...host, transaction: paid },
    `${BOOKED}+ $12.50`,
    'new_verified_host_referral',
    12.5,
  ],
  [
    'has left',
    { ...booked, referralUser: null, milestone: null },
    'A former memberBooked on April 09, 2027(pending)',
    'first_pool_booked',
    undefined,
  ],
])('who %s reads so in the list and in the history', async (_who, referral, words, action, amount) => {
  await renderWithApp(<ReferralListItem referral={referral} disableBottomBorder />);
  expect(screen.getByRole('listitem')).toHaveTextContent(words);
  // The history gives an amount only once the transaction is paid, even where the list already
  // shows a pending sum.
  expect(toHistory(referral)).toMatchObject({ action, amount });
});
