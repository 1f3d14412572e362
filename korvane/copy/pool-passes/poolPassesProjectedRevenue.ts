/**
 * Words the revenue estimate. `one` has its number written in, while `other` takes a count: 12
 * gives '12 passholders'.
 */
export const poolPassesProjectedRevenue = {
  title: 'Projected revenue',
  description: 'Each month, at {{monthlyPrice}} a pass.',
  passholders: { one: '1 passholder', other: '{{count}} passholders' },
  disclaimer: 'An estimate, before fees and taxes.',
} as const;
