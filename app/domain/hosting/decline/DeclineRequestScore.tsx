/*
 * Closes the decline flow with the listing's score, some advice and two ways into the listing's
 * settings. The listing comes from the reservation in the flow's context, and its id feeds both
 * the score and the navigation. Either footer button refreshes the reservation and closes the
 * sheet before it goes anywhere.
 */
import { useAppNavigation } from '@/components';
import type { TargetScreen } from '@/core/enums/manage';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useProTab } from '@/core/stores/appStore';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { setIdempotencyKeyMutation } from '@/domain/hosting/manage/manageListingDocuments';
import { navigateFromTargetScreen } from '@/domain/hosting/manage/navigateFromTargetScreen';
import { useDeclineFlow } from './DeclineFlow';
import { ListingScore } from './ListingScore';

/** The request is declined: what that does to the listing, and how to get fewer that don't suit. */
export function DeclineRequestScore() {
  const { reservation, dismissSheet, refreshReservation } = useDeclineFlow();
  const navigation = useAppNavigation();
  const isProTab = useProTab();
  const [setIdempotencyKey] = useMutation(setIdempotencyKeyMutation, ownErrors);
  const listing = reservation.poolPrivate;
  // An id of 2 becomes '2', and a reservation without a listing gives ''. The score then shows a
  // notice, and the buttons below only close the sheet.
  const listingId = String(listing?.id ?? '');

  // Returns the handler instead of running it, so calling it while rendering is harmless: nothing
  // happens until the press.
  const open = (targetScreen: TargetScreen) => () => {
    // Comes before the dismissal, since it marks the visit as refreshed. Closing then tells the
    // opener of the change without refreshing a second time.
    refreshReservation();
    dismissSheet();
    if (!listingId) return;
    navigateFromTargetScreen({
      targetScreen,
      selectedListingId: listingId,
      selectedListing: { id: listingId, listingType: listing?.listingType },
      navigation,
      setIdempotencyKey,
      isProTab,
    });
  };

  return (
    <HostCancelLayout
      graphic={<ListingScore listingId={listingId} />}
      leftButtonType="close"
      onLeftPress={dismissSheet}
      title="Keep your score up by avoiding declines in the future"
      content={
        <>
          <InfoText
            title="Be on top of your calendar"
            description="Make sure no one requests times that are not available by blocking them out on your calendar."
          />
          <InfoText
            title="Only get requests you want"
            description="Set clear house rules and expectations on your profile so you don't get requests you don't want."
          />
          <InfoText
            title="Switch to instant book!"
            description="Instant book hosts get 66% more bookings on average and only get matched with guests who fit your criteria, no requests needed!"
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Take me to my calendar',
        primaryAction: open('Calendar'),
        secondaryActionLabel: 'Take me to availability settings.',
        secondaryAction: open('Availability'),
      }}
    />
  );
}
