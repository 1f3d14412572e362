/*
 * Shows one carousel of listings: a heading with an optional subtitle, an arrow that opens the
 * whole search, and a row of cards that stops at one card at a time. The arrow hands the
 * carousel's own search input to the parent unchanged. Card width follows the window, and the
 * slots, the snapping and the list's position arithmetic all derive from it, so they have to
 * change together.
 */
import { colors, Icon, MIN_TARGET, radius, Touchable, Typography } from 'korvane';
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { StaticListViewCard } from '@/domain/results/card/StaticListViewCard';
import type { DiscoveryCarousel, DiscoverySearchInput } from '@/domain/search/discovery';
import { CategoriesEntryScreenTestIds } from './CategoriesEntryScreenTestIds';
import {
  CAROUSEL_ARROW_BUTTON_SIZE,
  CAROUSEL_ARROW_ICON_SIZE,
  CAROUSEL_CARD_GAP,
  ENTRY_INSET,
  entryStyles,
  useCarouselListingCardWidth,
} from './entryLook';

type Props = { carousel: DiscoveryCarousel; onCarouselSearch(searchInput: DiscoverySearchInput): void };

export const SearchCarouselSection = memo(function SearchCarouselSection({
  carousel,
  onCarouselSearch,
}: Props) {
  // Stays above the early return, because React needs the same hooks to run on each render, even
  // when the carousel turns out to be empty.
  const cardWidth = useCarouselListingCardWidth();
  const { title, subtitle, pools, search_input } = carousel;
  // Without listings the heading and arrow go too, rather than standing over an empty row.
  if (pools.length === 0) return null;

  // The distance from one card's start to the next. If the gap and inset were 20 and the peek 24,
  // a window 390 wide would give cards of 326 and a step of 346, with the third slot at 692.
  const step = CAROUSEL_CARD_GAP + cardWidth;

  // Each slot is exactly one step wide with its gap inside, so the list can compute positions
  // without measuring. A separator or a left padding on the content would make those offsets
  // wrong. The window of 3 keeps about one screen's width of cards ready on either side.
  return (
    <View testID={CategoriesEntryScreenTestIds.carouselSection} style={entryStyles.section}>
      <View style={entryStyles.header}>
        <View style={entryStyles.headerWords}>
          <Typography role="heading" variant="title" size="sm" emphasized>
            {title}
          </Typography>
          {!!subtitle && (
            <Typography size="sm" color="text-secondary">
              {subtitle}
            </Typography>
          )}
        </View>
        <Touchable
          testID={CategoriesEntryScreenTestIds.carouselArrow}
          aria-label={`See all: ${title}`}
          onPress={() => onCarouselSearch(search_input)}
          style={styles.arrowTarget}
        >
          <View style={styles.arrow}>
            <Icon name="caret-right" width={CAROUSEL_ARROW_ICON_SIZE} color="text-primary" />
          </View>
        </Touchable>
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        // The phone snaps by the interval; a browser only pages, to the edge of a slot.
        pagingEnabled
        snapToInterval={step}
        decelerationRate="fast"
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        windowSize={3}
        data={pools}
        keyExtractor={({ id }) => id}
        getItemLayout={(_, index) => ({ index, length: step, offset: step * index })}
        renderItem={({ item, index }) => (
          <View style={[styles.slot, { width: step }]}>
            <StaticListViewCard
              listing={item}
              position={index}
              badgeName="quality"
              shrinkTo={cardWidth}
              applyCarouselStyles
            />
          </View>
        )}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
});

/**
 * The touch area has the minimum target size while the visible disc has its own; aligning it to
 * the end keeps the disc on the screen's right margin.
 */
const styles = StyleSheet.create({
  arrowTarget: { width: MIN_TARGET, height: MIN_TARGET, alignItems: 'flex-end', justifyContent: 'center' },
  arrow: {
    width: CAROUSEL_ARROW_BUTTON_SIZE,
    height: CAROUSEL_ARROW_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['gray-3'],
  },
  // The gap before the first card is the screen's margin.
  slot: { paddingLeft: CAROUSEL_CARD_GAP },
  cards: { paddingRight: ENTRY_INSET },
});
