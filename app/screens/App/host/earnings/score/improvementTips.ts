import type { IconName } from 'korvane';
import type { BookabilityCategory } from '@/core/enums/performance';
import {
  type BookabilityCta,
  type BookabilityTodo,
  type ListingBookabilityScore,
  labelOf,
  toIconName,
} from './ListingBookabilityScore';

const TABS = {
  PRICING: 'pricing',
  BOOKING_SUCCESS: 'booking_success',
  LISTING_QUALITY: 'listing_quality',
  BRANDING: 'branding',
  AVAILABILITY: 'availability',
} as const satisfies Record<BookabilityCategory, string>;

export type ImproveTab = 'all_tips' | (typeof TABS)[BookabilityCategory];

type ImprovementTip = {
  icon: IconName;
  pts: number | null;
  title: string;
  description: string;
  cta: BookabilityCta | null;
  highImpact: boolean;
};

/** None for a category that a newer server has added. */
export const getImproveTabForCategory = (category: BookabilityCategory): ImproveTab | undefined =>
  Object.hasOwn(TABS, category) ? TABS[category] : undefined;

/**
 * Points and action become null when missing, so a tip has one form for "none". High impact has to
 * be exactly `true`; null and undefined count as false.
 */
const toTip = ({
  icon,
  title,
  content,
  potentialPoints,
  highImpact,
  cta,
}: BookabilityTodo): ImprovementTip => ({
  icon: toIconName(icon, 'check-circle'),
  pts: potentialPoints ?? null,
  title,
  description: content,
  cta: cta ?? null,
  highImpact: highImpact === true,
});

export function improvementTipsFromBookabilityScore({ categories }: ListingBookabilityScore) {
  // Filled from every category before the loop, so it does not depend on the lookup.
  const tips: { [Tab in ImproveTab]?: ImprovementTip[] } = {
    all_tips: categories.flatMap(({ todos }) => todos.map(toTip)),
  };
  for (const { category, todos } of categories) {
    const tab = getImproveTabForCategory(category);
    if (tab) tips[tab] = todos.map(toTip);
  }
  return tips;
}

/** "All tips" and one for each category, which a server may name twice. */
export function improveTabsOf({ categories }: ListingBookabilityScore) {
  // A map keeps the order of insertion, so "All tips" stays first. For a category named twice the
  // first label stands.
  const tabs = new Map<ImproveTab, string>([['all_tips', 'All tips']]);
  for (const category of categories) {
    const tab = getImproveTabForCategory(category.category);
    if (tab && !tabs.has(tab)) tabs.set(tab, labelOf(category));
  }
  return [...tabs].map(([tab, label]) => ({ tab, label }));
}
