/*
 * Draws one tab that keeps no state: its owner says whether it is selected and changes that on a
 * press.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { text: string; selected: boolean; onPress(): void };

export const TrackingTab = ({ text, selected, onPress }: Props) => (
  <Touchable role="tab" aria-selected={selected} pressedOpacity={0.6} onPress={onPress} style={styles.tab}>
    <Text weight={selected ? 'bold' : 'regular'} color={selected ? 'primary' : 'secondary'}>
      {text}
    </Text>
    <View style={[styles.line, selected && styles.selected]} />
  </Touchable>
);

/**
 * The line is rendered for both states and only gains its colour when selected, so that selecting
 * a tab moves nothing.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', padding: presets[2] },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3, borderRadius: 2 },
  selected: { backgroundColor: colors['background-accent'] },
});
