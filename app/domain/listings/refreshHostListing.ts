import type { GraphQLClient } from '@/core/graphql/clientRef';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingDetailsForTipsAndPerformance, performanceTips } from './tipDocuments';

/** Whatever a host's screens show of a listing. The two hubs ask by the last two names. */
const QUERIES = [
  'getManageListing',
  'hostPassesV2',
  'getBookingForChat',
  'getListingAmenitiesDetails',
  'getListingFeaturedPromoId',
  'getListingForManageToDo',
  'getListingMessageTemplates',
  'getListingStealthMode',
  'GetListingBookabilityScore',
  'listingPassesV2',
  'listingPostOnboardingSteps',
  'listingWakeupChecklist',
  'myCalendarListings',
  'myListings',
  'myPools',
  'pricingDetails',
  'readPassFormV3',
  'searchBoost',
  'summaryScheduleForListing',
  'getListingDetailsForAvailabilityScreen',
  'getListingDetailsForManageScreen',
  'getListingDetailsForPriceScreen',
];

const PATIENCE_MS = 2000;

/**
 * After an editor has saved: fetches again what the open screens show of the host's listings, and the tips for this
 * one, which may no longer hold. Never rejects, and keeps nobody waiting for long. Left to a mutation's own
 * `refetchQueries`, one failed fetch would report as failed what is saved.
 */
export async function refreshHostListing(client: GraphQLClient, listingId: number | string) {
  const id = Number(listingId);
  const anew = { ...ownErrors, fetchPolicy: 'network-only' } as const;
  const refresh = Promise.allSettled([
    client.refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName = '' }) => QUERIES.includes(queryName),
    }),
    client.query({ query: performanceTips, variables: { data: { listing_id: id } }, ...anew }),
    client.query({ query: listingDetailsForTipsAndPerformance, variables: { id }, ...anew }),
  ]);
  await Promise.race([refresh, new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))]);
}
