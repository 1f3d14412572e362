import { colors, presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';

/** The box around each part of a change under review. */
export const { changeCard } = StyleSheet.create({
  changeCard: {
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
  },
});
