import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components';

/** What sets the price apart from the edits above it. It reaches over the side margins of the screen. */
export const { priceBand } = StyleSheet.create({
  priceBand: {
    marginHorizontal: -horizontalSpacing.midLarge,
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 10,
    borderTopColor: colors['gray-3'],
  },
});
