/*
 * Records in the sheets store that a category's badge was dismissed, under a name that keeps the
 * home page apart from search, as in "nivlo-home" and "nivlo-search".
 */
import { sheetsStore } from '@/core/stores/sheetsStore';

export const categoriesToMarkAsNew = ['nivlo'];
/** The others keep their badge however often they are pressed. */
export const categoriesWithDismissibleBadge: string[] = [];

export const buildOneTimeBadgeName = (category: string, isHomePage?: boolean) =>
  `${category}-${isHomePage ? 'home' : 'search'}`;

export function dismissNewBadge({ category, isHomePage }: { category: string; isHomePage?: boolean }) {
  const name = buildOneTimeBadgeName(category, isHomePage);
  sheetsStore.getState().pushFirstTimeSheet({ name, isDismissed: true });
}
