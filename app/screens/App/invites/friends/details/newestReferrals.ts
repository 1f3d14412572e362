import { readIso } from '@/components/utils/time/readTime';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';

/** A person whose record is gone counts as the oldest. */
const joinedAt = ({ referralUser }: ReferralResult) => readIso(referralUser?.created_at) || 0;

export const newestReferrals = (referrals: readonly ReferralResult[], count: number) =>
  [...referrals].sort((one, other) => joinedAt(other) - joinedAt(one)).slice(0, count);
