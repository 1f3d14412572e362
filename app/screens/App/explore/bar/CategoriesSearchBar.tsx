/*
 * Draws the top row of Explore: a Back button when there is something to go back from, a pill that
 * sums up the search, and the Filters button. The outer component waits for the experiment status
 * and then picks the generation, from which the look, the way Back works and the reaction to a
 * second press on the tab follow. The pill reads place, space type and details from the stores by
 * itself, so it follows changes made elsewhere. Nothing is edited here: the pill and the Filters
 * button open other screens for that.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import { colors, MIN_TARGET, presets, radius, Touchable } from 'korvane';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, SkeletonLoader, SystemGlyphIcon } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { placeName } from '@/core/localization/placeName';
import { useSearchStore } from '@/core/stores/searchStore';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import type { SpaceType } from '@/domain/search/categories/categories';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { MAP_AREA, resetMapPosition, useHasMapMoved } from '@/domain/search/default-search/mapStart';
import { useCategoriesSearchBarBackButton } from '@/domain/search/default-search/useCategoriesSearchBarBackButton';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { searchAddress, searchCentre } from '@/domain/search/searchPlace';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { useWeather } from '@/domain/weather/useWeather';
import { type BadgeSizes, type BarLook, useBarLook } from './barLooks';
import { barStyles } from './barStyles';
import { CategoriesSearchBarSkeleton } from './CategoriesSearchBarSkeleton';
import { openFilters, openFindASpace } from './editSearch';
import { getDetailsText, getKindText } from './summaryTexts';

type Props = {
  /**
   * Not drawn in the bar, only passed on to the filters screen when that opens.
   */
  histogramData?: HistogramData | null;
  showFilters?: boolean;
  /** The space types come with the search: after a failed one there is nothing to wait for. */
  hasSearchFailed?: boolean;
};

/**
 * The effect does nothing on mounting: it returns `resetMapPosition` as its cleanup, which runs
 * when this component goes. It has to stay here, above the early return, since `SearchBar`
 * unmounts whenever the skeleton takes its place.
 */
export function CategoriesSearchBar(props: Props) {
  const { isExperiment, isExperimentLoading } = useExperimentSearchV2Status();

  // A moved map must not outlive Explore, but it does outlive the skeleton that a sign-in brings up.
  useEffect(() => resetMapPosition, []);

  if (isExperimentLoading) return <CategoriesSearchBarSkeleton />;
  return <SearchBar variant={isExperiment ? 'v2' : 'v1'} {...props} />;
}

function SearchBar({
  variant,
  histogramData,
  showFilters,
  hasSearchFailed,
}: Props & { variant: SearchGeneration }) {
  const look = useBarLook(variant);
  const { showBackButton, handleBackPress } = useCategoriesSearchBarBackButton({ variant });
  // In v2 a second press on the tab does the same as Back, even while no Back button is drawn. In
  // v1 the handler is undefined and no listener is added.
  useExploreTabPress(variant === 'v2' ? handleBackPress : undefined);

  return (
    <View style={barStyles.row}>
      {showBackButton && (
        <Touchable aria-label="Back" pressedOpacity={0.5} onPress={handleBackPress} style={styles.back}>
          {look.backIcon}
        </Touchable>
      )}
      <SearchSummary look={look} hasSearchFailed={hasSearchFailed} />
      {showFilters && (
        <Touchable
          aria-label="Filters"
          onPress={() => openFilters(histogramData)}
          style={[barStyles.filters, { boxShadow: look.filtersShadow }]}
        >
          {look.filtersIcon}
        </Touchable>
      )}
    </View>
  );
}

/**
 * Called when the Explore tab is pressed while it shows. Listened to here, so that the navigator loads no
 * search code.
 */
function useExploreTabPress(onSecondPress?: () => void) {
  // The context is undefined outside a navigator, and the bar then simply goes without the
  // listener. The cast holds only while the nearest navigator is the one with the tabs.
  const tab = use(NavigationContext) as BottomTabNavigationProp<ParamListBase> | undefined;

  useEffect(() => {
    if (!onSecondPress) return;
    // The event comes before the navigator acts on it.
    return tab?.addListener('tabPress', () => {
      // A press that comes from another tab finds Explore not yet focused and is ignored, so
      // merely returning to Explore resets nothing.
      if (tab.isFocused()) onSecondPress();
    });
  }, [tab, onSecondPress]);
}

type SearchSummaryProps = { look: BarLook; hasSearchFailed?: boolean };

