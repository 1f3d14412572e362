/*
 * Draws a track whose fill grows to `progress`, with optional markers on top. One animated value,
 * `shown`, lasts across renders; an effect moves it, and the fill's width is interpolated from it.
 * Screen readers are given the target at once, not the moving value.
 */
import { clampProgress, colors, describeProgress, useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

const GROW_MS = 500;

type ProgressMarker = {
  /** In percent of the track. */
  position: number;
  color: string;
};

type ProgressBarProps = {
  /** In percent. */
  progress: number;
  overrideBarColor?: string;
  markers?: readonly ProgressMarker[];
  style?: StyleProp<ViewStyle>;
};

export function ProgressBar({
  progress,
  overrideBarColor = colors['accent-500'],
  markers,
  style,
}: ProgressBarProps) {
  // Created once and starting at 0, so the bar grows from empty when it first appears.
  const [shown] = useState(() => new Animated.Value(0));
  const duration = useReducedMotion() ? 0 : GROW_MS;

  useEffect(() => {
    // The native driver can't animate `width`, a layout property, so this runs in JavaScript.
    const move = Animated.timing(shown, {
      toValue: clampProgress(progress),
      duration,
      useNativeDriver: false,
    });
    move.start();
    // Ends the running move before the next one starts or the bar unmounts. The value stays where
    // it stopped, and the next move goes on from there.
    return () => move.stop();
  }, [shown, progress, duration]);

  // Interpolation runs on past its input range by default: an unclamped target of 140 would end at
  // 140%.
  const width = shown.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });

  return (
    <View {...describeProgress(progress)} style={[styles.track, style]}>
      <Animated.View style={[styles.fill, { width, backgroundColor: overrideBarColor }]} />
      {markers?.map(({ position, color }) => (
        <View key={`${position} ${color}`} style={[styles.notch, { left: `${position}%` }]}>
          <View style={[styles.marker, { backgroundColor: color }]} />
        </View>
      ))}
    </View>
  );
}

/**
 * A notch's left edge sits at its position, and the negative margin of half its width centres it
 * there.
 */
const styles = StyleSheet.create({
  track: {
    height: moderateScale(14),
    overflow: 'hidden',
    borderRadius: moderateScale(6),
    backgroundColor: colors['gray-1'],
  },
  fill: { height: '100%', borderRadius: moderateScale(6) },
  notch: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: moderateScale(10),
    marginLeft: -moderateScale(5),
    alignItems: 'center',
    backgroundColor: colors['gray-1'],
  },
  marker: { width: '55%', height: '100%' },
});
