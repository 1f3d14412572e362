/** The tabs under the hosting dashboard's listing. Links ask for them by these names. */
export type DashboardTabs = {
  Manage: undefined;
  Performance: { scrollToReviews?: boolean } | undefined;
  Marketing: undefined;
};
