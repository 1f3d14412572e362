/*
 * Gives screens a function that reports the press on "contact host" and then opens the message
 * screen for a listing. The press is reported first, even for a listing without an id, but only a
 * listing with an id leads further. Navigation is handed to `afterChatRules` as a callback, so
 * that gate decides when it runs.
 */
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getCheckoutId } from '@/core/session/storedValues';
import { afterChatRules } from '@/domain/account/gate/afterChatRules';
import { withoutBegunVisit } from '@/domain/booking-entry/withoutBegunVisit';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';

type Message = Partial<BookingConfig> & {
  listing?: ListingRecord | EmptyListing;
  /** The message is begun for the guest. */
  autoFillMessage?: boolean;
};

/** Opens a message to the host, which asks about the visit as the guest has chosen it. */
export function useContactHost() {
  const navigation = useAppNavigation();
  const { searchId } = useSearchAnalytics();

  // Takes the listing out of the message, so that what remains is the visit and `autoFillMessage`.
  return async ({ listing, ...message }: Message) => {
    // Without a client, the optional call skips its arguments too, and no checkout id is read.
    SegmentService.client?.userPressedContactHost({
      checkoutId: await getCheckoutId(),
      listingId: listing?.id,
      searchId: searchId.current,
    });
    // Also narrows the type: the time zone below needs a real listing.
    if (!listing?.id) return;

    const visit = withoutBegunVisit(message, listing.time_zone);
    // `poolDetails` and `fromScreen` come after the spread, so they win over fields of the same
    // name in the visit.
    afterChatRules(listing, () =>
      navigation.navigate('ContactHost', { ...visit, poolDetails: listing, fromScreen: 'PoolDetailsLong' }),
    );
  };
}
