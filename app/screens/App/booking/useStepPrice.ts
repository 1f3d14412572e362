import { useOnReturn } from '@/core/navigation/useOnReturn';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { passToUse } from '@/domain/booking-entry/passToUse';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { SummaryRequest } from '@/domain/pricing/summaryInputs';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';

type Request = Pick<SummaryRequest, 'bookingConfig' | 'amenityIds' | 'upsellPassId' | 'skip'>;

/** What a booking costs with the choices of one step, and the code and the pass that it came with. */
export const useStepPrice = (listing: BookedListing, params: BookingFlowParams, request: Request) => {
  const { promoInfo } = params;
  const guestPass = passToUse(params);
  const summary = usePricingSummary({
    ...request,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    promoCodeId: promoInfo && Number(promoInfo.id),
    guestPassId: guestPass && Number(guestPass.id),
    displayFees: false,
  });
  useOnReturn(summary.retry);
  return summary;
};
