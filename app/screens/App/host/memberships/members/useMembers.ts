import { ActiveOrExpired, GuestPassState, PassType } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { membershipHoldersQuery } from '@/domain/passes/hostPassDocuments';

export const SEGMENTS = ['Active', 'Inactive'] as const;
export type Segment = (typeof SEGMENTS)[number];

const PERIODS = { Active: ActiveOrExpired.ACTIVE, Inactive: ActiveOrExpired.EXPIRED } as const;

/** The people who hold a listing's bundles of hours, or have held them. */
export function useMembers(listingId: number, segment: Segment) {
  const input = { listingId, passType: PassType.FIXED_HOURS, activeOrExpired: PERIODS[segment] };
  const { data, loading, reload } = useQuery(membershipHoldersQuery, { ...loadAnew, variables: { input } });
  useOnReturn(reload);
  const members = data?.passHolders.filter(
    // Whoever has renewed goes on, and is no former member.
    ({ guestPass }) => segment === 'Active' || guestPass.state !== GuestPassState.RENEWED,
  );
  return { members, loading, reload };
}
