import { colors } from 'korvane';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

const DOT = horizontalSpacing.small;
const GAP = 1.2 * verticalSpacing.tiny;
const PITCH = DOT + GAP;
const MOST_DOTS = 7;
const STRIP = MOST_DOTS * PITCH;
const LAST_STILL_PAGE = 3;

type IndicatorProps = {
  itemCount: number;
  /** The width of a page. */
  itemWidth: number;
  scrollX: Animated.Value;
  /** A colour value; white by default. */
  indicatorColor?: string;
  /** Moves the dots from the middle of the foot. */
  style?: StyleProp<ViewStyle>;
};

/** Page dots at the foot of their parent. They follow `scrollX` without drawing anew. */
export function Indicator({
  itemCount,
  itemWidth,
  scrollX,
  indicatorColor = colors.white,
  style,
}: IndicatorProps) {
  const pages = Array.from({ length: itemCount }, (_, page) => page);

  const follow = (atPages: number[], outputRange: number[]) =>
    scrollX.interpolate({
      inputRange: atPages.map((page) => page * Math.max(itemWidth, 1)),
      outputRange,
      extrapolate: 'clamp',
    });

  // Keeps the active dot near the middle, until the last one shows.
  const shiftAt = (page: number) =>
    page > LAST_STILL_PAGE ? -Math.min(page * PITCH + DOT - STRIP / 2, itemCount * PITCH - STRIP) : 0;
  const translateX = itemCount > MOST_DOTS ? follow(pages, pages.map(shiftAt)) : 0;

  return (
    <View aria-hidden style={[styles.place, style]}>
      <View style={styles.strip}>
        <Animated.View testID="page-dots" style={[styles.dots, { transform: [{ translateX }] }]}>
          {pages.map((page) => {
            const around = [page - 1, page, page + 1];
            const look = {
              backgroundColor: indicatorColor,
              opacity: follow(around, [0.7, 1, 0.7]),
              transform: [{ scale: follow(around, [0.8, 1, 0.8]) }],
            };
            return <Animated.View key={page} style={[styles.dot, look]} />;
          })}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: verticalSpacing.medium,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  strip: { maxWidth: STRIP, flexDirection: 'row', overflow: 'hidden' },
  dots: { flexDirection: 'row' },
  dot: {
    width: DOT,
    height: verticalSpacing.small,
    margin: GAP / 2,
    borderRadius: verticalSpacing.tiny,
    // White dots would vanish on a pale deck or a white float.
    boxShadow: `0 0 3px 1px ${colors['blackAlpha-full']}66`,
  },
});
