import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { toCents } from '@/domain/pricing/toCents';

/** All that a change gives back to its guest, credits too. 0 or less where it gives back nothing. */
export const readRefundOfChange = ({ lastCharges = 0, creditsBack }: GuestPriceDifference) =>
  toCents(creditsBack - lastCharges);
