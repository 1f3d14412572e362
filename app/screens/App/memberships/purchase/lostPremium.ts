import { PremiumType } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { createUserStore } from '@/core/stores/createUserStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isHeld, isRenewing } from '@/screens/App/memberships/manage/membershipState';
import { fetchLatestPremium } from './fetchLatestPremium';

type Latest = Premium | null;

/** The purchase whose answer never came. It is asked after before anything else is paid for. */
export const lostPremium = createUserStore<{
  type?: PremiumType;
  /** What the guest had until then. */
  before?: Latest;
}>(() => ({}));

/** Changes with each purchase. */
const markOf = (premium?: Latest) => [premium?.type, premium?.autoRenewState, premium?.endDatetimeUtc].join();

/**
 * Whether a guest has what they have asked for, and not since before. One that was cancelled runs until its end, but
 * renews no more. The summer's never does.
 */
export const isBoughtSince = (premium: Latest, type: string, before?: Latest): premium is Premium =>
  premium?.type === type &&
  isHeld(premium) &&
  (type === PremiumType.SUMMER || isRenewing(premium)) &&
  markOf(premium) !== markOf(before);

type Finding = { outcome: 'bought'; premium: Premium } | { outcome: 'free' | 'unknown' };

/** What has become of it. Never rejects. */
export async function findLostPremium(client: GraphQLClient): Promise<Finding> {
  const { type, before } = lostPremium.getState();
  if (!type) return { outcome: 'free' };
  const premium = await fetchLatestPremium(client);
  if (premium === undefined) return { outcome: 'unknown' };
  return isBoughtSince(premium, type, before) ? { outcome: 'bought', premium } : { outcome: 'free' };
}
