/*
 * Shows a pass's state as a small coloured label, with text and colour looked up in one table.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { PassState } from '@/core/enums/passes';

/**
 * The Record type demands an entry for each state, so a new one does not compile until it has a
 * text and a colour.
 */
const LOOKS: Record<PassState, { text: string; color: string }> = {
  ACTIVE: { text: 'Active', color: colors['accent-500'] },
  INACTIVE: { text: 'Inactive', color: colors['red-500'] },
  DRAFT: { text: 'Draft', color: colors['text-tertiary'] },
};

export const PassStatePill = ({ state }: { state: PassState }) => (
  <View style={[styles.pill, { backgroundColor: LOOKS[state].color }]}>
    <Text preset="caption" weight="bold" color="white">
      {LOOKS[state].text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1],
    borderRadius: radius.full,
  },
});
