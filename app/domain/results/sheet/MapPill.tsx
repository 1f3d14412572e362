import { colors, MIN_TARGET, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { horizontalSpacing, moderateScale, SystemGlyphIcon } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';

type Props = {
  /** Of the results sheet: 0 collapsed, 1 open. */
  sheetPosition: SharedValue<number>;
  isShown: boolean;
  onPress(): void;
};

/**
 * Floats over the open results sheet, and sinks out of sight with it. Draw it before the sheet, or keyboard and screen
 * reader would reach it only after the last result.
 */
export function MapPill({ sheetPosition, isShown, onPress }: Props) {
  const sinking = useAnimatedStyle(() => {
    const position = interpolate(sheetPosition.get(), [0, 1], [0, 1], 'clamp');
    return { opacity: position, transform: [{ translateY: 100 * (1 - position) }] };
  });

  return (
    <Animated.View style={[styles.place, sinking]}>
      <View {...outOfReach(!isShown)}>
        <Touchable pressedOpacity={0.9} onPress={onPress} style={styles.pill}>
          <Text preset="subheadline" weight="semibold">
            Map
          </Text>
          <SystemGlyphIcon name="map" size={moderateScale(16)} color={colors['accent-500']} />
        </Touchable>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 100, bottom: moderateScale(25), alignSelf: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.small,
    minHeight: MIN_TARGET,
    paddingHorizontal: horizontalSpacing.midLarge,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.full,
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.floating,
    userSelect: 'none',
  },
});
