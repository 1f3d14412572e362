import type { ColorToken } from '../tokens/colors';

export const ListingHealthStatus = {
  NEEDS_WORK: 'NEEDS_WORK',
  GOOD: 'GOOD',
  EXCELLENT: 'EXCELLENT',
} as const;

export type ListingHealthStatus = keyof typeof ListingHealthStatus;

type StatusBadgeLook = { text: string; background: ColorToken; color: ColorToken };

export const STATUS_BADGES: Record<ListingHealthStatus, StatusBadgeLook> = {
  NEEDS_WORK: { text: 'Needs work', background: 'red-100', color: 'red-600' },
  GOOD: { text: 'Good', background: 'green-100', color: 'green-900' },
  EXCELLENT: { text: 'Excellent', background: 'green-100', color: 'green-900' },
};
