/*
 * Draws one term of a pass as a rounded chip whose look follows its status. An active chip has the
 * accent background and white text, an inactive one is faded as a whole, text included, and a
 * completed one keeps the plain chip.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { PassDetailsPillState, type PassPillLine } from './usePassPills';

/** One line of a pass as a chip, which wraps among its like. */
export function PassDetailPill({ text, status }: Pick<PassPillLine, 'text' | 'status'>) {
  // Decides background and text colour together, as white is meant for the accent background.
  const isActive = status === PassDetailsPillState.Active;

  return (
    <View
      style={[
        styles.chip,
        isActive && styles.active,
        status === PassDetailsPillState.Inactive && styles.inactive,
      ]}
    >
      <Text preset="caption" weight="semibold" color={isActive ? 'white' : 'secondary'}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    marginRight: presets[2],
    marginBottom: presets[2],
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1] + 2,
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
  active: { backgroundColor: colors['background-accent'] },
  inactive: { opacity: 0.3 },
});
