export type Referral = {
  firstname: string;
  /** Empty where the account is erased. */
  email: string;
  /** The last step that the referred person has reached. */
  action: string;
  /** In dollars, where that step pays. */
  amount?: number | null;
};

const PAYING_STEPS = ['first_pool_booked', 'new_verified_host_referral', 'new_referred_verified_host'];

export const paidReferral = (action: string) => PAYING_STEPS.includes(action);

export function convertAction(action: string) {
  if (action === 'signed_up') return 'Joined';
  return paidReferral(action) ? 'Booked' : undefined;
}
