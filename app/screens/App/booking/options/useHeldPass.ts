import { ActiveOrExpired, GuestPassState } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';

/** Paid, or about to be: no second one is sold beside it. */
const KEPT: readonly GuestPassState[] = [GuestPassState.PAID, GuestPassState.PENDING, GuestPassState.RENEWED];

/**
 * The pass that the guest has for a listing, or has on trial. Asked for each time the screen comes to the front:
 * they may have bought one on the screens that it opened.
 */
export function useHeldPass(listing: ListingRecord | undefined) {
  const isInFront = useIsScreenFocused();
  const isSignedIn = useUserStore((state) => !!state.user);
  const { data, previousData, loading } = useQuery(guestPassesQuery, {
    variables: { activeOrExpired: ActiveOrExpired.ACTIVE },
    fetchPolicy: 'network-only',
    skip: !listing || !isSignedIn || !isInFront,
  });

  const passes = (data ?? previousData)?.guestPassesV2;
  const heldPass = passes?.find(
    ({ pass, state }) => String(pass.listingId) === listing?.id && KEPT.includes(state),
  );
  return { heldPass, loading: loading && !passes };
}
