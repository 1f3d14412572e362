import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { FAVES_BELL_DEFAULT_REQUIRED_FIELDS } from '@/core/session/authStore';
import { type User, userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { getAddressQuery } from '@/domain/places/getAddressQuery';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { EmptySpaceTypeSubscription } from './EmptySpaceTypeSubscription';
import { joinWaitlist } from './joinWaitlist';
import { ListFooterSpaceTypeSubscription } from './ListFooterSpaceTypeSubscription';
import { mapCategoryToTrack } from './mapCategoryToTrack';
import { useSubscriptionInfo } from './useSubscriptionInfo';
import { useWaitlistStore } from './waitlistStore';
import { getFooterTitle } from './waitlistWords';

type Props = {
  /** Fills an empty list, in place of standing among the results. */
  isEmptyList?: boolean;
  /** The searched place. */
  location?: { latitude?: number; longitude?: number; address?: string };
  searchInput?: Pick<DynamicSearchInput, 'date' | 'start_time' | 'end_time'>;
};

/** Offers to tell the guest when spaces of the selected kind open near the searched place. */
export function SpaceTypeSubscription({ isEmptyList = false, location, searchInput }: Props) {
  const { spaceType, waitlistedUseCase: useCase } = useSubscriptionInfo();
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    requiredKeys: FAVES_BELL_DEFAULT_REQUIRED_FIELDS,
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.JoinWaitlist,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.JoinWaitlist,
  });

  const lat = location?.latitude ?? 0;
  const lng = location?.longitude ?? 0;
  const { data } = useQuery(getAddressQuery, {
    variables: { data: { lat, lng } },
    skip: !lat && !lng,
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  const fullAddress = data?.getAddress || location?.address;

  // A tenth of a degree: a nudge of the map is the same place, another town is not.
  const place = lat || lng ? [lat.toFixed(1), lng.toFixed(1)] : location?.address;
  const key = JSON.stringify([spaceType.slug, useCase?.id, place]);
  const state = useWaitlistStore(({ waitlists }) => waitlists[key]);

  function onAddToWaitlist() {
    const join = (member: User) => void joinWaitlist(member, { key, spaceType, useCase, fullAddress });
    const { user } = userStore.getState();
    if (user?.id) join(user);
    else onNeedsAuthOrCompletion(join);

    SegmentService.client?.userPressedAddMeToWaitlist({
      category: mapCategoryToTrack(spaceType.name),
      // Null for a text that is no date, where `toISOString` would throw.
      date: searchInput?.date ? new Date(searchInput.date).toJSON() : null,
      enteredFromEndOfSearchResult: !isEmptyList,
      enteredFromNoSearchResult: isEmptyList,
      endTime: searchInput?.end_time ?? null,
      startTime: searchInput?.start_time ?? null,
      fullAddress,
    });
  }

  const offer = { onAddToWaitlist, successfullyAdded: !!state?.joined, loading: !!state?.running };
  if (isEmptyList) return <EmptySpaceTypeSubscription {...offer} />;
  return <ListFooterSpaceTypeSubscription {...offer} title={getFooterTitle(spaceType, useCase)} />;
}
