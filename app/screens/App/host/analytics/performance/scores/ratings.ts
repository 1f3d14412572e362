import { colors } from 'korvane';
import type { PerformanceRating } from '@/core/graphql/generated';

export type Rating = PerformanceRating | null | undefined;

export const ratingValues: Record<PerformanceRating, string> = {
  GREAT: 'Great!',
  FAIR: 'Not Bad',
  POOR: 'Needs work',
};

const pillColors: Record<PerformanceRating, string> = {
  GREAT: colors['accent-500'],
  FAIR: colors['accent-700'],
  POOR: colors['text-tertiary'],
};

/** None where there is no rating, or one that only a newer server knows. */
export const ratingWord = (rating: Rating): string | undefined =>
  (rating && ratingValues[rating])?.toUpperCase();

export const getPillColor = (rating: Rating): string =>
  (rating && pillColors[rating]) || colors['neutralLight-500'];
