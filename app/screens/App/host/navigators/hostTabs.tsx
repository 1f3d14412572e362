/*
 * Holds the name, lazily required component and fixed settings of each shared tab, ready to be
 * spread into a navigator's screen. `as const` keeps the names literal, so they can be checked
 * against the route types.
 */
import type { ReactNode } from 'react';
import { UnmountOnBlur } from '@/screens/App/navigation/UnmountOnBlur';

/** The tabs that several generations of the host's navigator share. Each gives them its own label and dot. */
export const hostTabs = {
  home: { name: 'HostHomeTab', getComponent: () => require('./HostHomeStack').HostHomeStack },
  messages: {
    name: 'MessageTab',
    getComponent: () => require('@/screens/App/messages/chat-tab/ChatScreen').ChatScreen,
  },
  calendar: {
    name: 'CalendarTab',
    getComponent: () => require('@/screens/App/host/calendar/Calendar').Calendar,
    initialParams: { isTab: true },
    // `layout` receives the rendered screen as `children`, so the wrapper applies in every
    // navigator that spreads this entry.
    layout: ({ children }: { children: ReactNode }) => <UnmountOnBlur>{children}</UnmountOnBlur>,
  },
  hosting: {
    name: 'HostTab',
    getComponent: () => require('./HostAnalyticsNavigator').HostAnalyticsNavigator,
  },
  manage: {
    name: 'ManageTab',
    getComponent: () => require('@/screens/App/host/manage-tab/ManageTabEntryScreen').ManageTabEntryScreen,
  },
} as const;
