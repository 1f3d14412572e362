/*
 * Asks the server for the current price of a pass, and holds the words for a price that is unknown
 * or has changed. A failed request comes back as undefined instead of a rejection, so callers have
 * to check for that before they read a price.
 */
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { Localization } from '@/core/localization/Localization';
import { passLineItems } from '@/domain/passes/guestPassDocuments';

type Price = { passId: string; useCredits: boolean };

/** What the pass costs at this moment, in cents: offers end while a checkout is open. */
export async function askPassPrice(client: GraphQLClient, variables: Price) {
  // The cache is bypassed, as a stored answer could repeat a price that has since changed.
  const answer = await client
    .query({
      query: passLineItems,
      variables,
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true },
    })
    .catch(() => undefined);
  return answer?.data?.guestDisplayLineItemsForPass;
}

export const PRICE_UNKNOWN = "We couldn't check the price, so nothing was bought. Please try again.";

export const tellNewPrice = (cents: number, countryCode?: string | null) =>
  `The price is now ${Localization(countryCode).formatCurrency(cents / 100)}. Please take a look, then confirm again.`;