/** What, where, when and who, in a pill that opens the screen to change them. */
function SearchSummary({ look, hasSearchFailed = false }: SearchSummaryProps) {
  const hasMapMoved = useHasMapMoved();
  const address = useSearchStore((state) => searchAddress(state.cachedLocation));
  // The chosen type is looked up by its slug in the loaded list. If tennis is chosen but only
  // pools are loaded, no type is found, and the label is the place alone.
  const spaceType = useCategoryStore(
    ({ spaceTypes, selectedSpaceType }) =>
      spaceTypes.find(({ space_type }) => space_type.slug === selectedSpaceType?.space_type.slug)?.space_type,
  );
  // Here, because the details also name a day as seen from today.
  const today = useToday(DEVICE_ZONE);
  // The selector gives a finished text, so a change in the input that leaves the text as it was
  // draws nothing anew.
  const details = useListingSearchStore((state) =>
    getDetailsText(state.searchInput?.input ?? {}, look.anyTime),
  );

  // The space type stands before the place, which would jump aside when the type arrives.
  const isKindNamed = useListingSearchStore((state) => !!state.searchInput?.input?.space_type_slug);
  const hasKinds = useCategoryStore((state) => state.hasCategoriesLoaded());
  // All three must hold. Under "All" there is no slug and so no type to wait for, and after a
  // failed search the place is shown without one rather than a skeleton that never ends.
  const isAwaited = isKindNamed && !hasKinds && !hasSearchFailed;

  const place = hasMapMoved ? MAP_AREA : placeName(address);
  // The joiner brings its own spaces: "Pools" and "Austin, TX" become "Pools by Austin, TX" in v1.
  // Once the map has moved, the place gives way to "Map area", and v2 writes "Pools in Map area".
  const label = spaceType ? getKindText(spaceType) + look.joiner + place : place;

  return (
    <Touchable
      aria-label={`Change search: ${label}, ${details}`}
      onPress={openFindASpace}
      style={[barStyles.summary, { borderRadius: look.summaryRadius }]}
    >
      <View style={barStyles.firstLine}>
        {spaceType && look.badge && <SpaceTypeBadge spaceType={spaceType} {...look.badge} />}
        <View style={styles.label}>
          <look.Label numberOfLines={1} aria-hidden={isAwaited} style={isAwaited && styles.hidden}>
            {label}
          </look.Label>
          {isAwaited && <SkeletonLoader width="75%" height={14} style={styles.awaited} />}
        </View>
        {/* A new day must not show yesterday's. */}
        <Weather key={today} look={look} />
      </View>
      <look.Details numberOfLines={1}>{details}</look.Details>
    </Touchable>
  );
}

/**
 * A partner's logo goes before the type's own icon. It is matched by `listing_type`, not by slug,
 * and until a partnership with an icon is found the own icon shows.
 */
function SpaceTypeBadge({ spaceType, size, iconSize, logoSize }: BadgeSizes & { spaceType: SpaceType }) {
  const { partnerships } = useActivePartnerships();
  const logo = findPartnership(partnerships, spaceType.listing_type)?.icon;
  const backgroundColor = spaceType.color ?? colors['background-accent'];

  return (
    <View style={[styles.badge, { width: size, height: size, backgroundColor }]}>
      {logo ? (
        <PartnershipIcon iconUrl={logo} size={logoSize} isCategoryIcon />
      ) : (
        <LagunexSvg icon={spaceType.icon} color={colors.white} width={iconSize} height={iconSize} />
      )}
    </View>
  );
}

function Weather({ look }: { look: BarLook }) {
  // `searchCentre` is called outside the selector, which so returns the stored location itself. A
  // selector that built a new object on each call would look changed every time.
  const { latitude, longitude } = searchCentre(useSearchStore((state) => state.cachedLocation));
  const weather = useWeather({ incomingLat: latitude, incomingLng: longitude });

  // The sun is a fixed sign and says nothing about the forecast. It stands there from the start,
  // and the temperature joins it once there is an answer.
  return (
    <View style={styles.weather}>
      <SystemGlyphIcon name="sunny" size={look.sunSize} color={colors['yellow-500']} />
      {weather && <look.Temperature>{weather.tempWithoutUnit}</look.Temperature>}
    </View>
  );
}

/**
 * While the type is awaited, the label is transparent but still laid out, and the skeleton lies
 * over it without taking room. The pill thus keeps its height when the text appears.
 */
const styles = StyleSheet.create({
  // The button reaches into the screen's margin, because the summary needs the room more.
  back: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    marginLeft: -presets[3],
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1, justifyContent: 'center' },
  hidden: { opacity: 0 },
  awaited: { position: 'absolute', borderRadius: 4 },
  badge: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full, overflow: 'hidden' },
  weather: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
