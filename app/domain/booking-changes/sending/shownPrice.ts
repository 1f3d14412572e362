import type { GraphQLClient } from '@/core/graphql/clientRef';
import { Localization } from '@/core/localization/Localization';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { showError } from '@/core/toast/showError';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { askPriceAgain } from '@/domain/pricing/askPriceAgain';
import { toCents } from '@/domain/pricing/toCents';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

/** What a guest agrees to pay for a change. The request can't name it, so it is compared before and after. */
export type ShownPrice = {
  /** What the change adds to the price, in the main unit of the listing's currency. Below 0 money comes back. */
  newCharges?: number;
  /** Called before money moves. Resolves to what the guest should know before going on, if anything. */
  findNews(): Promise<string | undefined>;
};

/**
 * Tells what speaks against paying the shown price: it has changed meanwhile, or can't be checked. `reload` renews the
 * prices on the screen.
 */
export async function findPriceNews(
  client: GraphQLClient,
  summary: PricingSummaryResult,
  reload = summary.retry,
): Promise<string | undefined> {
  const { latest, isSame } = await askPriceAgain(client, summary);
  if (isSame) return undefined;
  if (!latest) return couldNotCheck('the price');
  reload();
  return 'The price has changed meanwhile. Please take a look, then confirm again.';
}

/**
 * Tells the guest if the price has changed while the request was on its way. `before` is the booking without the
 * change.
 */
export function tellOtherPrice(before: BookingInfo, newCharges: number, after: BookingInfo) {
  const total = after.edited_fields?.reservation_price_total ?? after.reservation_price_total;
  const agreed = before.reservation_price_total + newCharges;
  // The charges take off a lifeguard who goes with the change, and the totals know none.
  const withLifeguard = agreed + (before.lifeguard?.price ?? 0);
  if ([agreed, withLifeguard].some((sum) => toCents(sum) === toCents(total))) return;
  const price = Localization(after.pool.country_code).formatCurrency(total);
  const others = after.lifeguard ? ', besides the lifeguard' : '';
  showError(`The price has just changed. Your booking costs ${price} in all${others}.`);
}
