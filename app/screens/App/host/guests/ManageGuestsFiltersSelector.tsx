import {
  colors,
  HorizontalScroll,
  presets,
  proTabManageGuests,
  radius,
  Touchable,
  Typography,
  useReducedMotion,
} from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { horizontalSpacing, mouseDragProps } from '@/components';
import { ManageGuestsFilter } from '@/core/enums/manage';

const { filters: copy } = proTabManageGuests.manageGuests;

const FILTERS = [
  [copy.all, ManageGuestsFilter.All],
  [copy.oneTime, ManageGuestsFilter.OneTimeGuests],
  [copy.repeat, ManageGuestsFilter.RepeatGuests],
  [copy.favorites, ManageGuestsFilter.Favorites],
  [copy.passholders, ManageGuestsFilter.PassHolders],
] as const;

type Props = { filter: ManageGuestsFilter; setFilter(filter: ManageGuestsFilter): void };

export function ManageGuestsFiltersSelector({ filter, setFilter }: Props) {
  const scroll = useRef<ScrollView>(null);
  const starts = useRef<Partial<Record<ManageGuestsFilter, number>>>({});
  const animated = !useReducedMotion();

  // The chosen one may lie beyond the edge, above all when the screen opens on it.
  const show = (start = 0) => scroll.current?.scrollTo({ x: start - GLIMPSE, animated });
  const handleChoice = useEffectEvent((chosen: ManageGuestsFilter) => show(starts.current[chosen]));
  useEffect(() => handleChoice(filter), [filter]);

  return (
    <HorizontalScroll {...mouseDragProps} ref={scroll} role="tablist" contentContainerStyle={styles.row}>
      {FILTERS.map(([label, value]) => {
        const isChosen = value === filter;
        return (
          <Touchable
            key={value}
            role="tab"
            aria-selected={isChosen}
            drawnHeight={HEIGHT}
            onLayout={({ nativeEvent: { layout } }) => {
              starts.current[value] = layout.x;
              if (isChosen) show(layout.x);
            }}
            onPress={() => setFilter(value)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Typography size="sm" weight="semibold" color={isChosen ? 'white' : 'text-secondary'}>
              {label}
            </Typography>
          </Touchable>
        );
      })}
    </HorizontalScroll>
  );
}

const HEIGHT = 36;
/** How much of the chip before it stays in sight. */
const GLIMPSE = 48;

const styles = StyleSheet.create({
  row: {
    gap: presets[2],
    // Room for the fingertips, which a scroll view would clip.
    paddingVertical: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  chip: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
  chosen: { backgroundColor: colors['fans-shop'] },
});
