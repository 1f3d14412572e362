import { useAppStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';
import type { TabDot } from '@/screens/App/navigation/tabOptions';

export function useHostTabDots(): Record<'bookings' | 'messages' | 'hosting', TabDot | undefined> {
  const hasUnreadMessages = useAppStore((state) => state.hasUnreadMessages);
  const hasPendingBookings = useUserStore(({ user }) => user?.has_pending_bookings);
  const hasIncompleteListings = useUserStore(({ user }) =>
    Boolean(user?.incomplete_post_onboarding_step_listing_ids?.length),
  );

  return {
    bookings: hasPendingBookings || hasIncompleteListings ? 'alert' : undefined,
    messages: hasUnreadMessages ? 'unread' : undefined,
    hosting: hasIncompleteListings ? 'alert' : undefined,
  };
}
