/*
 * Shows the day, time and party that are applied to a list as a row of pills, each of which opens
 * the filters screen at its own panel. The values are read from the shared find-space store and
 * never written here. The measures are exported so that the loading skeleton can take up the same
 * room.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { ScrollView, StyleSheet } from 'react-native';
import { horizontalSpacing, useAppNavigation } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { formatShortDay, readDay } from '@/domain/search/searchDates';
import type { FavoriteListRecord } from './FavoriteListRecord';

export const PILL_HEIGHT = 38;
/**
 * Half of what the touch target has beyond the drawn pill, plus a small gap. With this much room
 * above and below, the enlarged target stays inside the strip, outside of which a scroll view
 * would not pass on touches.
 */
export const PILL_MARGIN = (MIN_TARGET - PILL_HEIGHT) / 2 + presets[1];

/** The applied filters of a list, each the way to its panel. */
export function FilterPills({ favoriteList }: { favoriteList: FavoriteListRecord }) {
  const navigation = useAppNavigation();
  const filters = useFindSpaceStore((state) => state.searchFilters);
  const { startTime, endTime } = filters?.selectedTimes ?? {};
  const guests = sumGuests(filters?.selectedGuests ?? {});

  // A falsy text means that the filter is not set, and the pill then shows its plain name. The
  // time needs both ends, so a start alone still reads 'Time'. A party of 0 reads 'Guests', 1
  // reads '1 Guest' and 3 reads '3 Guests'.
  const pills = [
    {
      panel: Panels.datePanel,
      text: filters?.selectedDate && formatShortDay(readDay(filters.selectedDate)),
      unset: 'Date',
    },
    { panel: Panels.timePanel, text: startTime && endTime && `${startTime} - ${endTime}`, unset: 'Time' },
    { panel: Panels.guestsPanel, text: guests > 0 && pluralize('Guest', guests, true), unset: 'Guests' },
  ];

  return (
    // Together, a day, a time and a party can be wider than the phone.
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {pills.map(({ panel, text, unset }) => (
        <Touchable
          key={panel}
          drawnHeight={PILL_HEIGHT}
          aria-label={text ? `${unset}: ${text}` : unset}
          onPress={() => navigation.navigate('FavoriteListFilters', { favoriteList, defaultPanel: panel })}
          style={[styles.pill, !!text && styles.selected]}
        >
          <Text
            preset="subheadline"
            weight="semibold"
            color={text ? 'primary' : 'secondary'}
            numberOfLines={1}
          >
            {text || unset}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * The strip must neither grow nor shrink, or it would share the column's free height with the
 * results. The side padding belongs to the row, so pills scroll up to the screen's edges.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: {
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: PILL_MARGIN,
  },
  pill: {
    height: PILL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['border-secondary'],
    backgroundColor: colors['background-primary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
});
