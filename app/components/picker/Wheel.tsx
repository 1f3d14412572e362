import { colors } from 'korvane';
import { type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { moderateScale } from '@/components/theme/scaling';
import { useWheel } from './useWheel';
import { useWheelInput } from './useWheelInput';
import { WheelRow } from './WheelRow';

const ROW_HEIGHT = moderateScale(50);

export type WheelHandle = {
  /** Turns to a row without reporting it. */
  scrollToIndex(index: number): void;
  /** Halts a spinning wheel at the row in its band, which is reported and returned. Nothing if it isn't spinning. */
  stop(): number | undefined;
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

const styles = StyleSheet.create({
  wheel: { justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.white, outlineOffset: -2 },
  // Below the focus ring.
  band: { zIndex: -1, backgroundColor: colors['gray-3'] },
});
