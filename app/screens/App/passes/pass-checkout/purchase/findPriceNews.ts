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
};

/**
 * What the guest has to know before paying, if anything: an offer ends while its checkout is open, and credits are
 * spent on another phone.
 */
export async function findPriceNews(client: GraphQLClient, purchase: Purchase): Promise<string | undefined> {
  const { passId, useCredits, shown, countryCode, onNews } = purchase;
  const answer = await askServer(client, passLineItems, { passId, useCredits }, 'no-cache');

  const latest = answer?.guestDisplayLineItemsForPass;
  if (!latest) return couldNotCheck('the price');
  if (latest.__typename === 'PassNotFound') {
    onNews?.();
    return latest.message;
  }
  const { amount, currencyCode: currency } = latest.totalPrice;
  if (amount === shown) return undefined;
  onNews?.(amount);
  const price = Localization(countryCode).formatCurrency(amount / 100, { currency });
  return `The price is now ${price}. Please take a look, then confirm again.`;
}
