/*
 * Draws a shaded bar with a close icon and a counter in the middle. The whole row is the button,
 * and the counter lies over it without taking touches, so a press on the words closes too. Both
 * the words and the closing come from the parent.
 */
import { colors, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';

/**
 * The row and the counter share this height, which keeps the icon and the words on one middle
 * line.
 */
const HEIGHT = 56;
const ICON = 24;

type Props = { counter: string; onClose(): void };

/** Closes wherever it is pressed. */
export function ZoomBar({ counter, onClose }: Props) {
  // The inset is used twice, since the padding moves the row but not the absolutely placed
  // counter. With an inset of 47, both lie between 47 and 103.
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.shade, { paddingTop: top }]}>
      <Touchable aria-label="Close" style={styles.row} onPress={onClose}>
        <LagunexSvg icon="Close" width={ICON} height={ICON} color={colors.white} />
      </Touchable>
      <View style={[styles.counter, { top }]}>
        <Text aria-live="polite" color="white" weight="semibold" style={styles.digits}>
          {counter}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A zoomed photo may be as white as the words.
  shade: { backgroundColor: `${colors['blackAlpha-full']}66` },
  row: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: horizontalSpacing.midLarge },
  counter: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  digits: { fontVariant: ['tabular-nums'] },
});
