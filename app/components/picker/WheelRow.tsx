/*
 * Draws one text of a wheel as if it sat on a turning drum, taking place, squash and opacity from
 * its distance to a shared position, which the animated style reads so that movement restyles the
 * row without a new React render.
 */
import { Touchable } from 'korvane';
import { type StyleProp, StyleSheet, type TextStyle, type ViewProps } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/components/text/Text';
import { horizontalSpacing } from '@/components/theme/spacing';

/** Twenty rows would go once round the drum. */
const ROW_ANGLE = Math.PI / 10;
/**
 * Opacity reaches 0 at this distance, so the jump to the parking place goes unseen. Keep it under
 * 5, where the angle would be 90 degrees and the cosine 0.
 */
const ROWS_IN_SIGHT = 4;

type Props = ViewProps & {
  text: string;
  index: number;
  height: number;
  position: SharedValue<number>;
  textStyle?: StyleProp<TextStyle>;
  onPress(): void;
};

export function WheelRow({ text, index, height, position, style, textStyle, ...rest }: Props) {
  const onDrum = useAnimatedStyle(() => {
    const distance = index - position.get();
    // Parked well outside the wheel, where it takes no presses.
    if (Math.abs(distance) > ROWS_IN_SIGHT) {
      return { opacity: 0, transform: [{ translateY: 100 * height }, { scaleY: 1 }] };
    }
    const angle = distance * ROW_ANGLE;
    // For a height of 50, a row 1 away sits 49 lower at 0.95 of its height, and one 4 away sits
    // 151 lower at 0.31.
    return {
      opacity: interpolate(Math.abs(distance), [0, 1, 2, ROWS_IN_SIGHT], [1, 0.72, 0.64, 0]),
      transform: [{ translateY: (Math.sin(angle) * height) / ROW_ANGLE }, { scaleY: Math.cos(angle) }],
    };
  });

  return (
    <Animated.View style={[styles.row, { height }, onDrum]}>
      <Touchable {...rest} pressedOpacity={1} style={[styles.target, style]}>
        <Text
          preset="h4"
          weight="regular"
          numberOfLines={2}
          maxFontSizeMultiplier={1.3}
          text={text}
          style={[styles.text, textStyle]}
        />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0 },
  target: { flex: 1, justifyContent: 'center', paddingHorizontal: horizontalSpacing.midLarge },
  text: { lineHeight: 24, textAlign: 'center' },
});
