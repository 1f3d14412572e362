/**
 * Types the parameters of the host's dashboard and earnings screens, all of them optional.
 */
export type HostAnalyticsRoutes = {
  Dashboard:
    | {
        initialListingId?: string;
        initialTab?: 'Manage' | 'Performance' | 'Marketing';
        scrollToReviews?: boolean;
      }
    | undefined;
  Earnings: { poolId?: string; initialInsightsTab?: 'Insights' | 'Transactions' } | undefined;
};
