import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { createUserStore } from '@/core/stores/createUserStore';
import { isPaid } from '@/domain/passes/guest-pass/passStates';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';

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

type Finding =
  | { outcome: 'bought'; guestPass: GuestPass }
  /** By now the guest is about to buy another, and has to be told that this one stands. */
  | { outcome: 'other bought'; guestPass: GuestPass; message: string }
  | { outcome: 'free' | 'unknown' };

const tellStanding = ({ pass: { name } }: GuestPass) =>
  `Your earlier payment went through: you have ${name ? `the pass “${name}”` : 'a pass for this space'}. Nothing else was bought.`;

/** Finds out what became of the last purchase for a listing, before `passId` is bought there. Never rejects. */
export async function settleLostPurchase(
  client: GraphQLClient,
  { listingId, passId }: { listingId: string; passId: string },
): Promise<Finding> {
  const earlier = lostPurchases.getState()[listingId];
  if (!earlier) return { outcome: 'free' };
  const passes = await loadPasses(client);
  if (!passes) return { outcome: 'unknown' };

  const guestPass = passes.find(
    (each) => String(each.pass.listingId) === listingId && isPaid(each) && !earlier.has(markOf(each)),
  );
  if (!guestPass) return { outcome: 'free' };
  lostPurchases.setState({ [listingId]: undefined });
  return guestPass.pass.id === passId
    ? { outcome: 'bought', guestPass }
    : { outcome: 'other bought', guestPass, message: tellStanding(guestPass) };
}
