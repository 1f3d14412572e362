import { type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { useEffect, useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { backdropShade } from '@/components/modal/backdropShade';
import type { BackdropBehavior } from '@/components/sheet/BottomSheetProps';
import { INDEX_ROUNDING, useIsRaised } from './useIsRaised';

/** How long a sheet that has been asked for may take until it begins to rise. */
const LONGEST_START_MS = 600;

type Props = BottomSheetBackdropProps & {
  behavior: BackdropBehavior;
  /** At this index it neither dims nor blocks the screen: -1, or 0 for a sheet that peeks. */
  restIndex?: number;
  /** For a backdrop that is first drawn when its sheet has been asked for, and so blocks the screen at once. */
  precedesSheet?: boolean;
};

export function SheetBackdrop({
  animatedIndex,
  style,
  behavior,
  restIndex = -1,
  precedesSheet = false,
}: Props) {
  const sheet = useBottomSheet();
  const isRaised = useIsRaised(animatedIndex, restIndex);
  const isStarting = useIsStarting(precedesSheet);
  // Otherwise a press just before the sheet rises would open something beneath it.
  const isBlocking = isRaised || isStarting;
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [restIndex, restIndex + 1], [0, 1], 'clamp'),
  }));
  const lowersSheet = behavior === 'close' || (behavior === 'collapse' && restIndex === 0);

  const handlePress = () => {
    // The second half of a double tap would close what the first has opened.
    const isUnderWay = animatedIndex.get() < restIndex + 1 - INDEX_ROUNDING;
    if (behavior === 'none' || isUnderWay) return;
    Keyboard.dismiss();
    sheet[behavior]();
  };

  return (
    <Animated.View style={[style, styles.shade, { pointerEvents: isBlocking ? 'auto' : 'none' }, fade]}>
      {isBlocking && (
        <Pressable
          role="button"
          aria-label="Dismiss"
          aria-hidden={!lowersSheet}
          tabIndex={-1}
          onPress={handlePress}
          style={styles.target}
        />
      )}
    </Animated.View>
  );
}

function useIsStarting(rises: boolean) {
  const [isStarting, setIsStarting] = useState(rises);
  useEffect(() => {
    const timer = setTimeout(() => setIsStarting(false), LONGEST_START_MS);
    return () => clearTimeout(timer);
  }, []);
  return isStarting;
}

const styles = StyleSheet.create({
  shade: { backgroundColor: backdropShade },
  target: { flex: 1, cursor: 'auto' },
});
