/*
 * Draws two text segments side by side as a radio group and raises the one whose index equals
 * `selected`. Presses go through a factory: each drawing calls `onPress` once per segment and
 * attaches the handlers it returns. The owner has to pass a new `selected` for the raised segment
 * to change.
 */
import { colors, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import type { PressFactory } from './PressFactory';

/**
 * The index is also the value reported. `as const` keeps its type at 0 | 1, which the factory
 * demands; a plain array would widen it to number.
 */
const SEGMENTS = [0, 1] as const;
const HEIGHT = moderateScale(40);
const CORNER = 6;

type ToggleButtonsProps = {
  /** 0 or 1. Anything else raises neither segment. */
  selected: number;
  /**
   * Must return a handler and do nothing else, because it is called for both segments before
   * anyone presses.
   */
  onPress: PressFactory<0 | 1>;
  firstText: string;
  secondText: string;
  /** What the choice is about. */
  accessibilityLabel?: string;
  testID?: string;
};

export function ToggleButtons({ selected, onPress, firstText, secondText, ...rest }: ToggleButtonsProps) {
  // The factory is asked at every drawing; the compiler would keep its first handlers.
  'use no memo';

  return (
    <View {...rest} role="radiogroup" style={styles.track}>
      {SEGMENTS.map((index) => (
        <Touchable
          key={index}
          role="radio"
          aria-checked={index === selected}
          drawnHeight={HEIGHT}
          onPress={onPress(index)}
          style={[styles.segment, index === selected && styles.raised]}
        >
          <Text
            preset="p"
            weight="regular"
            text={index === 0 ? firstText : secondText}
            color={index === selected ? colors['text-primary'] : colors['text-secondary']}
            style={styles.label}
          />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The track has no height of its own: it is the segment's `HEIGHT` plus the padding above and
 * below.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    paddingHorizontal: horizontalSpacing.tiny,
    paddingVertical: verticalSpacing.tiny,
    borderRadius: CORNER,
    backgroundColor: colors['gray-3'],
  },
  segment: { flex: 1, height: HEIGHT, justifyContent: 'center', borderRadius: CORNER },
  raised: { backgroundColor: colors.white, boxShadow: `1px 4px 1px ${colors['blackAlpha-4']}` },
  label: { textAlign: 'center' },
});
