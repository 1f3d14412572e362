import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getCheckoutId } from '@/core/session/storedValues';
import { useUserStore } from '@/core/stores/userStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';

const FROM_SCREEN = 'PoolDetailsLong';

type Message = {
  listing?: ListingRecord | EmptyListing;
  selectedDate?: BookingConfig['selectedDate'];
  /** The message is begun for the guest. */
  autoFillMessage?: boolean;
};

/** Opens a message to the host, after the chat rules for a guest who has yet to accept them. */
export function useContactHost() {
  const navigation = useAppNavigation();
  const { searchId } = useSearchAnalytics();

  return async ({ listing, ...message }: Message) => {
    SegmentService.client?.userPressedContactHost({
      checkoutId: await getCheckoutId(),
      listingId: listing?.id,
      searchId: searchId.current,
    });
    if (!listing?.id) return;

    const write = () =>
      navigation.navigate('ContactHost', { ...message, poolDetails: listing, fromScreen: FROM_SCREEN });
    const { user } = useUserStore.getState();
    if (!user || user.accept_chat_rules) write();
    else
      navigation.navigate('ChatRules', { fromScreen: FROM_SCREEN, poolDetails: listing, onSuccess: write });
  };
}
