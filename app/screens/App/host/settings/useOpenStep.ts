/*
 * Opens an onboarding step for an existing listing and fetches the listing again once the host
 * comes back from it. A ref carries that from the press to the next focus and is then reset, so
 * that other focus events cause no request.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';

type Step = `Onboarding_V2_${'AvailabilitySettings' | 'BookingPreferences' | 'InstantBookingOptIn'}`;
type Event = `hostCalendarSettingPressed${'Availability' | 'Reservation' | 'InstantBooking'}Setting`;

/** Opens one of the steps that once listed the space, to change what was answered there. Its save leads back here. */
export function useOpenStep(listingId: string | undefined) {
  const navigation = useNavigation();
  const client = useApolloClient();
  const hasOpened = useRef(false);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (hasOpened.current && listingId) void refreshHostListing(client, listingId);
        hasOpened.current = false;
      }),
    [navigation, client, listingId],
  );

  return (screenName: Step, event: Event) => {
    // Once a press has opened a step, this screen has lost the focus, so a second quick press
    // neither tracks nor navigates again.
    if (!listingId || !navigation.isFocused()) return;
    SegmentService.client?.[event]({ listingId });
    const enteredFrom = EnteredFrom.HostExistingListingManagementV2;
    // Takes over the result of the navigation; a false one leaves the next focus without a
    // refresh.
    hasOpened.current = navigateToOnboardingScreen({ listingId, screenName, enteredFrom });
  };
}
