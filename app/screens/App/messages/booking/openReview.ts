import { RootNavigation } from '@/core/navigation/RootNavigation';

/** Each side has a screen of its own for it. */
export function openReview(bookingId: string, isHost: boolean, afterReview?: () => void) {
  if (isHost) {
    RootNavigation.navigate('HostBookingReview', { bookingPendingReviewOrId: bookingId, afterReview });
  } else {
    RootNavigation.navigate('Reviews', { bookingId, fromScreen: 'ConversationScreen', afterReview });
  }
}
