/*
 * Saves the address that a host chose for a listing. The hook's function checks the place and the
 * listing, sends the mutation, and only after success clears the draft, asks for the address as
 * the server wrote it, reports to analytics and refreshes the cached user. The draft store links
 * this to the steps that edit the address: it tells whether there is anything to save, and hears
 * the outcome.
 */
import { metaFormatters } from '@/components/utils/address/metaFormatters';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { CacheKey, refreshCacheForQuery } from '@/core/session/cachedQuery';
import { getMe } from '@/core/session/getMe';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { useAddressDraftStore } from './addressDraftStore';
import { buildPoolLocationSaveInput } from './buildPoolLocationSaveInput';
import { getListingDetailsForLocation, savePoolLocation } from './locationDocuments';
import { isSelected, type SelectedLocation } from './SelectedLocation';

type Options = { listingId?: string | number; pressedSaveExit?: boolean };

/** Whether an address can be a listing's. If not, the host reads why. */
export function checkAddress(place: SelectedLocation) {
  // An empty place gets its own words. One with a description but no postal code passes here and
  // is refused on the next line.
  if (!isSelected(place)) return refuse('Please select a location');
  return !!place.postal_code || refuse('Enter a valid address');
}

export function useSaveAddress() {
  const client = useApolloClient();
  const [send] = useRepeatableMutation(savePoolLocation);

  /** Whether the address is saved. If not, the host reads why. */
  return async (place: SelectedLocation, { listingId, pressedSaveExit = false }: Options) => {
    if (!checkAddress(place)) return false;
    if (!listingId) return refuse('Error saving location', 'Listing not found. Please try again.');
    // Without a choice of the host's, the stored one stays. It may be newer than the one on the screen.
    if (!useAddressDraftStore.getState().places[listingId]) return true;

    // Begun before the request, so that a sign-out during the wait is noticed. The result is then
    // dropped without a toast, and the draft store is left alone.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data: buildPoolLocationSaveInput(place, listingId) } });
    if (hasSignedOut()) return false;
    // Only errors that aren't the server's own refusal are logged, and they get words that invite
    // another try.
    const isUnanswered = !!answer.error && !isServerRefusal(answer.error);
    if (isUnanswered) {
      Logger.ddReport({
        name: 'Onboarding location',
        message: 'There was an issue saving a listing location',
        stacktrace: toLogJson(answer.error, 4),
      });
    }
    const words = isUnanswered ? 'Error saving details, please try again' : 'Error saving location';
    // Leaves before `settle`, so after a refusal the draft is still there and the host can save
    // again.
    if (tellRefusal(answer, { words, mayBeAnything: true })) return false;

    const { settle, hearAddress } = useAddressDraftStore.getState();
    // Must come before the new address is heard. Were the former address still noted, a place
    // chosen in the meantime would be tied to it, and `hearAddress` would drop that place once the
    // server's wording differs, say "1 Main Street" for "1 Main St".
    settle(listingId);
    // Not awaited: the save has succeeded by now, and the host needn't wait for the read.
    void askServer(client, getListingDetailsForLocation, { id: Number(listingId) }, 'no-cache').then(
      (stored) => {
        // A listing without an address is heard as '', which differs from undefined, the store's
        // sign for not known. If the listing itself is missing, nothing is heard.
        if (stored?.myPool && !hasSignedOut()) hearAddress(listingId, stored.myPool.full_address ?? '');
      },
    );
    trackAddress(place, listingId, pressedSaveExit);
    void refreshCacheForQuery({ client, query: getMe, storageKey: CacheKey.Me });
    return true;
  };
}

/**
 * Gives false each time, so that a check can show its reason and fail in one expression.
 */
const refuse = (text1: string, text2?: string) => {
  showToast({ type: ToastTypes.API_ERROR, text1, text2 });
  return false;
};

/** Tells of an address that the server has taken. */
function trackAddress(place: SelectedLocation, listingId: string | number, pressedSaveExit: boolean) {
  // `checkAddress` has already made sure of a postal code, but city, state and country may be
  // missing here.
  const { description, postal_code = '', cityFullDetail, countryFullDetail, stateFullDetail } = place;
  const country = countryFullDetail?.short_name;
  const address = {
    listingCityMetaFormat: metaFormatters.getCity(cityFullDetail?.long_name),
    listingCountryCode: metaFormatters.getCountryCode(country),
    listingStateMetaFormat: metaFormatters.getState(stateFullDetail?.long_name),
    listingZipcodeMetaFormat: metaFormatters.getPostalCode(postal_code, country),
  };
  const { client } = SegmentService;
  client?.hostLeadLocationEntered({
    ...address,
    listingId,
    poolId: listingId,
    email: userStore.getState().user?.email,
    enteredFrom: EnteredFrom.HostOnboardingFlow,
    initialAddressSubmitted: description,
    manuallyEnteredAddress: true,
    utilizedCurrentLocationPrompt: false,
    pressedSaveExit,
  });
  // Carries the same description as the event before, there as the submitted address and here as
  // the confirmed one.
  client?.hostLeadAddressConfirmation({
    ...address,
    listingId,
    hostLeadConfirmedAddress: description,
    pressedSaveExit,
  });
}
