/*
 * Holds the wording and icon of each listing badge in one place.
 */
import type { IconName } from '@/components';

export const ListingBadgeKind = { Quality: 0, FanFavorite: 1 } as const;
export type ListingBadgeKind = (typeof ListingBadgeKind)[keyof typeof ListingBadgeKind];

/**
 * Typed by kind, so a kind without an entry does not compile. {{name}} is a slot to fill with the
 * host's name before display.
 */
export const listingBadges: Record<ListingBadgeKind, { title: string; icon: IconName; text: string }> = {
  [ListingBadgeKind.Quality]: {
    title: 'Top Lagunex',
    icon: 'Rating',
    text: '{{name}} is a communicative, experienced, and highly rated host.',
  },
  [ListingBadgeKind.FanFavorite]: {
    title: 'Highly Rebooked',
    icon: 'HeartFilled',
    text: 'This listing is frequented by repeat bookers - guests keep coming back!',
  },
};
