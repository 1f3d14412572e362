import type { GraphQLClient } from '@/core/graphql/clientRef';
import {
  guestPassFromListingPassesQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';

/** Whoever wants to book waits for their pass, and goes on without the answer before they give up. */
export const passPatience = { skipGenericErrorHandler: true, timeoutMs: 5000 };

/** The guest's pass for a listing, before its booking opens. Null for none, undefined without an answer. */
export async function askForGuestPass(client: GraphQLClient | undefined, listingId: string) {
  const answer = await client
    ?.query({
      query: passesForListing,
      variables: passesForListingVariables(Number(listingId)),
      fetchPolicy: 'network-only',
      context: passPatience,
    })
    .catch(() => undefined);
  return guestPassFromListingPassesQuery(answer?.data);
}
