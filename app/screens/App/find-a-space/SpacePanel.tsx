/*
 * Offers the space types as one radio group inside a collapsible panel, in one of two looks picked
 * by the search generation. The types, the partnerships and the current choice come from three
 * stores, while the interpreter says whether the panel is open. A choice goes into the filter
 * store first and is then announced to the interpreter; the new filter value comes back through
 * the store and marks the option. The grid works out its columns from the window's width and the
 * type size, so both looks share the same layout code.
 */
import { useSelector } from '@xstate/react';
import { colors, presets, radius, Text, Touchable, Typography } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, verticalSpacing } from '@/components';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { DefaultSpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore, useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useFindASpace } from './FindASpaceProvider';
import { selectTypeActive } from './findASpaceSelectors';
import { SpaceTypeIcon } from './SpaceTypeIcon';

/** A space type on offer, or all of them. */
type SpaceOption = {
  /** Absent for all spaces. */
  slug?: string;
  name: string;
  /**
   * For all spaces this name changes with the choice; for a type it comes from its record and
   * stays the same.
   */
  icon?: string | null;
  /**
   * Without one, the options fall back to accent-500 wherever they would have used it.
   */
  color?: string | null;
  /** A partner's own picture. */
  iconUrl?: string | null;
  /**
   * Drives both the look and aria-checked. With a chosen slug that matches no record, it is false
   * for every option.
   */
  selected: boolean;
  onPress(): void;
};

/**
 * What differs between the generations. Both Option components take the same SpaceOption props, so
 * the grid can render either. The leastWidth is meant for a font scale of 1 and grows with it, and
 * columns is the upper limit on a window narrower than WIDE.
 */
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
/**
 * From this window width on, the limit on columns doubles: 4 becomes 8 in v1, and 3 becomes 6 in
 * v2.
 */
const WIDE = 600;

export function SpacePanel({ generation }: { generation: SearchGeneration }) {
  const { interpreter } = useFindASpace();
  const isOpen = useSelector(interpreter, selectTypeActive);
  const chosen = useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey]);
  const spaceTypes = useCategoryStore((state) => state.spaceTypes);
  const partnerships = usePartnershipStore((state) => state.activePartnerships);
  const { allSpaces, Option, columns, leastWidth, gaps } = LOOKS[generation];

  // A name must not be broken in two, on a narrow phone or in large type.
  const { width, fontScale } = useWindowDimensions();
  // One gap is added because n columns have only n - 1 gaps between them. With it, each column can
  // be counted as its width plus one gap. If 320 is left for the grid and the gap is 8, room is
  // 328, and 328 / (80 + 8) gives 3 columns.
  const room = width - AROUND_GRID + gaps.columnGap;
  // Larger type needs wider columns. With 330 of room in v1, a font scale of 1 fits 330 / 75, so 4
  // columns, but a scale of 1.5 fits 330 / 112.5, so 2.
  const fitting = Math.floor(room / (leastWidth * fontScale + gaps.columnGap));
  // At least one column is kept, even when not a single least width fits, so that the division
  // below never gets a zero.
  const perRow = Math.max(1, Math.min(fitting, width < WIDE ? columns : 2 * columns));
  // Rounded down, since a row even slightly too wide would wrap its last option. With a room of
  // 328, a gap of 8 and 3 columns, each option is 109 - 8 = 101 wide, and the row takes 3 * 101 +
  // 2 * 8 = 319 of the 320.
  const optionWidth = Math.floor(room / perRow) - gaps.columnGap;

  // No slug means all spaces and empties the filter. The event carries just a flag and not the
  // slug, so the store has to be written before it is sent.
  function choose(slug?: string) {
    searchFilterStore.getState().updateSingleFilter(FilterSpaceTypeKey, slug);
    interpreter.send({ type: 'update', meta: 'spaceType', data: { isFromFilter: true } });
  }

  // The first entry has no slug and is selected while no type is chosen. The default type is
  // filtered out of the rest, so it gets no option of its own. If the chosen type is not among the
  // records, nothing here is selected and the panel's value is made from the slug instead.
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
      value={options.find(({ selected }) => selected)?.name ?? nameFromSlug(chosen)}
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

