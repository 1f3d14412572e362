/*
 * Draws one choice as a round icon with its label below. It handles no press and holds no
 * selection: `isSelected` comes from outside and decides the fill, the icon colour and the weight
 * of the label. The circle is sized from the window width, and the icon from the circle.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import type { SearchFilterChoice } from '@/domain/search/SearchFilter';
import { ChoiceIcon } from '@/domain/search/widgets/ChoiceIcon';

const MAX_DIAMETER = 120;

type Props = { choice: SearchFilterChoice; isSelected: boolean };

/** A choice of the older icon grid: in colour when selected. */
export function IconCircle({ choice: { key, label, icon }, isSelected }: Props) {
  const { width } = useWindowDimensions();
  // A third of the window after 100 is set aside. A width of 390 gives about 97, and from 460 on
  // the cap of 120 holds.
  const diameter = Math.min((width - 100) / 3, MAX_DIAMETER);
  // A selected choice whose key has no colour in the map falls back to the accent.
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

const styles = StyleSheet.create({
  choice: { alignItems: 'center', gap: presets[2], paddingBottom: presets[2] },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  label: { textAlign: 'center' },
});
