import { colors, presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';

/** What the parts of a review stand in. */
export const { changeCard } = StyleSheet.create({
  changeCard: {
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
  },
});
