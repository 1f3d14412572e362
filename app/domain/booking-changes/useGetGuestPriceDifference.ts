import { useApolloClient } from '@/core/graphql/hooks';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { pricingSummary } from '@/domain/pricing/pricingSummaryQueries';
import { toCents } from '@/domain/pricing/toCents';
import { type PricingSummaryResult, usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { useEditBookingContext } from './EditBookingContext';
import { bookingEditInfo, originalPricingSummary } from './editBookingDocuments';
import { readPeriod } from './readConfigs';
import { findPriceNews, type ShownPrice } from './sending/shownPrice';

export type GuestPriceDifference = ShownPrice & {
  loading: boolean;
  /** The price didn't load, so the difference is unknown. */
  hasFailed: boolean;
  /** Asks again for every price of the change on this screen. */
  retry(): void;
  /** The price of the changed booking. While the next one loads, the last one stands in its place. */
  price: PricingSummaryResult;
  /** `newCharges` by that price, so also while the next one loads. */
  lastCharges?: number;
  /** What the guest pays as booked. */
  original?: number;
  /** `newCharges`, absent where the price stays as it is. */
  difference?: number;
  /** The extra security deposit, which is held until after the stay. */
  newDeposit: number;
  /** Credits that had paid for the booking and are no longer needed. They are no part of the price. */
  creditsBack: number;
  guestHasFinancialChanges: boolean;
};

const PRICE_SOURCES = [bookingEditInfo, originalPricingSummary, pricingSummary];

/**
 * Prices the edits that are not sent yet or, with `includePendingChanges`, the change that waits for an answer. Callers
 * that send an exact instant pass it as `end`: clocks can't tell the hour that they repeat in autumn.
 */
export function useGetGuestPriceDifference(
  includePendingChanges = false,
  end?: number,
): GuestPriceDifference {
  const client = useApolloClient();
  const edit = useEditBookingContext();
  const { booking, originalPricing, localPendingBookingConfig: config } = edit;
  const period = booking && config && readPeriod(booking, config);
  const hasChange = includePendingChanges || edit.hasEdits;
  const price = usePricingSummary({
    skip: !booking || !hasChange,
    bookingId: booking?.id,
    listingId: booking?.pool.id,
    period: period && { ...period, end: end ?? period.end },
    bookingConfig: config,
    amenityIds: edit.filteredPendingAmenityEdits ?? booking?.current_premium_amenities.map(({ id }) => id),
    hostDiscount: includePendingChanges
      ? (booking?.booking_update_request?.discount_offered_by_host ?? undefined)
      : edit.hostDiscount,
    includePendingChanges,
    // The price breakdown asks with the same variables, so that the whole screen shares one answer.
    isHost: edit.currentUserIsHost,
    isEdit: true,
    keepsLast: true,
  });

  const isKnown = hasChange && !!originalPricing && price.hasAmounts;
  const loading = edit.loading || edit.originalPricingLoading || price.loading;
  const retry = () => void refetchOpenQueries(client, PRICE_SOURCES);
  const state = {
    loading,
    hasFailed: false,
    guestHasFinancialChanges: false,
    retry,
    findNews: () => findPriceNews(client, price, retry),
    price,
    lastCharges: isKnown ? toCents(price.guestTotal - originalPricing.guest_price) : undefined,
    newDeposit: isKnown ? price.securityDepositAmount - (originalPricing.security_deposit?.amount ?? 0) : 0,
    creditsBack: isKnown
      ? toCents(
          Math.max(0, (originalPricing.credit_pricing?.amount ?? 0) - (price.creditPricing?.amount ?? 0)),
        )
      : 0,
  };
  if (loading || !edit.bookingId) return state;
  if (!originalPricing || (hasChange && !price.isPriced)) return { ...state, hasFailed: true };

  const original = originalPricing.guest_price;
  const newCharges = state.lastCharges ?? 0;
  const difference = newCharges || undefined;
  return { ...state, original, newCharges, difference, guestHasFinancialChanges: !!difference };
}
