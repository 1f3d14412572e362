import type { NavigatorScreenParams } from '@react-navigation/native';
import type { RootRoutes } from '@/core/navigation/routes';
import type { GuestTabRoute } from './GuestTabRoute';
import type { HostAnalyticsRoutes } from './HostAnalyticsRoutes';
import type { HostEarningsRoutes } from './HostEarningsRoutes';
import type { HostHomeRoutes } from './HostHomeRoutes';

/** The tabs of all three host navigators. Each shows five of them; opening one that it lacks does nothing. */
export type HostTabRoute = {
  HostBookingsTab:
    | {
        status?: string | null;
        bookingId?: string | number | null;
        goToReview?: boolean;
        openInitiateRefundModal?: boolean;
        fromReservation?: boolean;
      }
    | undefined;
  HostHomeTab: NavigatorScreenParams<HostHomeRoutes> | undefined;
  MessageTab: GuestTabRoute['ChatTab'];
  CalendarTab: RootRoutes['CalendarScreen'];
  HostTab:
    | NavigatorScreenParams<HostAnalyticsRoutes & HostEarningsRoutes>
    // The tips may have changed. They load anew whenever the tab comes into sight.
    | { updateTips: true }
    | undefined;
  ProTab: { listingId?: string; initialTab?: 'fans' | 'marketing' } | undefined;
  ManageTab: { listingId?: string; showHostingGuideIntro?: boolean } | undefined;
  ProfileTab: GuestTabRoute['ProfileTab'];
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    HostView: NavigatorScreenParams<HostTabRoute> | undefined;
  }
}
