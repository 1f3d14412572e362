import type { ReferralResult } from './getReferralsQuery';

/** Whoever has erased their account has left no name. */
export const nameOfInvited = ({ referralUser }: Pick<ReferralResult, 'referralUser'>) =>
  [referralUser?.firstname, referralUser?.lastname].filter(Boolean).join(' ') || 'A former member';
