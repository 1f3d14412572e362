/** The page's sections, from top to bottom. */
export const listingDetailConfiguration = {
  sectionOrder: [
    'imageGallery',
    'basicInfo',
    'guestInfo',
    'features',
    'premiumFeatures',
    'listingPoolPasses',
    'stickers',
    'locationMap',
    'reviews',
    'hostInfo',
    'instagramPhotos',
    'additionalInfo',
    'report',
  ],
} as const;

export type ListingSection = (typeof listingDetailConfiguration)['sectionOrder'][number];

/** Fewer reviews than this say little, and the page keeps them to itself. */
export const LISTING_DETAIL_MIN_REVIEWS_COUNT = 5;

export function getListingDetailSections(reviewsCount: number, isLoading = false): ListingSection[] {
  const hasReviews = isLoading || reviewsCount >= LISTING_DETAIL_MIN_REVIEWS_COUNT;
  return listingDetailConfiguration.sectionOrder.filter((section) => section !== 'reviews' || hasReviews);
}
