/*
 * Reports a saved address to analytics as two events, location entered and address confirmed. Both
 * share one set of formatted city, state, country and postal code, so they can't disagree.
 */
import { metaFormatters } from '@/components/utils/address/metaFormatters';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { userStore } from '@/core/stores/userStore';
import type { SelectedLocation } from './SelectedLocation';

/** Tells of an address that the server has taken. */
export function trackAddress(place: SelectedLocation, listingId: string | number, pressedSaveExit: boolean) {
  const { description, postal_code = '', cityFullDetail, countryFullDetail, stateFullDetail } = place;
  // The short name serves twice: as the country code, and to tell the formatter which country's
  // postal code it gets.
  const country = countryFullDetail?.short_name;
  const address = {
    listingCityMetaFormat: metaFormatters.getCity(cityFullDetail?.long_name),
    listingCountryCode: metaFormatters.getCountryCode(country),
    listingStateMetaFormat: metaFormatters.getState(stateFullDetail?.long_name),
    listingZipcodeMetaFormat: metaFormatters.getPostalCode(postal_code, country),
  };
  // Without a client both calls are skipped, and the caller notices nothing.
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
  client?.hostLeadAddressConfirmation({
    ...address,
    listingId,
    hostLeadConfirmedAddress: description,
    pressedSaveExit,
  });
}
