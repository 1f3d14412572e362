/**
 * Keeps the test ids of pills, sheet and vibes in one place for components and tests.
 */
export const QuickFilterTestIds = {
  sheet: 'quick-filter-bottom-sheet',
  close: 'quick-filter-sheet-close',
  reset: 'quick-filter-sheet-reset',
  apply: 'quick-filter-sheet-apply',
  guests: 'quick-filter-guests-filter',
  vibes: 'vibes-filter-grid',
  // Selection changes the id: 'quick-filter-price' becomes 'quick-filter-price-selected'.
  pill: (key: string, isSelected: boolean) => `quick-filter-${key}${isSelected ? '-selected' : ''}`,
  vibe: (slug: string) => `vibes-filter-item-${slug}`,
};
