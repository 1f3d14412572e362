/*
 * Draws one segment as a radio button, with its text and an optional badge beside it. A press
 * hands `value` to the `setActive` found in context, not to a prop, and the checked state comes
 * only from `isActive`.
 */
import { presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { useAnimatedSwitch } from './useAnimatedSwitch';

export type SegmentOptions = { tabBarBadge?: () => ReactNode };

type Props = {
  /**
   * Both the visible text and the identifier passed to `setActive`, so two segments with equal
   * text could not be told apart.
   */
  value: string;
  width: DimensionValue;
  /**
   * Only told to `Touchable` as the drawn height; the style sets the width alone.
   */
  height: number;
  isActive: boolean;
  options?: SegmentOptions;
};

export function SwitchElement({ value, width, height, isActive, options }: Props) {
  // Throws when there is no provider above.
  const { setActive } = useAnimatedSwitch();

  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      drawnHeight={height}
      onPress={() => setActive(value)}
      style={[styles.segment, { width }]}
    >
      <Text
        preset="subheadline"
        weight="semibold"
        numberOfLines={1}
        // The bar keeps its size, so the letters may not outgrow it.
        maxFontSizeMultiplier={1.2}
        style={styles.label}
      >
        {value}
      </Text>
      {options?.tabBarBadge?.()}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[1],
    paddingHorizontal: presets[1],
    borderRadius: radius.full,
    outlineOffset: -2,
  },
  label: { flexShrink: 1 },
});
