/*
 * Draws an outlined button with fully rounded ends and a centred title, and passes its presses to
 * `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

type Props = { title: string; onPress(): void };

/** The listing page's quiet button, as wide as what it stands in. */
export function ListingOutlineButton({ title, onPress }: Props) {
  return (
    <Touchable pressedOpacity={0.6} onPress={onPress} style={styles.button}>
      <Text preset="subheadline" weight="semibold" color="gray-dark" style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * A minimum height, not a fixed one, lets the button grow when a long title wraps. `stretch` fills
 * the width of a column even where the parent aligns its other children differently.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderWidth: 1.5,
    borderRadius: radius.full,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center' },
});
