/*
 * Once the profile tab is focused and a link has named a listing, fetches the host's pools and
 * looks for that one. A finished listing is only reported as completed; an unfinished one goes to
 * `resume`.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLazyQuery } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { tellUndone } from '@/core/toast/tellRefusal';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { tellCompleted, type UnfinishedListing } from '@/domain/hosting/unfinished/useResumeListing';
import { isListingFinished } from '@/domain/listings/ListingStatus';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';

/** Goes on with the listing that a link names. Gives whether it is still looking for it. */
export function useResumeFromLink(
  linkedId: string | number | null | undefined,
  resume: (listing: UnfinishedListing) => unknown,
) {
  const profile = useNavigation<BottomTabNavigationProp<GuestTabRoute, 'ProfileTab'>>();
  const isFocused = useIsScreenFocused();
  const request = useLatestRequest();
  // The list on the screen may be older than the listing.
  const [load, { loading }] = useLazyQuery(myPools, {
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });

  const open = useEffectEvent(async (id: string) => {
    // Clearing the param before the load keeps a later focus from opening the same link again,
    // provided `linkedId` comes from it. The load goes on, as the effect has no cleanup.
    profile.setParams({ listingIdForOnboarding: null });
    const isLate = request.begin();
    const { data } = await load();
    // The order matters: a late answer ends here before `tellUndone` can speak of it.
    if (isLate() || tellUndone({ done: !!data })) return;
    const listing = data?.myPoolsQuery?.find((each) => each.id === id);
    // An id that is not among the host's own pools ends silently.
    if (!listing) return;
    if (isListingFinished(listing)) tellCompleted();
    else resume(listing);
  });

  const isDue = !!linkedId && isFocused;
  useEffect(() => {
    // A link may give a number, but `open` compares with `===`, so 42 becomes '42'.
    if (isDue) void open(`${linkedId}`);
  }, [isDue, linkedId]);

  return loading;
}
