import type { GraphQLClient } from '@/core/graphql/clientRef';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { getMe } from '@/core/session/getMe';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { getFavoriteCollection } from '@/domain/favorites/favoriteDocuments';
import {
  getNivloByUserId,
  getPassByUserId,
  getPassCosts,
  getPremiumByUserId,
} from '@/domain/memberships/membershipDocuments';
import { premiumInfoQuery } from '@/domain/memberships/offer/premiumInfoQuery';
import { pricingDetails } from '@/domain/pricing/pricingDetailsQuery';
import { pricingSummary } from '@/domain/pricing/pricingSummaryQueries';

/** What a change of membership makes stale. */
export const premiumRefetchQueries = [
  getPremiumByUserId,
  getPassByUserId,
  getNivloByUserId,
  getPassCosts,
  getMe,
  premiumInfoQuery,
  // Members pay no service fee. Explore and Home follow `useFeeTerms`.
  pricingSummary,
  pricingDetails,
  getFavoriteCollection,
];

/** After a purchase or a change. Never rejects. */
export async function refetchPremiumQueries(client: GraphQLClient) {
  // No screen runs `getMe`: the user lives in the store and on the device.
  await Promise.all([refreshUserCache(), refetchOpenQueries(client, premiumRefetchQueries)]);
}
