/*
 * Names a category for display: the server's label, trimmed, or the app's own name where that
 * label is missing or blank, so blanks for `PRICING` read `Pricing`.
 */
import type { BookabilityCategory } from '@/core/enums/performance';
import type { BookabilityCategoryScore } from './ListingBookabilityScore';

export const BOOKABILITY_CATEGORY_LABELS: Record<BookabilityCategory, string> = {
  PRICING: 'Pricing',
  BOOKING_SUCCESS: 'Booking success',
  LISTING_QUALITY: 'Listing quality',
  BRANDING: 'Branding',
  AVAILABILITY: 'Availability',
};

export const labelOf = ({
  category,
  categoryLabel,
}: Pick<BookabilityCategoryScore, 'category' | 'categoryLabel'>) =>
  categoryLabel?.trim() || BOOKABILITY_CATEGORY_LABELS[category];
