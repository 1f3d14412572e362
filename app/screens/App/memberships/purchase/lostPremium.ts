import { PremiumType } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { createUserStore } from '@/core/stores/createUserStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isHeld, isRenewing } from '@/screens/App/memberships/manage/membershipState';
import { fetchLatestPremium } from './fetchLatestPremium';

/** The purchase whose answer never came. It is asked after before anything else is paid for. */
export const lostPremium = createUserStore<{ type?: PremiumType }>(() => ({}));

/**
 * Nobody can buy what they have already, so after a purchase whose answer was lost, what goes on now was bought. One
 * that was cancelled runs until its end, but renews no more. The summer's never does.
 */
export const goesOn = (premium: Premium) =>
  isHeld(premium) && (premium.type === PremiumType.SUMMER || isRenewing(premium));

type Finding = { outcome: 'bought'; premium: Premium } | { outcome: 'free' | 'unknown' };

/** What has become of it. Never rejects. */
export async function findLostPremium(client: GraphQLClient): Promise<Finding> {
  const { type } = lostPremium.getState();
  if (!type) return { outcome: 'free' };
  const premium = await fetchLatestPremium(client);
  if (premium === undefined) return { outcome: 'unknown' };
  return premium?.type === type && goesOn(premium) ? { outcome: 'bought', premium } : { outcome: 'free' };
}
