/**
 * Types the optional parameters of the earnings home and ledger.
 */
export type HostEarningsRoutes = {
  EarningsHome: { initialListingId?: string } | undefined;
  EarningsLedger: { initialInsightsTab?: 'Insights' | 'Transactions' } | undefined;
};
