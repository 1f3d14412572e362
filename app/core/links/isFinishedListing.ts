/*
 * Asks the server how far the onboarding of one listing has come, and reduces the answer to yes or
 * no.
 */
import { clientRef } from '@/core/graphql/clientRef';
import type { ListingProgressQuery, ListingProgressQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

const listingProgressQuery: TypedDocumentNode<ListingProgressQuery, ListingProgressQueryVariables> = gql`
  query listingProgress($id: Int!) {
    myPool(id: $id) {
      id
      onboardingPercentageComplete
    }
  }
`;

/** Whether a host has listed the space already. False when the server does not say. */
export async function isFinishedListing(listingId: string): Promise<boolean> {
  const id = Number(listingId);
  if (!Number.isInteger(id)) return false;
  // The cache is passed over, so progress made a moment ago counts. A missing client, a failed
  // query and an unknown listing all end as 0 percent, hence false.
  const answer = await clientRef.client
    ?.query({
      query: listingProgressQuery,
      variables: { id },
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true },
    })
    .catch(() => undefined);
  return (answer?.data?.myPool?.onboardingPercentageComplete ?? 0) >= 100;
}
