import { whyNoTrial } from '@/domain/passes/booking/getAvailableMemberships';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { SummaryRequest } from '@/domain/pricing/summaryInputs';
import { type PricingSummaryResult, usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { getMonthlyPrice } from './getPassUpsellInfo';
import type { UpsellPassInfo } from './UpsellPassInfo';

/** To follow "as". */
export const TOO_DEAR = 'the visit costs more than its first month';

const HALF_A_CENT = 0.005;

type TrialPrice = Pick<PricingSummaryResult, 'hasAmounts' | 'guestTotal' | 'creditPricing'>;

/** What is paid for the visit, at the trial's price, goes towards the first month. */
export function costsMoreThanMonth(
  { hasAmounts, guestTotal, creditPricing }: TrialPrice,
  pass: ListingPass | undefined,
) {
  const month = getMonthlyPrice(pass);
  const prepaid = guestTotal + (creditPricing?.amount ?? 0);
  return hasAmounts && month !== undefined && prepaid > month + HALF_A_CENT;
}

type Booking = Pick<
  SummaryRequest,
  'bookingConfig' | 'listingId' | 'listingTimezone' | 'amenityIds' | 'promoCodeId' | 'skip'
>;

/**
 * The chosen trial while it can begin with the booking, or the reason why it can't. Judged by the price with the trial
 * alone, whichever is shown, so that the two never take turns.
 */
export function useFittingTrial(
  chosen: UpsellPassInfo | undefined,
  guestPass: GuestPass | null | undefined,
  { skip, ...booking }: Booking,
) {
  const misfit = chosen && whyNoTrial(chosen.hostPass, guestPass, booking.bookingConfig);
  const price = usePricingSummary({
    ...booking,
    upsellPassId: chosen && Number(chosen.hostPass.id),
    skip: skip || !chosen || !!misfit,
    keepsLast: true,
  });
  const whyNot = misfit ?? (costsMoreThanMonth(price, chosen?.passPricing) ? TOO_DEAR : undefined);
  const { loading, hasFailed, retry } = price;
  return { trial: whyNot ? undefined : chosen, whyNot, check: { loading, hasFailed, retry } };
}
