/*
 * Asks for a listing's active holders of fixed-hours passes and keeps those whose pass is paid or
 * pending.
 */
import { ActiveOrExpired, GuestPassState, PassType } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { membershipHoldersQuery } from '@/domain/passes/hostPassDocuments';

const ACTIVE: readonly string[] = [GuestPassState.PAID, GuestPassState.PENDING];

/** Those whom the list of members shows as active. */
export function useMembers(listingId: number) {
  const input = { listingId, activeOrExpired: ActiveOrExpired.ACTIVE, passType: PassType.FIXED_HOURS };
  const { data } = useQuery(membershipHoldersQuery, { ...loadAnew, variables: { input } });
  // Gives an empty list while there is no data, whether the query is under way or has failed.
  return data?.passHolders.filter(({ guestPass }) => ACTIVE.includes(guestPass.state)) ?? [];
}
