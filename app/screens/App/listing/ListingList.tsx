/*
 * Draws the listing page as one vertical list of sections and lays a message over it when
 * something is wrong. The caller owns the ref, the sections, their rendering and the shared scroll
 * value; the list writes its offset into that value as it moves. The list stays mounted beneath
 * the message, so its scroll position and what was opened in drawn sections are still there once
 * the problem is gone.
 */
import { colors } from 'korvane';
import type { ReactElement, RefObject } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { onListDrag } from '@/components';
import { useIsOffline } from '@/core/useIsOffline';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { findListingProblem, ListingError } from './ListingError';
import type { ListingSection } from './listingDetailConfiguration';

// `inert` takes the sections behind an error out of the browser's Tab order.
const OUT_OF_REACH = { 'aria-hidden': true, inert: true };

type Props = {
  ref: RefObject<FlatList<ListingSection> | null>;
  /**
   * Each name also serves as the row's key, so none may occur twice.
   */
  sections: ListingSection[];
  renderSection(section: ListingSection): ReactElement | null;
  scrollY: SharedValue<number>;
  /**
   * Needed because rows have no heights known beforehand: a scroll to a row not yet measured fails
   * and is reported here.
   */
  onScrollToIndexFailed(info: { index: number }): void;
};

/** The sections, or why there are none. They stay where they are under a lost connection. */
export function ListingList({ ref, sections, renderSection, scrollY, onScrollToIndexFailed }: Props) {
  const problem = findListingProblem(ListingDetailContext.useListingDetailContext(), useIsOffline());
  // Reanimated runs this on the UI thread, so what follows `scrollY` can move without a React
  // render.
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollY.value = event.contentOffset.y;
  });

  // The message is a sibling of the inert view, not its child; inside it, its own buttons would be
  // out of reach too.
  return (
    <View style={styles.page}>
      <View {...(problem && OUT_OF_REACH)} style={styles.page}>
        <Animated.FlatList
          ref={ref}
          data={sections}
          keyExtractor={(section) => section}
          renderItem={({ item }) => renderSection(item)}
          onScroll={onScroll}
          scrollEventThrottle={1}
          onScrollToIndexFailed={onScrollToIndexFailed}
          initialNumToRender={3}
          maxToRenderPerBatch={2}
          // What has been drawn stays: an opened text must not close behind the guest's back.
          windowSize={41}
          removeClippedSubviews={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          style={styles.page}
          {...onListDrag(dismissFavoritesSavedToastOnScroll)}
        />
      </View>
      {problem && (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <ListingError {...problem} />
        </View>
      )}
    </View>
  );
}

/**
 * The white of `page` also backs the message, so the sections don't show through it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 24 },
});
