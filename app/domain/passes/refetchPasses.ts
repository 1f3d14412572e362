import type { GraphQLClient } from '@/core/graphql/clientRef';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { guestPassesOldQuery, guestPassesQuery } from './guestPassDocuments';
import { passesForListing, passesForListingWithV2AvailablePasses } from './listingPassesQueries';

/** After a guest's pass was bought, changed or cancelled. Never rejects. */
export const refetchPasses = (client: GraphQLClient) =>
  refetchOpenQueries(client, [
    guestPassesQuery,
    guestPassesOldQuery,
    passesForListing,
    passesForListingWithV2AvailablePasses,
  ]);
