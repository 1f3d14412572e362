/*
 * Draws one tag as a chip that acts as a checkbox. It keeps no state: `isChosen` sets both the
 * colours and `aria-checked`, and a press is only reported through `onPress`.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import type { TagProps } from './TagProps';

/**
 * Shared by `drawnHeight` and `minHeight`, so the two stay equal. It is a minimum: a label that
 * wraps makes the chip taller.
 */
const HEIGHT = 40;

/** A tag of the first generation: words alone. */
export const TagChip = ({ label, isChosen, onPress }: TagProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isChosen}
    drawnHeight={HEIGHT}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <Text preset="subheadline-small" weight="semibold" color={isChosen ? 'white' : 'dark-gray'}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    minHeight: HEIGHT,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingVertical: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: moderateScale(9),
    backgroundColor: colors['gray-2'],
  },
  chosen: { backgroundColor: colors['background-accent'] },
});
