export const basePricing = {
  title: 'First, set your base rate',
  subtitle: "Your base price is the smallest group size pays. You'll price for larger groups next",
  recommended: 'Recommended price',
  mobileRecommended: 'Recommended',
  perHour: 'per hour',
} as const;
