/*
 * Draws a single-choice filter as a grid of icons, three to a row, in the look of the given
 * generation. The grid owns the press and the radio semantics, while `IconTile` or `IconCircle`
 * only draws a choice. The selection lives with the parent: a press sends the result of
 * `switchChoice` to `onValueUpdated`, and the new `value` comes back as a prop.
 */
import { colors, presets, radius, Text, Touchable, Typography } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import type { SearchFilterChoice } from '@/domain/search/filters/SearchFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { ChoiceIcon } from '@/domain/search/widgets/ChoiceIcon';
import { switchChoice } from '@/domain/search/widgets/choiceRules';
import type { SingleChoiceProps } from './SingleChoiceProps';

/**
 * The generation comes on top of the usual single-choice props because it decides the look here.
 */
type Props = SingleChoiceProps & { generation: SearchGeneration };

export function FilterRadioIcon({ generation, filter, value, onValueUpdated }: Props) {
  const isNewer = generation === 'v2';
  // Both candidates are defined at module level, so the component's identity stays the same
  // between renders and the pictures are not mounted anew.
  const Picture = isNewer ? IconTile : IconCircle;

  return (
    <View role="radiogroup" aria-label={filter.label} style={styles.grid}>
      {filter.choices.map((choice) => (
        <Touchable
          key={choice.key}
          role="radio"
          aria-checked={choice.key === value}
          // The newer grid shows a press by its frame.
          pressedOpacity={isNewer ? 1 : undefined}
          onPress={() => onValueUpdated(switchChoice(value, choice.key))}
          style={styles.cell}
        >
          <Picture choice={choice} isSelected={choice.key === value} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Fixed, unlike the circle's diameter, which follows the window. The icon of 28 takes half of it.
 */
const TILE_SIZE = 56;

type IconTileProps = { choice: SearchFilterChoice; isSelected: boolean };

/** A choice of the newer icon grid: always in colour, and framed when selected. */
const IconTile = ({ choice: { key, label, icon }, isSelected }: IconTileProps) => (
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
 * Reached at a window width of 460, since (460 - 100) / 3 is 120; wider windows don't enlarge the
 * circles.
 */
const MAX_DIAMETER = 120;

type IconCircleProps = { choice: SearchFilterChoice; isSelected: boolean };

/** A choice of the older icon grid: in colour when selected. */
function IconCircle({ choice: { key, label, icon }, isSelected }: IconCircleProps) {
  // Read through the hook, so the circles are sized again when the window changes, as on rotation.
  const { width } = useWindowDimensions();
  // The 100 is taken off the width before it is shared among three circles: a width of 400 gives
  // 100, and 520 would give 140 but is held at 120. The icon is a third of the result, so 40 at
  // most.
  const diameter = Math.min((width - 100) / 3, MAX_DIAMETER);
  // The choice's own colour, or the accent colour if the map has none, appears only when selected;
  // otherwise the circle is grey, whatever its key.
  const fill = isSelected ? (SpaceTypeColorMap.v1[key] ?? colors['accent-500']) : colors['gray-3'];

  return (
    <View style={styles.choice}>
      <View style={[styles.circle, { width: diameter, height: diameter, backgroundColor: fill }]}>
        <ChoiceIcon
          icon={icon}
          color={isSelected ? colors.white : colors['text-secondary']}
          size={diameter / 3}
        />
      </View>
      <Text
        preset="subheadline"
        weight={isSelected ? 'bold' : 'semibold'}
        color={isSelected ? 'primary' : 'secondary'}
        style={styles.label}
      >
        {label}
      </Text>
    </View>
  );
}

/**
 * `frame` carries a transparent border of the same width as the visible one, so selecting a tile
 * doesn't shift its contents. `label` serves both looks, while `frame`, `selected` and `tile`
 * belong to the newer one, `choice` and `circle` to the older.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[2] },
  // A little under a third, or rounding might wrap the third one.
  cell: { width: '33.33%' },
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
  choice: { alignItems: 'center', gap: presets[2], paddingBottom: presets[2] },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
});
