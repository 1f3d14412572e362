/*
 * Tells, for each state of a pass, whether its active period is shown and what warning goes with
 * it. The three failed states have a warning and no period, and the other four the reverse.
 */
import type { GuestPassState } from '@/core/enums/passes';

type Details = { hasPeriod: boolean; warning?: string };

const BROKEN = { hasPeriod: false };
const RUNNING = { hasPeriod: true };

/** What a member's page says of their pass in each state. */
export const MEMBER_STATE_DETAILS: Record<GuestPassState, Details> = {
  ACTIVATION_FAILED: { ...BROKEN, warning: "Pass couldn't be activated" },
  PAYMENT_FAILED: { ...BROKEN, warning: "Pass couldn't be activated due to payment failure" },
  RENEWAL_FAILED: { ...BROKEN, warning: 'There was an issue renewing this Pass' },
  CANCELED: RUNNING,
  PENDING: RUNNING,
  PAID: RUNNING,
  RENEWED: RUNNING,
};
