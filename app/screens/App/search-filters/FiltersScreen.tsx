/*
 * Shows the filters of the chosen space type, with a header that closes the screen and a footer
 * that counts and applies. The screen makes one count actor, one set of pending calls and one
 * edits object that holds both, and hands these down. A change goes through `edits.change` into
 * the filter store and on to the actor; the header's badge, the footer and the chosen space type
 * are read back from the store, the total from the actor. Only `edits.apply` passes a search to
 * the route's `onChange`; leaving in another way puts the earlier filters back.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useActorRef, useSelector } from '@xstate/react';
import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { useDeferredValue, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActorRefFrom } from 'xstate';
import { horizontalSpacing, ListNotice, moderateScale, ScreenLayout, SkeletonLoader } from '@/components';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import { createPendingCalls, type PendingCalls } from '@/core/debounce';
import { useApolloClient } from '@/core/graphql/hooks';
import type { RootStackParamList } from '@/core/navigation/routes';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { CountButton } from '@/domain/search/count/CountButton';
import { filterMachine } from '@/domain/search/count/filterMachine';
import { SEARCH_FOOTER_HEIGHT, SearchFooter } from '@/domain/search/count/SearchFooter';
import { showListingsLabel } from '@/domain/search/count/showListingsLabel';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { createFilterEdits, type FilterEdits } from './createFilterEdits';
import { FiltersList } from './FiltersList';
import { getShownFilters } from './generations';

/** Every filter that the server knows for the chosen space type, and how many listings they leave. */
export function FiltersScreen({ generation }: { generation: SearchGeneration }) {
  const { params } = useRoute<RouteProp<RootStackParamList, 'CategoriesFiltersScreen'>>();
  const { input, extraParams, location, histogramData, onChange } = params;
  const client = useApolloClient();
  // The actor is made on the first render and stops when the screen unmounts. Its input is read at
  // that moment only, so later route params don't reach it.
  const counter = useActorRef(filterMachine, { input: { input, client, location, extraParams } });
  // React calls `createPendingCalls` once, as the initial state. The same object has to reach the
  // context, the footer and `edits`: `edits` flushes or cancels what the widgets below have
  // delayed, and the footer watches whether anything still waits.
  const [pendingEdits] = useState(createPendingCalls);
  // Kept in state because the object remembers the filters of the opening and whether the guest
  // has already left. Made anew on a later render, it would take edited filters for the opening
  // ones, and a discard would keep the edits. It also keeps the `generation` and `onChange` of the
  // first render.
  const [edits] = useState(() => createFilterEdits({ generation, counter, pendingEdits, onChange }));
  // Going back by the phone's button drops the edits, too: Explore's pills read the same store. So does a link, whose
  // search Explore would otherwise make of them.
  useLayoutEffect(() => edits.discard, [edits]);

  // `loading` alone doesn't hide anything: the skeleton and the footer's loading state both need
  // `hasFilters` to be false as well, so a refresh behind a visible list leaves that list in
  // place.
  const { loading, retry } = useRefreshSearchFilters(true);
  // The pressed choice shows at once, and the list of its filters right after.
  const spaceType = useDeferredValue(
    useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey]),
  );
  // State without a setter, so this stays the space type of the first render, the one the route's
  // histogram is used for. Choosing another type withholds the histogram, and coming back to this
  // one shows it again.
  const [openingType] = useState(spaceType);
  // Looked up by the deferred space type, not the newest one, so that the definitions and the
  // `spaceType` given to the list belong together in each render.
  const definitions = useAllSearchFiltersStore((state) => state.searchFiltersForSpaceType(spaceType));
  const filters = getShownFilters(generation, definitions);
  const hasFilters = filters.length > 0;

  // Starts with the current value, so filters that are known at the first render don't cause a
  // second count. Only a step from false to true does, as when the definitions arrive after the
  // opening.
  const hadFilters = useRef(hasFilters);
  useEffect(() => {
    // A count from before the filters arrived knew neither the earlier choice nor the defaults.
    if (hasFilters && !hadFilters.current) counter.send({ type: 'updateWithoutTrackingImmediate' });
    // Has to come after the check, which compares with the previous run. If the filters vanish and
    // come back, the step from false to true counts again.
    hadFilters.current = hasFilters;
  }, [hasFilters, counter]);

  return (
    <PendingCallsContext value={pendingEdits}>
      <ScreenLayout
        preset="fixed"
        hideHeader
        footer={
          <FiltersFooter
            generation={generation}
            counter={counter}
            edits={edits}
            pendingEdits={pendingEdits}
            hasFilters={hasFilters}
            isLoading={loading && !hasFilters}
          />
        }
      >
        <FiltersHeader onClose={edits.close} />
        {hasFilters ? (
          <FiltersList
            generation={generation}
            filters={filters}
            spaceType={spaceType}
            location={location}
            // The prices of another space type would end its slider too early.
            histogramData={spaceType === openingType ? histogramData : undefined}
            onFilterChange={edits.change}
          />
        ) : (
          <FiltersStandIn isLoading={loading} onRetry={retry} />
        )}
      </ScreenLayout>
    </PendingCallsContext>
  );
}

