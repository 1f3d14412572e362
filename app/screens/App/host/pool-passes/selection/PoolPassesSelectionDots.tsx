/*
 * Draws a pressable dot for each card and reports the index of the one pressed. It keeps no state,
 * so the highlight moves only when the caller passes another activeIndex.
 */
import { colors, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';

const DOT = moderateScale(12);
/**
 * Split into padding on both sides of a dot: 4 + 4 = 8 between neighbours, all of it pressable.
 */
const GAP = 8;

type Props = { itemCount: number; activeIndex: number; onDotPress(index: number): void };

export function PoolPassesSelectionDots({ itemCount, activeIndex, onDotPress }: Props) {
  if (itemCount <= 1) return null;

  // Indexes start at 0 and labels at 1: the first of three dots reads "Pass 1 of 3".
  return (
    <View style={styles.dots}>
      {Array.from({ length: itemCount }, (_, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={index}
          aria-label={`Pass ${index + 1} of ${itemCount}`}
          aria-selected={index === activeIndex}
          drawnHeight={DOT}
          onPress={() => onDotPress(index)}
          style={styles.target}
        >
          <View style={[styles.dot, index === activeIndex && styles.active]} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center' },
  // The targets meet halfway between the dots.
  target: { paddingHorizontal: GAP / 2 },
  dot: { width: DOT, height: DOT, borderRadius: radius.full, backgroundColor: colors['border-primary'] },
  active: { backgroundColor: colors['background-accent'] },
});
