/*
 * Draws one category tab and reports its measured place to the strip, which needs it to work out
 * how far the tab must slide. The strip decides what is selected, faded or slid, and the tab turns
 * those props into styles that ease from one state to the next. Its width in the row and the width
 * of its coloured pill are separate, so folding changes the pill alone. A press hands back the
 * slug and changes nothing here until new props arrive.
 */
import { colors, Touchable } from 'korvane';
import { memo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { LagunexSvg, moderateScale } from '@/components';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import type { SearchSpaceType, SpaceType } from '@/domain/search/categories/categories';
import { DefaultSpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import { homesAsMansions } from '@/domain/search/categories/replaceText';
import { OneTimeBadge } from './OneTimeBadge';
import { PillLabel } from './PillLabel';
import { pillStyles } from './pillStyles';
import {
  CHEVRON_SIZE,
  FOLDED_TAB_WIDTH,
  PILL_ICON_SIZE,
  PILL_PADDING,
  QUICK_MS,
  SLIDE_MS,
} from './stripLook';
import { usePillTransition } from './usePillTransition';

type Props = {
  category: SearchSpaceType;
  isSelected: boolean;
  /**
   * Set for the other tabs while one is folded; they turn invisible, untouchable and hidden from
   * accessibility, but keep their places.
   */
  shouldFadeOut: boolean;
  index: number;
  /** From this tab to the first one. */
  slideDistance: number;
  /** Once chosen, the tab folds up and slides to the start, to make room for its use cases. */
  showUseCases?: boolean;
  /**
   * Lets the tab for all spaces look chosen while no category is, without being selected: it does
   * not fold.
   */
  highlightAllAsDefault?: boolean;
  onPress(slug: string): void;
  /**
   * Gets the left edge within the row, in the same units as the slide distance.
   */
  onLayout(index: number, offset: number): void;
};

/** The tab keeps its width in the row while its pill folds up, so its neighbours never shift. */
export const CategoryItem = memo(function CategoryItem({
  category: { space_type: spaceType },
  isSelected,
  shouldFadeOut,
  index,
  slideDistance,
  showUseCases = true,
  highlightAllAsDefault = false,
  onPress,
  onLayout,
}: Props) {
  // Until the first measurement this equals the folded width, so a tab that mounts folded starts
  // with a right inset of 0 and not a negative one.
  const [width, setWidth] = useState(FOLDED_TAB_WIDTH);
  const ease = usePillTransition();

  const isAllSpaces = spaceType.slug === DefaultSpaceTypeSlug;
  const isHighlighted = isSelected || (isAllSpaces && highlightAllAsDefault);
  // In the entry form a selected tab is highlighted but stays unfolded and in place.
  const isFolded = isSelected && showUseCases;
  // Just the wording changes: presses and the badge go by the slug.
  const label = homesAsMansions(spaceType.name);

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser measures a covered screen as 0 wide.
    if (layout.width === 0) return;
    setWidth(layout.width);
    // A transform does not alter layout, so this is the tab's place in the row even while it is
    // slid to the start.
    onLayout(index, layout.x);
  }

  // The chosen tab must pass over its neighbours as it slides: at index 2 it gets 998, against 100
  // for the first tab. Among the others an earlier tab lies above a later one. The pill folds by
  // its right inset: a width of 120 and a folded width of 50 would give 70, leaving the first 50
  // coloured.
  return (
    <Animated.View
      aria-hidden={shouldFadeOut}
      onLayout={measure}
      style={[
        shouldFadeOut ? styles.faded : styles.shown,
        {
          zIndex: (isSelected ? 1000 : 100) - index,
          transform: [{ translateX: isFolded ? slideDistance : 0 }],
        },
        ease({ opacity: shouldFadeOut ? SLIDE_MS : QUICK_MS, transform: SLIDE_MS }),
      ]}
    >
      <Touchable
        role="tab"
        aria-label={label}
        aria-selected={isHighlighted}
        accessibilityHint={isSelected ? 'Clears the category' : undefined}
        disabled={isAllSpaces || shouldFadeOut}
        onPress={() => onPress(spaceType.slug)}
        style={pillStyles.target}
      >
        <Animated.View
          style={[
            pillStyles.fill,
            isHighlighted && { backgroundColor: spaceType.color ?? colors['accent-500'] },
            { right: isFolded ? width - FOLDED_TAB_WIDTH : 0, transform: [{ scale: isFolded ? 1.05 : 1 }] },
            ease({ right: SLIDE_MS, transform: QUICK_MS, backgroundColor: QUICK_MS / 2 }),
          ]}
        />
        <Animated.View style={[styles.chevron, { opacity: isFolded ? 1 : 0 }, ease({ opacity: SLIDE_MS })]}>
          <LagunexSvg icon="ChevronLeft" width={CHEVRON_SIZE} color={colors.white} />
        </Animated.View>
        <Animated.View
          style={[
            styles.icon,
            { transform: [{ translateX: isFolded ? CHEVRON_SIZE : 0 }, { scale: isHighlighted ? 1.1 : 1 }] },
            ease({ transform: SLIDE_MS }),
          ]}
        >
          <CategoryIcon spaceType={spaceType} isHighlighted={isHighlighted} />
        </Animated.View>
        <Animated.View
          style={[{ opacity: isFolded ? 0 : 1 }, ease({ opacity: isFolded ? QUICK_MS / 2 : SLIDE_MS })]}
        >
          <PillLabel isHighlighted={isHighlighted}>{label}</PillLabel>
        </Animated.View>
      </Touchable>
      {!isSelected && <OneTimeBadge category={spaceType.slug} isHomePage />}
    </Animated.View>
  );
});

const PARTNER_ICON_SIZE = moderateScale(22);

function CategoryIcon({ spaceType, isHighlighted }: { spaceType: SpaceType; isHighlighted: boolean }) {
  // A partnership that ends or starts while the tab is on screen changes this value, and the icon
  // with it.
  const partnerIcon = usePartnershipStore(
    ({ activePartnerships }) => findPartnership(activePartnerships, spaceType.listing_type)?.icon,
  );
  if (partnerIcon) return <PartnershipIcon iconUrl={partnerIcon} size={PARTNER_ICON_SIZE} isCategoryIcon />;

  // The tab for all spaces swaps drawings here, as its own icon field is not used.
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

/**
 * Faded tabs let touches through, as they still lie in the strip where the use cases appear. The
 * icon box has a fixed width, so a partner's icon of another size does not move the label.
 */
const styles = StyleSheet.create({
  shown: { opacity: 1 },
  faded: { opacity: 0, pointerEvents: 'none' },
  chevron: { position: 'absolute', left: PILL_PADDING - CHEVRON_SIZE / 4 },
  icon: { width: PILL_ICON_SIZE, alignItems: 'center' },
});
