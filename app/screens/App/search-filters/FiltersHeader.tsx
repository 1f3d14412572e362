/*
 * Draws the top row of the filters screen: a close button, the title and a badge with the number
 * of active filters. The number comes from the filter store, so the badge follows the edits
 * without any props. Closing is left wholly to `onClose`, which has to deal with the edits itself.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale } from '@/components';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import { useSearchFilterStore } from '@/domain/search/searchFilterStore';

export function FiltersHeader({ onClose }: { onClose(): void }) {
  // The selector returns a plain number, so the store draws the header again only when the count
  // changes, not at each new value.
  const activeCount = useSearchFilterStore((state) => state.activeFilterCount());

  return (
    <View style={styles.row}>
      <View style={[styles.side, styles.left]}>
        <HeaderButton aria-label="Close" onPress={onClose}>
          <NavGlyph name="close" />
        </HeaderButton>
      </View>
      <Text role="heading" preset="headline">
        Filters
      </Text>
      <View style={styles.side}>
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

/**
 * Serves as the badge's height and least width: one digit sits in a circle, and a longer number
 * can stretch it into a pill.
 */
const DISC = moderateScale(24);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  // Both sides grow alike, so that the title stands in the middle.
  side: { flex: 1, flexDirection: 'row', paddingHorizontal: presets[2] },
  left: { paddingLeft: horizontalSpacing.midLarge, paddingVertical: presets[2], overflow: 'hidden' },
  badge: {
    minWidth: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['blackAlpha-full'],
  },
  count: { paddingHorizontal: presets[1] },
});