/** For a type whose record has not arrived: "Pet park". */
const nameFromSlug = (slug = '') =>
  (slug.charAt(0).toUpperCase() + slug.slice(1).toLowerCase()).replace(/_/g, ' ');

/**
 * Here colour marks the choice: an unselected circle is gray whatever colour its type has. A
 * partner's picture replaces the icon but keeps the same circle behind it.
 */
function SpaceTypeCircle({ name, icon, color, iconUrl, selected, onPress }: SpaceOption) {
  const backgroundColor = selected ? (color ?? colors['accent-500']) : colors['gray-3'];

  return (
    <Touchable role="radio" aria-checked={selected} aria-label={name} onPress={onPress} style={styles.option}>
      <View style={[styles.circle, { backgroundColor }]}>
        {iconUrl ? (
          <PartnershipIcon iconUrl={iconUrl} size={ICON} isCategoryIcon />
        ) : (
          <LagunexSvg
            icon={icon}
            color={selected ? colors.white : colors['text-secondary']}
            width={ICON}
            height={ICON}
          />
        )}
      </View>
      <Text
        preset="subheadline"
        weight={selected ? 'extrabold' : 'bold'}
        color={selected ? 'primary' : 'secondary'}
        numberOfLines={2}
        style={styles.name}
      >
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * These sizes may stand below the component that uses them, because it reads them when it renders.
 * The style sheet reads its sizes as soon as the module loads, so they must stay above that.
 */
const CIRCLE = moderateScale(55);
const ICON = moderateScale(24);

/**
 * Unlike the circle, the tile of a type keeps its colour whether selected or not; the choice shows
 * in the card's background, its border and the label.
 */
function SpaceTypeCard({ slug, name, icon, color, iconUrl, selected, onPress }: SpaceOption) {
  const isAllSpaces = !slug;
  // Just the option for all spaces turns gray when unselected, as a ground for the coloured
  // squares that SpaceTypeIcon draws in that same case. The two conditions have to change
  // together.
  const isPlain = isAllSpaces && !selected;
  const backgroundColor = isPlain ? colors['gray-3'] : (color ?? colors['accent-500']);

  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      aria-label={name}
      testID={`space-type-${slug ?? 'all'}`}
      onPress={onPress}
      style={[styles.card, selected && styles.selected]}
    >
      <View style={[styles.tile, { backgroundColor }]}>
        <SpaceTypeIcon icon={icon} iconUrl={iconUrl} isAllSpaces={isAllSpaces} selected={selected} />
      </View>
      <SpaceTypeLabel name={name} selected={selected} />
    </Touchable>
  );
}

const TILE = moderateScale(48);
const CORNER = moderateScale(16);

/**
 * Both branches allow two lines and are centred, so a choice changes the type style but not the
 * limit on the label's height in lines.
 */
const SpaceTypeLabel = ({ name, selected }: { name: string; selected: boolean }) =>
  selected ? (
    <Text preset="subheadline" weight="extrabold" numberOfLines={2} style={styles.label}>
      {name}
    </Text>
  ) : (
    <Typography size="sm" weight="semibold" color="text-secondary" numberOfLines={2} style={styles.label}>
      {name}
    </Typography>
  );

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { alignItems: 'center', gap: 6 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.full,
  },
  name: { textAlign: 'center' },
  card: {
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(12),
    paddingHorizontal: 2,
    // The border is always there, so that a choice moves nothing.
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: CORNER,
  },
  selected: { backgroundColor: colors['accent-100'], borderColor: colors['background-accent'] },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CORNER,
  },
  label: { textAlign: 'center' },
});