type FiltersFooterProps = {
  generation: SearchGeneration;
  counter: ActorRefFrom<typeof filterMachine>;
  edits: FilterEdits;
  pendingEdits: PendingCalls;
  hasFilters: boolean;
  /**
   * True only while nothing can be shown yet; a refresh of known filters doesn't set it.
   */
  isLoading: boolean;
};

/**
 * Subscribes to the count and to the pending calls here rather than in the screen, so that a new
 * total or a waiting edit renders the footer again without the list.
 */
function FiltersFooter({
  generation,
  counter,
  edits,
  pendingEdits,
  hasFilters,
  isLoading,
}: FiltersFooterProps) {
  // The selector returns the number itself, so a store change that leaves the number alike doesn't
  // render the footer again.
  const activeCount = useSearchFilterStore((state) => state.activeFilterCount());
  const isCounting = useSelector(counter, (state) => state.matches('searching'));
  // Both functions are passed without their object, so they have to work without `this`. While an
  // edit waits, the label below drops its total, even though the actor may still be idle with the
  // old one.
  const isEditing = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting);
  // The last count says nothing of a change that is still to be counted, nor of filters that are not known.
  const total = useSelector(counter, (state) =>
    state.matches('idle') && !state.context.hasFailed ? state.context.total : undefined,
  );

  return (
    <SearchFooter
      clearLabel={activeCount > 0 ? `Clear filters (${activeCount})` : 'Clear'}
      onClear={edits.clear}
    >
      <CountButton
        label={getLabel(generation, hasFilters && !isEditing ? total : undefined)}
        isCounting={isCounting || isLoading}
        onPress={edits.apply}
      />
    </SearchFooter>
  );
}

/**
 * An unknown total goes to `showListingsLabel` in both generations. With a known one, the older
 * generation gets "Show 1 listing" for 1, "Show 3 listings" for 3 and "Show 0 listings" for 0.
 */
const getLabel = (generation: SearchGeneration, total?: number) =>
  generation === 'v2' || total === undefined
    ? showListingsLabel(total)
    : `Show ${pluralize('listing', total, true)}`;

/**
 * The side that holds the badge is drawn even when no filter is active, since its width balances
 * the close button's side. `onClose` restores the filters before it goes back.
 */
function FiltersHeader({ onClose }: { onClose(): void }) {
  const activeCount = useSearchFilterStore((state) => state.activeFilterCount());

  return (
    <View style={styles.header}>
      <View style={[styles.headerSide, styles.closeSide]}>
        <HeaderButton aria-label="Close" onPress={onClose}>
          <NavGlyph name="close" />
        </HeaderButton>
      </View>
      <Text role="heading" preset="headline">
        Filters
      </Text>
      <View style={styles.headerSide}>
        {activeCount > 0 && (
          <View role="img" aria-label={`${activeCount} active`} style={styles.badge}>
            <Text preset="caption" weight="semibold" color="white" style={styles.count}>
              {activeCount}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/** In the place of the list, while no filter is known. */
function FiltersStandIn({ isLoading, onRetry }: { isLoading: boolean; onRetry(): void }) {
  // Loading comes first, so a retry replaces the notice with the skeleton. The notice stands for
  // each case of no filters after loading, an empty answer included.
  if (isLoading) return <FiltersSkeleton />;
  return (
    <View style={styles.failure}>
      <ListNotice
        picture="ErrorNetwork"
        title="We couldn't load the filters"
        action="Try again"
        onPress={onRetry}
      />
    </View>
  );
}

/**
 * These names serve only as React keys and are not shown; their number sets how many placeholder
 * sections appear.
 */
const SECTIONS = ['price', 'distance', 'amenities'];

/**
 * `accessible` joins the placeholders into one element, so a screen reader reads the label once
 * instead of stopping at each block.
 */
const FiltersSkeleton = () => (
  <View accessible aria-label="Loading the filters" aria-busy style={styles.skeleton}>
    {SECTIONS.map((section) => (
      <View key={section} style={styles.section}>
        <SkeletonLoader width="45%" height={22} style={styles.line} />
        <SkeletonLoader width="100%" height={112} style={styles.block} />
      </View>
    ))}
  </View>
);

/**
 * Height and least width of the badge: a single digit sits in a circle, and a longer number widens
 * it to a pill.
 */
const BADGE_SIZE = moderateScale(24);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  // Both sides grow alike, so that the title stands in the middle.
  headerSide: { flex: 1, flexDirection: 'row', paddingHorizontal: presets[2] },
  closeSide: { paddingLeft: horizontalSpacing.midLarge, paddingVertical: presets[2], overflow: 'hidden' },
  badge: {
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['blackAlpha-full'],
  },
  count: { paddingHorizontal: presets[1] },
  failure: { flex: 1, paddingHorizontal: presets[4], paddingBottom: SEARCH_FOOTER_HEIGHT },
  skeleton: { gap: presets[6], paddingVertical: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[3] },
  line: { borderRadius: radius.sm },
  block: { borderRadius: radius.lg },
});
