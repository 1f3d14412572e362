import { ActiveOrExpired } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { findHeldPass } from '@/domain/booking-entry/pass-sale/heldPass';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';

/**
 * The pass that the guest has for a listing, or has on trial. Asked for each time the screen comes to the front:
 * they may have bought one on the screens that it opened. Null for none, undefined until the server has said so.
 */
export function useHeldPass(listing: BookedListing | undefined) {
  const isInFront = useIsScreenFocused();
  const isSignedIn = useUserStore((state) => !!state.user);
  const { data, previousData, loading } = useQuery(guestPassesQuery, {
    variables: { activeOrExpired: ActiveOrExpired.ACTIVE },
    fetchPolicy: 'network-only',
    skip: !listing || !isSignedIn || !isInFront,
    context: ownErrors.context,
  });

  const passes = (data ?? previousData)?.guestPassesV2;
  const isKnown = !!passes || !isSignedIn;
  return {
    heldPass: findHeldPass(passes, listing?.id) ?? (isKnown ? null : undefined),
    loading: loading && !passes,
  };
}
