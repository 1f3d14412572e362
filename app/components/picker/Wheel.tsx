import { colors, Touchable } from 'korvane';
import { type Ref, useImperativeHandle } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useWheel } from './useWheel';
import { useWheelInput } from './useWheelInput';

const ROW_HEIGHT = moderateScale(50);

export type WheelHandle = {
  /** Turns to a row without reporting it. */
  scrollToIndex(index: number): void;
  /** Halts a spinning wheel, which reports the row in its band. Gives the row that the wheel then shows. */
  stop(): number;
};

export type WheelProps = {
  ref?: Ref<WheelHandle>;
  texts: readonly string[];
  /** Where it starts, and where it turns when this changes. */
  index: number;
  /** It came to rest on another row, or a row was pressed. Of equal texts, a press takes the first. */
  onChoose(index: number): void;
  accessibilityLabel?: string;
  rowHeight?: number;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A short list on a drum that snaps to the row in its band. */
export function Wheel({
  ref,
  texts,
  index,
  onChoose,
  accessibilityLabel = 'Options',
  rowHeight = ROW_HEIGHT,
  style,
  rowStyle,
  textStyle,
}: WheelProps) {
  const { row, position, drag, turnTo, moveTo, spinBy, stop, press } = useWheel({
    index,
    count: texts.length,
    rowHeight,
    onChoose,
  });
  const { wheelProps, getRowProps } = useWheelInput({ texts, row, moveTo, spinBy });

  useImperativeHandle(ref, () => ({ scrollToIndex: turnTo, stop }));

  return (
    <GestureDetector gesture={drag}>
      <View
        {...wheelProps}
        aria-label={accessibilityLabel}
        style={[styles.wheel, { height: 5 * rowHeight }, wheelProps.style, style]}
      >
        <View style={[styles.band, { height: rowHeight }]} />
        {texts.map((text, place) => (
          <WheelRow
            // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and a row is its place
            key={place}
            {...getRowProps(place)}
            text={text}
            index={place}
            height={rowHeight}
            position={position}
            style={rowStyle}
            textStyle={textStyle}
            onPress={() => press(texts.indexOf(text))}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

/** Twenty rows would go once round the drum. */
const ROW_ANGLE = Math.PI / 10;
const ROWS_IN_SIGHT = 4;

type WheelRowProps = ViewProps & {
  text: string;
  index: number;
  height: number;
  position: SharedValue<number>;
  textStyle?: StyleProp<TextStyle>;
  onPress(): void;
};

function WheelRow({ text, index, height, position, style, textStyle, ...rest }: WheelRowProps) {
  const onDrum = useAnimatedStyle(() => {
    const distance = index - position.get();
    // Parked well outside the wheel, where it takes no presses.
    if (Math.abs(distance) > ROWS_IN_SIGHT) {
      return { opacity: 0, transform: [{ translateY: 100 * height }, { scaleY: 1 }] };
    }
    const angle = distance * ROW_ANGLE;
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
  wheel: { justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.white, outlineOffset: -2 },
  // Below the focus ring.
  band: { zIndex: -1, backgroundColor: colors['gray-3'] },
  row: { position: 'absolute', left: 0, right: 0 },
  target: { flex: 1, justifyContent: 'center', paddingHorizontal: horizontalSpacing.midLarge },
  text: { lineHeight: 24, textAlign: 'center' },
});
