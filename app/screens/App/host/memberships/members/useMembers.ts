import { ActiveOrExpired, GuestPassState, PassType } from '@/core/enums/passes';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { membershipHoldersQuery } from '@/domain/passes/hostPassDocuments';

export const SEGMENTS = ['Active', 'Inactive'] as const;
export type Segment = (typeof SEGMENTS)[number];

const PERIODS = { Active: ActiveOrExpired.ACTIVE, Inactive: ActiveOrExpired.EXPIRED } as const;

/** The people who hold a listing's bundles of hours, or have held them. */
export function useMembers(listingId: number, segment: Segment) {
  const input = { listingId, passType: PassType.FIXED_HOURS, activeOrExpired: PERIODS[segment] };
  const { data, loading, reload } = useFormQuery(membershipHoldersQuery, { variables: { input } });
  const members = data?.passHolders.filter(
    // Whoever has renewed goes on, and is no former member.
    ({ guestPass }) => segment === 'Active' || guestPass.state !== GuestPassState.RENEWED,
  );
  return { members, loading, reload };
}
