import type { Zone } from '@/components/utils/time/zones';
import { GuestPassState, PassPricingStatus } from '@/core/enums/passes';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookingPass } from './BookingPass';
import { getCoveredHours, type PassVisit } from './getCoveredHours';
import { useGuestPassPricing } from './useGuestPassPricing';
import { periodLimitOf, whyNotCovered } from './whyNotCovered';

export type PassCover = {
  /** 0 where the pass pays for nothing. */
  hours: number;
  /** Why it pays for nothing, as far as that is known. */
  reasons: string[];
};

type Options = {
  guestPass: BookingPass | null | undefined;
  bookingConfig: Partial<BookingConfig>;
  /** Of the booking that is being changed. */
  bookingId?: string | number;
  listingTimezone?: Zone;
  /** The server tells only guests what their passes pay for. */
  isForHost?: boolean;
};

export function estimateCover(
  guestPass: BookingPass,
  visit: PassVisit,
  listingTimezone: Zone,
): PassCover | undefined {
  // Whatever the time, until it begins.
  if (guestPass.state === GuestPassState.PENDING)
    return { hours: 0, reasons: [periodLimitOf(guestPass, listingTimezone)] };
  return visit.startTime !== undefined && visit.endTime
    ? { hours: getCoveredHours(guestPass, visit, listingTimezone), reasons: [] }
    : undefined;
}

const NO_AMENITIES: never[] = [];

/**
 * What a pass pays for of a visit: an estimate, until the server has said it. Undefined without a pass, while no time
 * is chosen, and if the server could not be asked whether it pays for anything.
 */
export function usePassCover(options: Options): PassCover | undefined {
  const { guestPass, bookingConfig, bookingId, listingTimezone, isForHost = false } = options;
  const pricing = useGuestPassPricing({
    bookingConfig: { adults: 1, ...bookingConfig },
    amenities: NO_AMENITIES,
    guestPassId: isForHost ? undefined : guestPass?.id,
    fetchPolicy: 'cache-and-network',
    // Without the extras, this is no answer for who asks with them.
    skipStore: true,
    bookingId,
    listingTimezone,
  });
  if (!guestPass) return undefined;
  const coverage = pricing.isCurrent ? pricing.coverage : undefined;
  if (coverage?.status === PassPricingStatus.NotCovered)
    return { hours: 0, reasons: whyNotCovered(guestPass, coverage, listingTimezone) };
  // A server may leave the minutes out.
  if (coverage?.includedMinutes) return { hours: coverage.includedMinutes / 60, reasons: [] };
  const estimate = estimateCover(guestPass, bookingConfig, listingTimezone);
  // What the pass is not for at all, it says itself.
  return pricing.hasFailed && estimate?.hours ? undefined : estimate;
}
