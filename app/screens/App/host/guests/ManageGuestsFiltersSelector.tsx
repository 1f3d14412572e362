/*
 * Draws the guest filters as a scrolling row of chips that act as tabs. The chosen filter belongs
 * to the parent: a press only calls setFilter, and the highlight follows when the new value comes
 * back as a prop.
 */
import {
  colors,
  HorizontalScroll,
  presets,
  proTabManageGuests,
  radius,
  Touchable,
  Typography,
} from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing, mouseDragProps } from '@/components';
import { useTabStrip } from '@/components/list/useTabStrip';
import { ManageGuestsFilter } from '@/core/enums/manage';

const { filters: copy } = proTabManageGuests.manageGuests;

/**
 * The order here is the order on screen. Each value is also the chip's key and its name for the
 * layout handler, so it may occur only once.
 */
const FILTERS = [
  [copy.all, ManageGuestsFilter.All],
  [copy.oneTime, ManageGuestsFilter.OneTimeGuests],
  [copy.repeat, ManageGuestsFilter.RepeatGuests],
  [copy.favorites, ManageGuestsFilter.Favorites],
  [copy.passholders, ManageGuestsFilter.PassHolders],
] as const;

type Props = { filter: ManageGuestsFilter; setFilter(filter: ManageGuestsFilter): void };

export function ManageGuestsFiltersSelector({ filter, setFilter }: Props) {
  // The hook gets the chosen filter, the ref of the strip and the layout of each chip under its
  // value.
  const { strip, handleLayout } = useTabStrip(filter);

  return (
    <HorizontalScroll {...mouseDragProps} ref={strip} role="tablist" contentContainerStyle={styles.row}>
      {FILTERS.map(([label, value]) => {
        const isChosen = value === filter;
        return (
          <Touchable
            key={value}
            role="tab"
            aria-selected={isChosen}
            drawnHeight={HEIGHT}
            onLayout={handleLayout(value)}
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

/**
 * Shared by drawnHeight and the chip's style, so the two agree. It has to stand above the styles,
 * which read it while the module loads.
 */
const HEIGHT = 36;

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
  chosen: { backgroundColor: colors['accent-950'] },
});
