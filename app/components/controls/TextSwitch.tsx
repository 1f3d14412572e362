/*
 * Puts a short text at each end of a switch by laying two labels over the track and thumb of
 * `SwitchFrame`. The frame owns the press and the movement, while `value` decides here which label
 * is coloured as the one on the thumb.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { moderateScale, verticalScale } from '@/components/theme/scaling';
import { type OnOffProps, SwitchFrame, type SwitchShape } from './SwitchFrame';

const THUMB = moderateScale(35);
const WIDTH = moderateScale(70);
const LABEL_INSET = moderateScale(8);

/**
 * The track is 2 higher than the thumb to make room for its border of 1 above and below. The same
 * 2 is taken off sideways: with unscaled sizes `onShift` is 70 - 35 - 2 = 33, and 33 + 35 = 68 is
 * the inner width.
 */
const SHAPE: SwitchShape = {
  track: { width: WIDTH, height: THUMB + 2, borderRadius: (3 * THUMB) / 4 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: colors['background-accent'],
  },
  onShift: WIDTH - THUMB - 2,
};

type TextSwitchProps = OnOffProps & {
  /** Stands for false. There is room for two or three letters. */
  leftText: string;
  /** Stands for true, and so names the switch unless it has a label. */
  rightText: string;
};

export function TextSwitch({
  leftText,
  rightText,
  accessibilityLabel = rightText,
  ...rest
}: TextSwitchProps) {
  // The colour switches as soon as `value` does, without waiting for the thumb to arrive.
  const drawLabel = (text: string, isOnThumb: boolean) => (
    <Text
      preset="p"
      weight="bold"
      text={text}
      color={isOnThumb ? colors.white : colors['text-secondary']}
      style={styles.label}
    />
  );

  return (
    <SwitchFrame {...rest} accessibilityLabel={accessibilityLabel} shape={SHAPE} trackStyle={styles.track}>
      <View style={styles.labels}>
        {drawLabel(leftText, !rest.value)}
        {drawLabel(rightText, rest.value)}
      </View>
    </SwitchFrame>
  );
}

/**
 * Unscaled, a label is at least 35 - 2 * 8 = 19 wide and starts 8 from the edge, so its centre
 * lies at 17.5, half the thumb's width.
 */
const styles = StyleSheet.create({
  track: { borderColor: colors['border-secondary'], backgroundColor: colors['gray-3'] },
  labels: {
    position: 'absolute',
    top: verticalScale(1),
    bottom: 0,
    left: LABEL_INSET,
    right: LABEL_INSET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // A single letter stands in the middle of the thumb.
  label: { minWidth: THUMB - 2 * LABEL_INSET, textAlign: 'center' },
});
