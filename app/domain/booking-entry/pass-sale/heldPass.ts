import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { isKept } from '@/domain/passes/guest-pass/passStates';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';

/** The pass that the guest has for a listing, or has on trial. There is no room for another one beside it. */
export const findHeldPass = (passes: readonly GuestPass[] | undefined, listingId: string | undefined) =>
  passes?.find((each) => String(each.pass.listingId) === listingId && isKept(each));

/** What keeps the guest from buying a pass for the listing, as far as the server can tell. */
export async function findHeldPassProblem(client: GraphQLClient, listingId: string) {
  const answer = await askServer(client, guestPassesQuery, { activeOrExpired: 'ACTIVE' });
  return findHeldPass(answer?.guestPassesV2, listingId) && 'You already have a pass for this space.';
}
