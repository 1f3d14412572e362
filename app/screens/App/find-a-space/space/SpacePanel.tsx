import { useSelector } from '@xstate/react';
import { colors, presets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { DefaultSpaceTypeSlug } from '@/domain/search/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { searchFilterStore, useSearchFilterStore } from '@/domain/search/searchFilterStore';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import { selectTypeActive } from '@/screens/App/find-a-space/findASpaceSelectors';
import type { SpaceOption } from './SpaceOption';
import { SpaceTypeCard } from './SpaceTypeCard';
import { SpaceTypeCircle } from './SpaceTypeCircle';

const LOOKS = {
  v1: {
    allSpaces: 'All',
    Option: SpaceTypeCircle,
    columns: 4,
    leastWidth: 75,
    gaps: { columnGap: 0, rowGap: verticalSpacing.midLarge },
  },
  v2: {
    allSpaces: 'All spaces',
    Option: SpaceTypeCard,
    columns: 3,
    leastWidth: 80,
    gaps: { columnGap: presets[2], rowGap: presets[2] },
  },
} as const;

/** The screen's margins and the panel's. */
const AROUND_GRID = 4 * horizontalSpacing.medium;
const WIDE = 600;

const capitalize = (slug: string) => slug.charAt(0).toUpperCase() + slug.slice(1).toLowerCase();

export function SpacePanel({ generation }: { generation: SearchGeneration }) {
  const { interpreter } = useFindASpace();
  const isOpen = useSelector(interpreter, selectTypeActive);
  const chosen = useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey]);
  const spaceTypes = useCategoryStore((state) => state.spaceTypes);
  const partnerships = usePartnershipStore((state) => state.activePartnerships);
  const { allSpaces, Option, columns, leastWidth, gaps } = LOOKS[generation];

  // A name must not be broken in two, on a narrow phone or in large type.
  const { width, fontScale } = useWindowDimensions();
  const room = width - AROUND_GRID + gaps.columnGap;
  const fitting = Math.floor(room / (leastWidth * fontScale + gaps.columnGap));
  const perRow = Math.max(1, Math.min(fitting, width < WIDE ? columns : 2 * columns));
  const optionWidth = Math.floor(room / perRow) - gaps.columnGap;

  function choose(slug?: string) {
    searchFilterStore.getState().updateSingleFilter(FilterSpaceTypeKey, slug);
    interpreter.send({ type: 'update', meta: 'spaceType', data: { isFromFilter: true } });
  }

  const options: Omit<SpaceOption, 'onPress'>[] = [
    {
      name: allSpaces,
      icon: chosen ? 'ALL_not-selected_filter' : 'ALL_selected',
      color: colors['accent-500'],
      selected: !chosen,
    },
    ...spaceTypes
      .filter(({ space_type }) => space_type.slug !== DefaultSpaceTypeSlug)
      .map(({ space_type: { slug, name, icon, color, listing_type } }) => ({
        ...{ slug, name, icon, color, selected: slug === chosen },
        iconUrl: findPartnership(partnerships, listing_type)?.icon,
      })),
  ];

  return (
    <SearchPanel
      open={isOpen}
      onPress={() => interpreter.send({ type: 'select space type' })}
      question="What kind of space?"
      label="Space type"
      value={chosen ? capitalize(chosen) : 'All'}
    >
      <View role="radiogroup" aria-label="Space type" style={[styles.grid, gaps]}>
        {options.map((option) => (
          <View key={option.slug ?? ''} style={{ width: optionWidth }}>
            <Option {...option} onPress={() => choose(option.slug)} />
          </View>
        ))}
      </View>
    </SearchPanel>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
