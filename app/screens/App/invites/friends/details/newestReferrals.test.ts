/*
 * Checks the order, the limit and the untouched input of newestReferrals in one pass.
 */
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { newestReferrals } from './newestReferrals';

const joined = (email: string, created_at: string | null) =>
  ({ referralUser: { email, created_at } }) as ReferralResult;
const gone = { referralUser: null } as ReferralResult;

test('the newest come first, whoever has no date last, and the list stays as it was', () => {
  const referrals = [
    gone,
    joined('may', '2027-05-01T10:00:00Z'),
    joined('undated', null),
    joined('june', '2027-06-01T10:00:00Z'),
    joined('june too', '2027-06-01T10:00:00Z'),
  ];
  const newest = newestReferrals(referrals, 4).map(({ referralUser }) => referralUser?.email);
  // Equal dates keep their given order. The missing user and the undated one tie for last, so the
  // limit of 4 cuts the undated one.
  expect(newest).toEqual(['june', 'june too', 'may', undefined]);
  expect(referrals[0]).toBe(gone);
});
