/**
 * Gives the three ratings as values and as a type of the same name; `keyof` works for both because
 * each key equals its value.
 */
export const ListingHealthStatus = {
  NEEDS_WORK: 'NEEDS_WORK',
  GOOD: 'GOOD',
  EXCELLENT: 'EXCELLENT',
} as const;

export type ListingHealthStatus = keyof typeof ListingHealthStatus;
