import type { GraphQLClient } from '@/core/graphql/clientRef';
import { getMe } from '@/core/session/getMe';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import {
  getNivloByUserId,
  getPassByUserId,
  getPassCosts,
  getPremiumByUserId,
} from '@/domain/memberships/membershipDocuments';
import { premiumInfoQuery } from '@/screens/App/memberships/offer/premiumInfoQuery';

/** What a change of membership makes stale. */
export const premiumRefetchQueries = [
  getPremiumByUserId,
  getPassByUserId,
  getNivloByUserId,
  getPassCosts,
  getMe,
  premiumInfoQuery,
];

/**
 * Fetches those again that a screen is showing, and never rejects. As a mutation's own `refetchQueries`,
 * one failed fetch would report a purchase as failed after the card was charged.
 */
export async function refetchPremiumQueries(client: GraphQLClient) {
  const shown = [...client.getObservableQueries('active')];
  const stale = shown.filter(({ options }) => premiumRefetchQueries.some((each) => each === options.query));
  // No screen runs `getMe`: the user lives in the store and on the device.
  await Promise.allSettled([refreshUserCache(), ...stale.map((query) => query.refetch())]);
}
