import { color } from '@/components/theme/color';
import { palette } from '@/components/theme/palette';
import type { PerformanceRating } from '@/core/graphql/generated';

export type Rating = PerformanceRating | null | undefined;

export const ratingValues: Record<PerformanceRating, string> = {
  GREAT: 'Great!',
  FAIR: 'Not Bad',
  POOR: 'Needs work',
};

const pillColors: Record<PerformanceRating, string> = {
  GREAT: color.primary,
  FAIR: palette.deepEnd,
  POOR: palette.grayBlue,
};

/** None where there is no rating, or one that only a newer server knows. */
export const ratingWord = (rating: Rating): string | undefined =>
  (rating && ratingValues[rating])?.toUpperCase();

export const getPillColor = (rating: Rating): string => (rating && pillColors[rating]) || color.dim;
