import { useEffect, useEffectEvent } from 'react';
import { whyNoTrial } from '@/domain/passes/booking/getAvailableMemberships';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import { usePassesOnSale } from '@/domain/passes/usePassesOnSale';
import type { SummaryRequest } from '@/domain/pricing/summaryInputs';
import { type PricingSummaryResult, usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { getMonthlyPrice } from './getPassUpsellInfo';
import type { UpsellPassInfo } from './UpsellPassInfo';

/** To follow "as". */
export const TOO_DEAR = 'the visit costs more than its first month';

const OFF_SALE = 'it is no longer on sale';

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
  const passId = chosen?.hostPass.id;
  const sale = usePassesOnSale(chosen && String(booking.listingId));
  const isIn = (passes: HostPassV2[] | undefined) => !passes || passes.some(({ id }) => id === passId);
  const misfit =
    chosen && (isIn(sale.passes) ? whyNoTrial(chosen.hostPass, guestPass, booking.bookingConfig) : OFF_SALE);
  const price = usePricingSummary({
    ...booking,
    upsellPassId: chosen && Number(passId),
    skip: skip || !chosen || !!misfit,
    keepsLast: true,
  });
  const whyNot = misfit ?? (costsMoreThanMonth(price, chosen?.passPricing) ? TOO_DEAR : undefined);
  const { hasFailed, refusal, retry } = price;
  // A refusal may have any reason, and this one has a way on.
  const onRefusal = useEffectEvent(() => void sale.askAgain());
  useEffect(() => {
    if (refusal) onRefusal();
  }, [refusal]);

  const trial = whyNot ? undefined : chosen;
  return {
    trial,
    whyNot,
    check: {
      loading: price.loading || (!!refusal && sale.loading),
      hasFailed,
      retry() {
        if (refusal) void sale.askAgain();
        retry();
      },
      /** Asks the server. If not, the trial is left out from then on. */
      isStillOnSale: async () => !trial || isIn(await sale.askAgain()),
    },
  };
}
