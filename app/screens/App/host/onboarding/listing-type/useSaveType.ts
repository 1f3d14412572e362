import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingType } from '@/core/enums/listing';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { mapOnboardingType } from '@/domain/hosting/mapOnboardingType';
import { saveListingType } from '@/domain/listing-settings/saveListingType';

/** Saves what kind of space the listing is. False when it was not saved, which the host then reads. */
export function useSaveType() {
  const { cache } = useApolloClient();
  const [send] = useRepeatableMutation(saveListingType);

  return async function saveType(listingType: ListingType, pressedSaveExit: boolean): Promise<boolean> {
    hideToast();
    const { listingId: id } = onboardingStore.getState();
    const listingId = Number(id);
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data: { listing_type: listingType, pool_id: listingId } } });
    if (hasSignedOut()) return false;
    const words = 'Error saving details, please try again';
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'], words })) {
      Logger.ddReport({
        name: 'Onboarding type',
        message: 'There was an issue saving a listing type',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }

    // The words of the steps are those for the former kind.
    cache.evict({ id: 'ROOT_QUERY', fieldName: 'listingOnboardingScreen' });
    SegmentService.client?.hostSelectedListingType({
      isOutdoor: false,
      listingId,
      globalListingType: mapOnboardingType(listingType).selectTrack,
      pressedSaveExit,
    });
    // Whoever has left meanwhile may be listing another space.
    if (onboardingStore.getState().listingId !== id) return true;
    onboardingStore.getState().setListingType(listingType);
    // Its own name is only for a space of no usual kind.
    if (listingType !== 'other') hostSettingsStore.getState().setCustomListingType(undefined);
    return true;
  };
}
