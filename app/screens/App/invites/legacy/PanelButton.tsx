/*
 * Draws the wide, pill-shaped button that the panels use for their main action.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

/**
 * `backgroundColor` may carry an alpha suffix, which lets the panel behind show through.
 */
type Props = { text: string; backgroundColor: string; onPress(): void };

/** White on colour, like the words around it. */
export const PanelButton = ({ text, backgroundColor, onPress }: Props) => (
  <Touchable pressedOpacity={0.7} onPress={onPress} style={[styles.button, { backgroundColor }]}>
    <Text preset="headline" color="white" style={styles.label}>
      {text}
    </Text>
  </Touchable>
);

/**
 * The button fills its parent up to 420 points and is centred beyond that. `minHeight` lets longer
 * or enlarged text make it taller.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: 420,
    minHeight: 54,
    paddingHorizontal: presets[4],
    paddingVertical: presets[2],
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radius.full,
  },
  label: { textAlign: 'center' },
});
