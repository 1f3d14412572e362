/*
 * Draws the heading of one filter section: its label, its icon and, where the filter allows it, a
 * button that selects all choices. The generation picks the text component, and `isTinted` moves
 * the icon from beside the label to a coloured disc at the end of the row. It changes nothing
 * itself but hands the keys to `onSelectAll`.
 */
import { colors, presets, radius, Text, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import type { SearchFilter, SelectedFilterValue } from '@/domain/search/SearchFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { isValidIcon } from '@/domain/search/widgets/isValidIcon';

/**
 * Shared by the plain icon and the disc. The icon on the disc is 18 wide, which leaves 3 on each
 * side.
 */
const DISC_SIZE = 24;

type Props = {
  generation: SearchGeneration;
  filter: SearchFilter;
  spaceType?: string;
  isTinted: boolean;
  stored: SelectedFilterValue;
  /**
   * Receives the keys of all the choices, those already selected included, so the list can replace
   * the stored value.
   */
  onSelectAll(keys: string[]): void;
};

export function SectionHeader({ generation, filter, spaceType = '', isTinted, stored, onSelectAll }: Props) {
  const { label, icon, choices, display_select_all } = filter;
  // A stored value that is not a list counts as none selected. With 5 choices, "Select all" shows
  // at 0 to 4 stored keys and goes away at 5.
  const selected = Array.isArray(stored) ? stored.length : 0;
  // A space type that has no colour in this generation's map gets the accent colour.
  const tint = SpaceTypeColorMap[generation][spaceType] ?? colors['accent-500'];

  return (
    <View style={styles.row}>
      <View style={styles.label}>
        {generation === 'v2' ? (
          <Typography role="heading" size="lg" emphasized style={styles.words}>
            {label}
          </Typography>
        ) : (
          <Text role="heading" preset="headline" weight="bold" style={styles.words}>
            {label}
          </Text>
        )}
        {!isTinted && isValidIcon(icon) && (
          <LagunexSvg icon={icon} width={DISC_SIZE} height={DISC_SIZE} color={colors['blackAlpha-full']} />
        )}
      </View>
      {display_select_all && selected !== choices.length && (
        <Touchable
          aria-label={`Select all: ${label}`}
          drawnHeight={22}
          onPress={() => onSelectAll(choices.map(({ key }) => key))}
        >
          <Text preset="subheadline" weight="bold">
            Select all
          </Text>
        </Touchable>
      )}
      {isTinted && !!icon && (
        <View style={[styles.disc, { backgroundColor: tint }]}>
          <LagunexSvg icon={icon} width={18} height={18} color={colors.white} />
        </View>
      )}
    </View>
  );
}

/**
 * `label` takes the free width and pushes the button and the disc to the end; `words` may shrink,
 * so a long label wraps and leaves room for its icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flexShrink: 1 },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
