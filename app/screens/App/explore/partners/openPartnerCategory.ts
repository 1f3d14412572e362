/*
 * Selects the partnership's category and, when its slug is limited to one city, moves the search
 * location there.
 */
import { searchStore } from '@/core/stores/searchStore';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import { findPartnerSpaceType } from './findPartnerSpaceType';
import { LIMITED_PARTNER_CATEGORY_SLUGS, PARTNER_CITY } from './partnerPromotion';

export function openPartnerCategory(partnership: Partnership) {
  // A partnership with no matching category still calls `setSearchSpaceType`, with undefined, but
  // leaves the location alone.
  const slug = findPartnerSpaceType(partnership)?.space_type.slug;
  setSearchSpaceType(slug);
  if (slug && LIMITED_PARTNER_CATEGORY_SLUGS.includes(slug))
    searchStore.getState().setCachedLocation({ ...PARTNER_CITY, manualSearch: true });
}
