/*
 * Derives the tabs' dots from three stores and the host's open listing steps. `alert` stands for
 * something the host has to act on, `unread` for something not yet seen, and undefined for no dot.
 * Each value is read through a selector, so the tab bar follows the stores without any event of
 * its own.
 */
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { useAppStore } from '@/core/stores/appStore';
import { isWakeUpViewed, useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { useHasOpenSteps } from '@/domain/hosting/to-dos/useHasOpenSteps';
import type { TabDot } from '@/screens/App/navigation/tabOptions';

type DottedTab = 'bookings' | 'messages' | 'calendar' | 'hosting';

export function useHostTabDots(): Record<DottedTab, TabDot | undefined> {
  const hasUnreadMessages = useAppStore((state) => state.hasUnreadMessages);
  const hasPendingBookings = useUserStore(({ user }) => user?.has_pending_bookings);
  const hasIncompleteListings = useHasOpenSteps();
  // Not the badge from the store, which may belong to the device's last user.
  const hasUnseenMarketing = useSheetsStore(() => !isWakeUpViewed());
  const isCalendarDue = useIsCalendarReviewDue();

  // Where both reasons apply to `hosting`, `alert` wins: open steps together with unseen marketing
  // give `alert`.
  return {
    bookings: hasPendingBookings || hasIncompleteListings ? 'alert' : undefined,
    messages: hasUnreadMessages ? 'unread' : undefined,
    calendar: isCalendarDue ? 'unread' : undefined,
    hosting: hasIncompleteListings ? 'alert' : hasUnseenMarketing ? 'unread' : undefined,
  };
}

/** Due only when no listing has first steps left to do. */
const useIsCalendarReviewDue = () =>
  useToDoStore(({ listings, getFirstChecklist }) => {
    const checklist = getFirstChecklist();
    // A checklist without the review item counts as not reviewed.
    const isReviewed = checklist?.items.some(
      ({ name, isCompleted }) => name === WakeupChecklistItemName.ReviewCalendar && isCompleted,
    );
    return listings.length === 0 && !!checklist && !isReviewed;
  });
