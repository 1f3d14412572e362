/*
 * Shows suggested searches for the current place and category in one of four states: placeholders,
 * a failure notice, an empty notice, or the collections and carousels themselves. The hook
 * supplies the data, and the states are tested in that order, so the last two can count on an
 * answer being there. A press on a collection or a carousel's arrow goes to applyDiscoverySearch,
 * which writes the chosen search into the shared stores.
 */
import { colors } from 'korvane';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ListNotice, onListDrag } from '@/components';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { useExperimentSearchV2Carousels } from '@/domain/search/searchV2Experiment';
import { applyDiscoverySearch } from './applyDiscoverySearch';
import { CollectionsRow } from './CollectionsRow';
import { EntryScreenCarouselSkeletonLoader } from './EntryScreenCarouselSkeletonLoader';
import { EntryScreenSkeletonLoader } from './EntryScreenSkeletonLoader';
import { entryStyles } from './entryLook';
import { SearchCarouselSection } from './SearchCarouselSection';
import { useEntryDiscoveryContent } from './useEntryDiscoveryContent';

export function CategoriesEntryScreen() {
  const content = useEntryDiscoveryContent();
  // Collections count as content just while the experiment is on. With it off, an answer of three
  // collections and no listings leads to the empty notice.
  const showsCollections = useExperimentSearchV2Carousels() && content.collections.length > 0;

  if (content.showingFullSkeleton) return <EntryScreenSkeletonLoader />;
  if (content.hasFailed) {
    return (
      <EntryPage>
        <ListNotice
          picture="ErrorNetwork"
          title="Our suggestions didn't load"
          action="Try again"
          onPress={content.retry}
        />
      </EntryPage>
    );
  }
  if (!showsCollections && !content.hasListings) {
    return (
      <EntryPage>
        <ListNotice
          picture="PalmTree"
          title="No suggestions here yet"
          message="Try another place or category, or see what a full search finds."
          action="Search this area"
          onPress={openResults}
        />
      </EntryPage>
    );
  }

  // Another place or category changes the key, so the page is built afresh: back at the top and
  // without its line.
  return (
    <EntryPage key={content.contentKey}>
      {showsCollections && (
        <CollectionsRow collections={content.collections} onCollectionPress={openCollection} />
      )}
      {content.visibleCarousels.map((carousel, place) => (
        <SearchCarouselSection
          // biome-ignore lint/suspicious/noArrayIndexKey: a carousel has no id, and two may share a title
          key={`${carousel.title}-${place}`}
          carousel={carousel}
          onCarouselSearch={applyDiscoverySearch}
        />
      ))}
      <EntryScreenCarouselSkeletonLoader count={content.pendingCarouselCount} />
    </EntryPage>
  );
}

/**
 * Kept outside the component, so that the memoised row gets the same function on each render and
 * can sit out those that merely reveal another carousel.
 */
function openCollection(collection: DiscoveryCollection) {
  applyDiscoverySearch(collection.search_input);
  useCategoriesEntryStore.getState().setSelectedCollection(collection);
}

/**
 * Leaves the search input as it is and just raises the flag, where a collection or a carousel
 * would replace the input first.
 */
const openResults = () => useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);

/** Draws a line below the tabs once it is scrolled. */
function EntryPage({ children }: { children: ReactNode }) {
  const [isScrolled, setIsScrolled] = useState(false);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
      style={[styles.page, isScrolled && styles.scrolled]}
      contentContainerStyle={entryStyles.page}
      {...onListDrag(dismissFavoritesSavedToastOnScroll)}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The line has its width from the start and merely changes colour, so the content does not shift
 * when scrolling begins.
 */
const styles = StyleSheet.create({
  page: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.transparent },
  scrolled: { borderTopColor: colors['border-secondary'] },
});
