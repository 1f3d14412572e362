import { SegmentService } from '@/core/analytics/SegmentService';
import { tickCalendarReview } from './tickCalendarReview';

/** The tabs that several generations of the host's navigator share. Each gives them its own label and dot. */
export const hostTabs = {
  home: { name: 'HostHomeTab', getComponent: () => require('./HostHomeStack').HostHomeStack },
  messages: {
    name: 'MessageTab',
    getComponent: () => require('@/screens/App/messages/chat-tab/ChatScreen').ChatScreen,
    // The tracking plan has no event of the chat's own.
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
