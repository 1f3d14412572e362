import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { COLLAPSED, OPEN } from '@/domain/results/sheet/ResultsSheet';

/** Keeps the bare map from flashing up while the sheet comes for the first time. */
export function OpeningCover({ sheetPosition }: { sheetPosition: SharedValue<number> }) {
  const isOpening = useSharedValue(true);

  useAnimatedReaction(
    () => sheetPosition.get(),
    (now, before) => {
      if (before === null || now === before) return;
      // It starts as open, and the library puts it below the screen for its opening move.
      const isLowered = now >= COLLAPSED && now < before;
      if (now === OPEN || isLowered) isOpening.set(false);
    },
  );
  const cover = useAnimatedStyle(() => ({ opacity: isOpening.get() ? 1 : 0 }));

  return <Animated.View style={[StyleSheet.absoluteFill, styles.cover, cover]} />;
}

const styles = StyleSheet.create({
  cover: {
    backgroundColor: colors['background-primary'],
    pointerEvents: 'none',
  },
});
