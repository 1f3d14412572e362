import { presets, Typography } from 'korvane';
import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { DuckNotice } from '@/components/DuckNotice';
import { onListDrag } from '@/components/list/onListDrag';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { ManageCategory } from '@/core/enums/manage';
import { useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { backButton } from '@/platform/backButton';
import { BoostStatusEnum, searchBoostQuery } from '@/screens/App/host/manage-listing/hub/boostDocuments';
import { ManageBoost } from '@/screens/App/host/manage-listing/hub/ManageBoost';
import type { ManageRowItem } from './buildManageRows';
import { isManageSearch } from './itemSearch';
import { type ManageCategoryTab, ManageHeader } from './ManageHeader';
import { ManageList } from './ManageList';
import { ManageSearchField } from './ManageSearchField';

type Props = {
  activeTab: ManageCategory;
  setActiveTab(tab: ManageCategory): void;
  searchQuery: string;
  setSearchQuery(text: string): void;
  isSearchOpen: boolean;
  setIsSearchOpen(isOpen: boolean): void;
  listData: readonly ManageRowItem[];
  listingId: string;
  /** Of the search field. */
  placeholderCopy?: string;
  categories: readonly ManageCategoryTab[];
  /** Scrolls away above the tabs, and makes room for a search. Its margins are its own. */
  listHeader?: ReactElement;
  /** Stands in for all below the header, until there is something to list. */
  placeholder?: ReactElement;
  /** Below the rows. Its margins are its own. */
  listFooter?: ReactElement;
  emptyTodosTabCopy?: string | null;
  /** How many to-dos there are, before any filtering. */
  rawTodosCount: number;
};

/** The hub of one listing, which fills what is left of the screen and scrolls as a whole. */
export function ManageListingContent({
  activeTab,
  setActiveTab,
  searchQuery,
  setSearchQuery,
  isSearchOpen,
  setIsSearchOpen,
  listData,
  listingId,
  placeholderCopy,
  categories,
  listHeader,
  placeholder,
  listFooter,
  emptyTodosTabCopy,
  rawTodosCount,
}: Props) {
  const isSearching = isManageSearch(searchQuery);
  const isToDoTab = activeTab === ManageCategory.Todos;
  const { boost, isKnown, isLoading, retry } = useSearchBoost(Number(listingId), {
    skip: !isToDoTab || !listingId,
  });
  const { scrollProps, onHeadLayout, beginTab, returnToTop } = useTabScroll();

  const closeSearch = () => {
    setSearchQuery('');
    setIsSearchOpen(false);
  };
  const pressBack = useEffectEvent(() => {
    closeSearch();
    return true;
  });
  const takesBack = useIsScreenFocused() && isSearchOpen;
  useEffect(() => (takesBack ? backButton.onPress(() => pressBack()) : undefined), [takesBack]);

  const hasBoostCard = !!boost && boost.status !== BoostStatusEnum.Used;
  const isAllDone = rawTodosCount === 0 && isKnown && !hasBoostCard;

  return (
    <ScrollView
      {...scrollProps}
      stickyHeaderIndices={[1]}
      keyboardShouldPersistTaps="handled"
      {...onListDrag(() => Keyboard.dismiss())}
      style={styles.hub}
      contentContainerStyle={styles.content}
    >
      {/* Hidden rather than gone, so that it comes back as it was. */}
      <View onLayout={onHeadLayout} style={isSearchOpen && styles.hidden}>
        {listHeader}
      </View>
      <View>
        {placeholder ? null : isSearchOpen ? (
          <ManageSearchField
            value={searchQuery}
            placeholder={placeholderCopy}
            count={isSearching ? listData.length : undefined}
            onChange={(text) => {
              returnToTop();
              setSearchQuery(text);
            }}
            onClose={closeSearch}
          />
        ) : (
          <ManageHeader
            activeTab={activeTab}
            tabs={categories}
            onTabChange={(tab) => {
              beginTab();
              setActiveTab(tab);
            }}
            onSearchPress={() => {
              returnToTop();
              setIsSearchOpen(true);
            }}
          />
        )}
      </View>
      {placeholder ?? (
        <>
          {isToDoTab && !isSearching && (
            <View style={styles.inset}>
              {isLoading && <SkeletonLoader height={BOOST_HEIGHT} style={styles.boostSkeleton} />}
              {retry && <LoadFailure message="Your boost did not load." onRetry={retry} />}
              <ManageBoost listingId={Number(listingId)} boostStatusInfo={boost} />
              {isAllDone && !!emptyTodosTabCopy && (
                <View style={styles.allDone}>
                  <Typography color="text-secondary" style={styles.allDoneText}>
                    {emptyTodosTabCopy}
                  </Typography>
                </View>
              )}
            </View>
          )}
          <ManageList data={listData} activeCategory={activeTab} isSearching={isSearching} />
          {isSearching && listData.length === 0 && (
            <View style={styles.nothing}>
              <DuckNotice
                title="Nothing by that name"
                message="Try another word, or look through the tabs."
              />
            </View>
          )}
          {listFooter}
        </>
      )}
    </ScrollView>
  );
}

const BOOST_HEIGHT = 148;

/** Where a listing stands with its boost, asked for anew whenever the host comes back to it. */
function useSearchBoost(listingId: number, { skip }: { skip: boolean }) {
  const { data, loading, error, reload } = useQuery(searchBoostQuery, {
    variables: { listingId },
    skip,
    // Shows what is known while it asks.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  useOnReturn(() => !skip && reload());

  // A server without boosts refuses the question.
  const isKnown = !!data || isServerRefusal(error);
  return {
    boost: data?.searchBoost,
    isKnown,
    isLoading: loading && !data,
    /** Given where it did not load. */
    retry: error && !isKnown ? reload : undefined,
  };
}

/** For a page whose tabs stay at the top once its head has been scrolled away. */
function useTabScroll() {
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const headHeight = useRef(0);

  return {
    scrollProps: {
      ref: scroll,
      scrollEventThrottle: 32,
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = event.nativeEvent.contentOffset.y;
      },
    },
    onHeadLayout(event: LayoutChangeEvent) {
      headHeight.current = event.nativeEvent.layout.height;
    },
    /** The next tab begins at its first row, with the head as it was. */
    beginTab() {
      if (offset.current > headHeight.current)
        scroll.current?.scrollTo({ y: headHeight.current, animated: false });
    },
    returnToTop() {
      scroll.current?.scrollTo({ y: 0, animated: false });
    },
  };
}

const styles = StyleSheet.create({
  hub: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: presets[4] },
  hidden: { display: 'none' },
  inset: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  boostSkeleton: { borderRadius: 20 },
  allDone: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  nothing: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
  allDoneText: { textAlign: 'center' },
});
