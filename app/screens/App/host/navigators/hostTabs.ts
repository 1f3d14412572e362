/*
 * Holds the tab entries that navigators spread into their screens, and the work that a press on a
 * tab sets off. Screens are required inside `getComponent`, so a tab's module is loaded when the
 * tab is first rendered, not at launch. A press on the calendar also runs `tickCalendarReview`,
 * which reads the first checklist, sends the completed item and stores the server's answer.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { clientRef } from '@/core/graphql/clientRef';
import { ownErrors } from '@/core/graphql/ownErrors';
import { updateListingWakeupChecklist } from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';

/** The tabs that several versions of the host's navigator share. Each adds its own label and dot. */
export const hostTabs = {
  home: { name: 'HostHomeTab', getComponent: () => require('./HostHomeStack').HostHomeStack },
  messages: {
    name: 'MessageTab',
    getComponent: () => require('@/screens/App/messages/chat-tab/ChatScreen').ChatScreen,
    // The tracking plan has no separate event for the chat.
    listeners: { tabPress: () => SegmentService.client?.guestPressedToEnterFavoriteList({}) },
  },
  calendar: {
    name: 'CalendarTab',
    getComponent: () => require('./CalendarTab').CalendarTab,
    initialParams: { isTab: true },
    listeners: { tabPress: () => void tickCalendarReview() },
  },
  hosting: {
    name: 'HostTab',
    getComponent: () => require('./HostAnalyticsNavigator').HostAnalyticsNavigator,
  },
  manage: {
    name: 'ManageTab',
    getComponent: () =>
      require('@/screens/App/host/manage-listing/tab/ManageTabEntryScreen').ManageTabEntryScreen,
  },
} as const;

const REVIEW = WakeupChecklistItemName.ReviewCalendar;

/**
 * Listings whose request has not been answered yet. It is kept outside the store, since nothing on
 * screen depends on it.
 */
const underWay = new Set<string>();

/** Opening the calendar completes "review your calendar" on the pre-season checklist. */
async function tickCalendarReview() {
  const { listingId, items: toDo = [] } = useToDoStore.getState().getFirstChecklist() ?? {};
  const isDue = toDo.some(({ name, isCompleted }) => name === REVIEW && !isCompleted);
  if (!listingId || !isDue || underWay.has(listingId) || !clientRef.client) return;

  underWay.add(listingId);
  const items = [{ name: REVIEW, isCompleted: true }];
  const answer = await clientRef.client
    .mutate({
      mutation: updateListingWakeupChecklist,
      variables: { input: { listingId, items } },
      context: ownErrors.context,
    })
    .catch(() => undefined)
    .finally(() => underWay.delete(listingId));
  const checklist = answer?.data?.updateListingWakeupChecklist;
  // A failed request leaves `answer` undefined, so the store stays as it was and the next press
  // tries again.
  if (checklist?.__typename === 'WakeupChecklist') {
    useToDoStore.getState().updateSingleCheckList(checklist);
  }
}
