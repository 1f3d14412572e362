import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { Localization } from '@/core/localization/Localization';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { passLineItems } from '@/domain/passes/guestPassDocuments';

type Purchase = {
  passId: string;
  useCredits: boolean;
  /** What the guest has been shown, in cents. */
  shown?: number;
  countryCode?: string | null;
  /** Hears of another price, in cents, or of none where the pass is no longer sold. */
  onNews?(cents?: number): void;
  /** Of `usePassMonth`. */
  findMonthNews(): Promise<string | undefined>;
};

/**
 * What the guest has to know before paying, if anything: while its checkout is open, an offer ends, credits are
 * spent on another phone, and the host closes early.
 */
export async function findPriceNews(client: GraphQLClient, purchase: Purchase): Promise<string | undefined> {
  const { passId, useCredits, shown, countryCode, onNews, findMonthNews } = purchase;
  const [answer, monthNews] = await Promise.all([
    askServer(client, passLineItems, { passId, useCredits }, 'no-cache'),
    findMonthNews(),
  ]);

  const latest = answer?.guestDisplayLineItemsForPass;
  if (!latest) return couldNotCheck('the price');
  if (latest.__typename === 'PassNotFound') {
    onNews?.();
    return latest.message;
  }
  const { amount, currencyCode: currency } = latest.totalPrice;
  if (amount !== shown) onNews?.(amount);
  // A new price stands on the button as well.
  if (monthNews || amount === shown) return monthNews;
  const price = Localization(countryCode).formatCurrency(amount / 100, { currency });
  return `The price is now ${price}. Please take a look, then confirm again.`;
}
