import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { createUserStore } from '@/core/stores/createUserStore';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { isPaid } from '@/domain/passes/passStates';

/** What the guest held before a purchase. A renewal may go on with the same record, so its month counts as well. */
type EarlierPasses = ReadonlySet<string>;

const markOf = ({ id, state, start }: GuestPass) => [id, state, start].join();

/**
 * The purchases that may still turn out to be paid, by their listings: the answer never came, or a payment was left
 * to be confirmed. The next press looks for the pass before it pays for anything.
 */
export const lostPurchases = createUserStore<Partial<Record<string, EarlierPasses>>>(() => ({}));

async function loadPasses(client: GraphQLClient): Promise<readonly GuestPass[] | undefined> {
  return (await askServer(client, guestPassesQuery, { activeOrExpired: 'ACTIVE' }))?.guestPassesV2;
}

/** Undefined where nobody can tell. */
export async function noteEarlierPasses(client: GraphQLClient): Promise<EarlierPasses | undefined> {
  const passes = await loadPasses(client);
  return passes && new Set(passes.map(markOf));
}

type Finding = { outcome: 'bought'; guestPass: GuestPass } | { outcome: 'free' | 'unknown' };

/** Finds out what became of the last purchase for a listing. Never rejects. */
export async function settleLostPurchase(client: GraphQLClient, listingId: string): Promise<Finding> {
  const earlier = lostPurchases.getState()[listingId];
  if (!earlier) return { outcome: 'free' };
  const passes = await loadPasses(client);
  if (!passes) return { outcome: 'unknown' };

  const guestPass = passes.find(
    (each) => String(each.pass.listingId) === listingId && isPaid(each) && !earlier.has(markOf(each)),
  );
  if (!guestPass) return { outcome: 'free' };
  lostPurchases.setState({ [listingId]: undefined });
  return { outcome: 'bought', guestPass };
}
