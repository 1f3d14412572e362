import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Button } from '@/components/button/Button';
import { FOOTER_GAP } from '@/components/frames/header-scaffold/useFrameInsets';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';

type Props = {
  /** The position of the tips sheet: -1 while it is closed, 0 while it peeks out. */
  tipsPosition: SharedValue<number>;
  disabled: boolean;
  onSave(): void;
};

// The screen's frame adds `FOOTER_GAP` below the footer.
const AT_REST = 36 - FOOTER_GAP;
const ABOVE_TIPS = 24 - FOOTER_GAP;

/** The save button, which stays above the tips sheet as it moves. */
export function PhotosFooter({ tipsPosition, disabled, onSave }: Props) {
  const peek = 0.12 * useScreenHeight();
  const clearance = useAnimatedStyle(() => ({
    paddingBottom: interpolate(tipsPosition.get(), [-1, 0], [AT_REST, peek + ABOVE_TIPS], 'clamp'),
  }));

  return (
    <Animated.View style={[styles.footer, clearance]}>
      <Button
        preset="fullWidthPrimary"
        testID="nextButton"
        text="Save photos"
        disabled={disabled}
        onPress={onSave}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
