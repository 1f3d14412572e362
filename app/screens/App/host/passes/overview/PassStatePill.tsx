import { presets, radius, Text, textColor } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/components';
import type { PassState } from '@/core/enums/passes';

const LOOKS: Record<PassState, { text: string; color: string }> = {
  ACTIVE: { text: 'Active', color: palette.ctaBlue },
  INACTIVE: { text: 'Inactive', color: palette.summerSun },
  DRAFT: { text: 'Draft', color: textColor.tertiary },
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
