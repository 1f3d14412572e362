/**
 * Holds the test IDs that the entry components put on their views; as constants, they let a test
 * and a component share one spelling.
 */
export const CategoriesEntryScreenTestIds = {
  collectionCard: 'categories-entry-collection-card',
  collectionsRow: 'categories-entry-collections-row',
  carouselSection: 'categories-entry-carousel-section',
  carouselArrow: 'categories-entry-carousel-arrow',
  collectionResultsHeader: 'categories-entry-collection-results-header',
  entryScreenSkeleton: 'categories-entry-screen-skeleton',
  carouselSkeleton: 'categories-entry-carousel-skeleton',
} as const;
