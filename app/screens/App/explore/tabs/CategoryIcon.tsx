/*
 * Chooses the picture for a category. The icon of an active partnership for its listing type goes
 * first, then the drawing for all spaces, then the category's own icon.
 */
import { colors } from 'korvane';
import { LagunexSvg, moderateScale } from '@/components';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import type { SpaceType } from '@/domain/search/categories';
import { DefaultSpaceTypeSlug } from '@/domain/search/categoriesConstants';
import { PILL_ICON_SIZE } from './stripLook';

const PARTNER_ICON_SIZE = moderateScale(22);

export function CategoryIcon({ spaceType, isHighlighted }: { spaceType: SpaceType; isHighlighted: boolean }) {
  // Selecting just the icon spares a render when something else in the partnership store changes.
  const partnerIcon = usePartnershipStore(
    ({ activePartnerships }) => findPartnership(activePartnerships, spaceType.listing_type)?.icon,
  );
  if (partnerIcon) return <PartnershipIcon iconUrl={partnerIcon} size={PARTNER_ICON_SIZE} isCategoryIcon />;

  // All spaces has a separate drawing for each state, while other categories keep one drawing and
  // turn white when highlighted.
  const allSpacesIcon = isHighlighted ? 'ALL_selected' : 'ALL_not-selected_filter';
  return (
    <LagunexSvg
      icon={spaceType.slug === DefaultSpaceTypeSlug ? allSpacesIcon : spaceType.icon}
      width={PILL_ICON_SIZE}
      height={PILL_ICON_SIZE}
      color={isHighlighted ? colors.white : (spaceType.color ?? colors['accent-500'])}
    />
  );
}
