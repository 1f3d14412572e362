/*
 * Draws a button as two nested pills: a gradient, and a white one inside it that holds the label.
 * The gradient shows only where its padding keeps the white from covering it, which makes the
 * outline.
 */
import { colors, LinearGradient, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { aiGradient } from './aiGradient';

const OUTLINE = 1.5;

type Props = { label: string; onPress(): void };

/** A pill with an outline in the assistant's colours. */
export function AiGradientButton({ label, onPress }: Props) {
  return (
    <Touchable pressedOpacity={0.7} drawnHeight={40} onPress={onPress} style={styles.button}>
      <LinearGradient {...aiGradient} style={styles.outline}>
        <View style={styles.pill}>
          <Typography size="sm" weight="medium" color="primary">
            {label}
          </Typography>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * `alignSelf` keeps the pill as wide as its label needs, up to the parent's width.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', maxWidth: '100%' },
  outline: { padding: OUTLINE, borderRadius: radius.full },
  pill: {
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
});
