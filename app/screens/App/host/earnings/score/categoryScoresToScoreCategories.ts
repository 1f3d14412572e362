import { type IconName, ListingHealthStatus } from 'korvane';
import type { BookabilityScoreStatus } from '@/core/enums/performance';
import { type BookabilityCategoryScore, labelOf, toIconName } from './ListingBookabilityScore';

/** A row of the listing's health report. */
export type ScoreCategory = {
  icon: IconName;
  title: string;
  status: ListingHealthStatus;
  description: string;
  warning?: string;
  onPress?(): void;
};

/**
 * `AT_RISK` and `NEEDS_WORK` are absent because the lookup gives `NEEDS_WORK` for a band without
 * an entry, as it does for null.
 */
const HEALTH: { [Status in BookabilityScoreStatus]?: ListingHealthStatus } = {
  GOOD: ListingHealthStatus.GOOD,
  GREAT: ListingHealthStatus.GOOD,
  EXCELLENT: ListingHealthStatus.EXCELLENT,
};

export const mapBookabilityScoreStatusToListingHealthStatus = (
  status?: BookabilityScoreStatus | null,
): ListingHealthStatus => (status && HEALTH[status]) || ListingHealthStatus.NEEDS_WORK;

export const categoryScoresToScoreCategories = (
  categories: readonly BookabilityCategoryScore[],
): ScoreCategory[] =>
  categories.map((category) => {
    const [firstTodo] = category.todos;
    return {
      icon: toIconName(category.icon || firstTodo?.icon, 'call-bell-two-tone'),
      title: labelOf(category),
      status: mapBookabilityScoreStatusToListingHealthStatus(category.statusCode),
      description: category.categoryScoreDescription ?? firstTodo?.content ?? category.statusLabel,
      warning: category.highestImpactOnSearch ? 'Highest impact on search ranking' : undefined,
    };
  });
