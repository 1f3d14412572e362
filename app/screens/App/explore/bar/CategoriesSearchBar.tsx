import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import { MIN_TARGET, presets, Touchable } from 'korvane';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { resetMapPosition } from '@/domain/search/default-search/mapStart';
import { useCategoriesSearchBarBackButton } from '@/domain/search/default-search/useCategoriesSearchBarBackButton';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { useBarLook } from './barLooks';
import { barStyles } from './barStyles';
import { CategoriesSearchBarSkeleton } from './CategoriesSearchBarSkeleton';
import { openFilters } from './editSearch';
import { SearchSummary } from './SearchSummary';

type Props = {
  histogramData?: HistogramData | null;
  showFilters?: boolean;
  /** The space types come with the search: after a failed one there is nothing to wait for. */
  hasSearchFailed?: boolean;
};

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
  const tab = use(NavigationContext) as BottomTabNavigationProp<ParamListBase> | undefined;

  useEffect(() => {
    if (!onSecondPress) return;
    // The event comes before the navigator acts on it.
    return tab?.addListener('tabPress', () => {
      if (tab.isFocused()) onSecondPress();
    });
  }, [tab, onSecondPress]);
}

const styles = StyleSheet.create({
  // The button reaches into the screen's margin, because the summary needs the room more.
  back: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    marginLeft: -presets[3],
    alignItems: 'center',
    justifyContent: 'center',
  },
});
