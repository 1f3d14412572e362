export const poolPassesProjectedRevenue = {
  title: 'Projected revenue',
  description: 'What this pass could bring in each month at {{monthlyPrice}}.',
  passholders: { one: '1 passholder', other: '{{count}} passholders' },
  disclaimer: 'An estimate before fees and taxes, not a promise of earnings.',
} as const;
