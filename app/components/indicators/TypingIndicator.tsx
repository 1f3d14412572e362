/*
 * Shows a chat bubble with three pulsing dots. `useWave` supplies an animated level for each dot,
 * and the render turns that level into opacity and size.
 */
import { colors } from 'korvane';
import { Animated, StyleSheet, View } from 'react-native';
import { useWave } from '@/components/motion/useWave';
import { moderateScale } from '@/components/theme/scaling';
import { BubbleTail } from './BubbleTail';

export function TypingIndicator() {
  const dots = useWave({ count: 3, stagger: 150, swing: 300, pause: 350, useNativeDriver: false });

  // `accessible` makes the bubble one element, so a screen reader meets "Typing" and not the
  // separate dots.
  return (
    <View accessible role="status" aria-label="Typing" style={styles.bubble}>
      <BubbleTail direction="left" color={colors['gray-3']} />
      {dots.map(({ id, level }) => {
        // Level 0 is a faint dot at its own size, and 1 an opaque one a fifth larger. Halfway, at
        // 0.5, opacity is 0.675 and scale 1.1.
        const opacity = level.interpolate({ inputRange: [0, 1], outputRange: [0.35, 1] });
        const scale = level.interpolate({ inputRange: [0, 1], outputRange: [1, 1.2] });
        return <Animated.View key={id} style={[styles.dot, { opacity, transform: [{ scale }] }]} />;
      })}
    </View>
  );
}

/**
 * The bubble must not hide its overflow, as the tail stands outside its left edge.
 */
const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    gap: moderateScale(5),
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(12),
    borderRadius: 18,
    // The tail can't cover a wider curve, and would leave a notch.
    borderBottomLeftRadius: 8,
    backgroundColor: colors['gray-3'],
  },
  dot: {
    width: moderateScale(8),
    height: moderateScale(8),
    borderRadius: moderateScale(4),
    backgroundColor: colors['icon-secondary'],
  },
});
