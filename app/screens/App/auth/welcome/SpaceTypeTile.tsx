/*
 * Draws one kind of space as a round icon with its label, which a press switches on or off. It
 * keeps no state: the parent says whether it is selected and changes that in `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import type { SpaceType } from './spaceTypes';

/**
 * The disc scales with the screen, and the icon is always half of it, 32 in a disc of 64 before
 * scaling.
 */
const DISC = moderateScale(64);

type Props = { spaceType: SpaceType; isSelected: boolean; onPress(): void };

/**
 * The type's own colour shows only when selected; otherwise the disc is grey. The role is a
 * checkbox because several tiles can be on together.
 */
export function SpaceTypeTile({ spaceType: { icon, label, color }, isSelected, onPress }: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.tile}
    >
      <View style={[styles.disc, { backgroundColor: isSelected ? color : colors['gray-3'] }]}>
        <LagunexSvg
          icon={icon}
          width={DISC / 2}
          height={DISC / 2}
          color={isSelected ? colors.white : colors['dark-gray']}
        />
      </View>
      <Text preset="subheadline" weight={isSelected ? 'bold' : 'medium'} color="secondary">
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * At 30% each, three tiles fit in a row and the remaining 10% is left for the gaps between them.
 */
const styles = StyleSheet.create({
  tile: { width: '30%', alignItems: 'center', gap: presets[1], borderRadius: radius.md },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
