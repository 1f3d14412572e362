export type HostAnalyticsRoutes = {
  Dashboard:
    | {
        initialListingId?: string;
        initialTab?: 'Manage' | 'Performance' | 'Marketing';
        linkHandlingID?: unknown;
        scrollToReviews?: boolean;
      }
    | undefined;
  Earnings: { initialInsightsTab?: 'Insights' | 'Transactions' } | undefined;
};
