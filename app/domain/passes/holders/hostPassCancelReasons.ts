import { CancellationReason } from '@/core/analytics/plan/enums';

/** Why a host ends a pass, or its sale. The label is what is sent. */
export const HOST_PASS_CANCEL_REASONS = [
  { label: 'Space maintenance', tracking: CancellationReason.Maintenance },
  { label: 'I no longer have availability', tracking: CancellationReason.Availability },
  { label: 'I am not earning enough with this Pass', tracking: CancellationReason.Earnings },
  { label: 'I need the space for personal use', tracking: CancellationReason.Personal },
  // The analytics plan has no value of its own for this reason.
  { label: 'Other', tracking: CancellationReason.Maintenance },
] as const;

export type HostPassCancelReason = (typeof HOST_PASS_CANCEL_REASONS)[number];

/** The steps in which a host cancels somebody's pass. */
export enum CancelationStep {
  Confirmation = 0,
  Reason = 1,
  Note = 2,
  Success = 3,
}
