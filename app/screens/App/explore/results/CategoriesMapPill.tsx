import { MIN_TARGET, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { color, horizontalSpacing, moderateScale, palette, SystemGlyphIcon } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { haptics } from '@/platform/haptics';

/** Floats over the open results sheet, and sinks out of sight with it. */
export function CategoriesMapPill({ isShown, onMapPress }: { isShown: boolean; onMapPress(): void }) {
  const { bottomSheetPosition } = useCategoriesProvider();
  const { searchId } = useSearchAnalytics();
  const sinking = useAnimatedStyle(() => {
    const position = interpolate(bottomSheetPosition.get(), [0, 1], [0, 1], 'clamp');
    return { opacity: position, transform: [{ translateY: 100 * (1 - position) }] };
  });

  function press() {
    haptics.trigger('impactLight', TIC_OPTIONS);
    SegmentService.client?.userPressedMapView({ searchId: searchId.current });
    onMapPress();
  }

  return (
    <Animated.View style={[styles.place, sinking]}>
      <View {...outOfReach(!isShown)}>
        <Touchable pressedOpacity={0.9} onPress={press} style={styles.pill}>
          <Text preset="subheadline" weight="semibold">
            Map
          </Text>
          <SystemGlyphIcon name="map" size={moderateScale(16)} color={palette.ctaBlue} />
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
    borderColor: palette.grayLighter,
    borderRadius: radius.full,
    backgroundColor: color.background,
    boxShadow: shadows.floating,
    userSelect: 'none',
  },
});
