/*
 * Names the parts of the score query's answer, so that the types follow the generated query, and
 * fills in what the server leaves unusable: a blank label gets the app's own name, an unknown icon
 * a fallback.
 */
import { type IconName, isIconName } from 'korvane';
import { toKebabCase } from '@/components/utils/text/toKebabCase';
import type { BookabilityCategory } from '@/core/enums/performance';
import type { GetListingBookabilityScoreQuery } from '@/core/graphql/generated';

export type ListingBookabilityScore = NonNullable<GetListingBookabilityScoreQuery['listingBookabilityScore']>;
export type BookabilityCategoryScore = ListingBookabilityScore['categories'][number];
export type BookabilityTodo = BookabilityCategoryScore['todos'][number];
export type BookabilityCta = NonNullable<BookabilityTodo['cta']>;
export const BOOKABILITY_CATEGORY_LABELS: Record<BookabilityCategory, string> = {
  PRICING: 'Pricing',
  BOOKING_SUCCESS: 'Booking success',
  LISTING_QUALITY: 'Listing quality',
  BRANDING: 'Branding',
  AVAILABILITY: 'Availability',
};

/**
 * A label of blanks trims to an empty string, which `||` replaces and `??` would keep.
 */
export const labelOf = ({
  category,
  categoryLabel,
}: Pick<BookabilityCategoryScore, 'category' | 'categoryLabel'>) =>
  categoryLabel?.trim() || BOOKABILITY_CATEGORY_LABELS[category];

/** The server writes the names of icons in its own way, and may know more of them than the app. */
export function toIconName(icon: string | null | undefined, fallback: IconName): IconName {
  // `TAG_TWO_TONE` becomes `tag-two-tone`, and `CalendarXTwoTone` becomes `calendar-x-two-tone`.
  const name = toKebabCase(icon ?? '');
  return isIconName(name) ? name : fallback;
}
