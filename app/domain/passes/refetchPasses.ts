import type { GraphQLClient } from '@/core/graphql/clientRef';
import { guestPassesOldQuery, guestPassesQuery } from './guestPassDocuments';
import { passesForListing, passesForListingWithV2AvailablePasses } from './listingPassesQueries';

const STALE = [
  guestPassesQuery,
  guestPassesOldQuery,
  passesForListing,
  passesForListingWithV2AvailablePasses,
];

/**
 * After a guest's pass was bought, changed or cancelled: fetches again what the open screens show of it.
 * Never rejects. As a mutation's own `refetchQueries`, one failed fetch would report a paid pass as failed.
 */
export async function refetchPasses(client: GraphQLClient) {
  const shown = [...client.getObservableQueries('active')];
  const stale = shown.filter(({ options }) => STALE.some((document) => document === options.query));
  await Promise.allSettled(stale.map((query) => query.refetch()));
}
