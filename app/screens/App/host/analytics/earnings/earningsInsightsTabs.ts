/** The tabs of the earnings screen, by the names of their routes. */
export const EARNINGS_INSIGHTS_TAB = { Insights: 'Insights', Transactions: 'Transactions' } as const;

export type EarningsInsightsTab = keyof typeof EARNINGS_INSIGHTS_TAB;

export type EarningsInsightsRoutes = Record<EarningsInsightsTab, undefined>;
