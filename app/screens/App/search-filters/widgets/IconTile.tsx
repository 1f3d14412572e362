/*
 * Draws one choice as a coloured square icon with its label, inside a frame. It only displays: the
 * press and the selection are handled outside. Selecting changes the frame and the label, while
 * the colour of the tile depends on the key alone.
 */
import { colors, presets, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import type { SearchFilterChoice } from '@/domain/search/SearchFilter';
import { ChoiceIcon } from '@/domain/search/widgets/ChoiceIcon';

/**
 * The tile has a fixed size, whatever the window; its icon of 28 takes half of it.
 */
const TILE_SIZE = 56;

type Props = { choice: SearchFilterChoice; isSelected: boolean };

/** A choice of the newer icon grid: always in colour, and framed when selected. */
export const IconTile = ({ choice: { key, label, icon }, isSelected }: Props) => (
  <View style={[styles.frame, isSelected && styles.selected]}>
    <View
      style={[styles.tile, { backgroundColor: SpaceTypeColorMap.v2[key] ?? colors['background-accent'] }]}
    >
      <ChoiceIcon icon={icon} color={colors.white} size={28} />
    </View>
    <Typography
      weight={isSelected ? 'bold' : 'semibold'}
      color={isSelected ? 'text-primary' : 'text-secondary'}
      style={styles.label}
    >
      {label}
    </Typography>
  </View>
);

/**
 * The frame has a transparent border even when it is not selected. Adding the border only on
 * selection would make the tile grow and shift its neighbours.
 */
const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[1],
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors.transparent,
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-100'] },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.lg,
  },
  label: { textAlign: 'center' },
});
