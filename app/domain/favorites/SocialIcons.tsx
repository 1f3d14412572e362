import { colors, HAS_NATIVE_DRIVER, MIN_TARGET, radius, Touchable, useReducedMotion } from 'korvane';
import { type ComponentType, memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useCollectionsProvider } from './CollectionsProvider';
import { useFavoritesStore } from './favoritesStore';

const HEART_SIZE = 25;

type Props = {
  poolId: number;
  /** The list that is being browsed: the heart then speaks for that list alone. */
  collectionId?: number;
  filledHeart?: ComponentType<HeartProps>;
  unfilledHeart?: ComponentType<HeartProps>;
  /** Hears every press, before anything else does. */
  onFavorite?(): void;
};

/** A listing's heart, 44 points square. Lay it over the card's own button, not inside it. */
export const SocialIcons = memo(function SocialIcons({
  poolId,
  collectionId,
  filledHeart,
  unfilledHeart,
  onFavorite,
}: Props) {
  const { handleFavorite, shouldShowFavorite } = useCollectionsProvider();
  const isFilled = shouldShowFavorite(collectionId, poolId);
  const Heart = isFilled ? (filledHeart ?? FilledHeart) : (unfilledHeart ?? UnfilledHeart);

  const handlePress = (event: GestureResponderEvent) => {
    onFavorite?.();
    useFavoritesStore.getState().setSavedFromSheetCollection([]);
    handleFavorite(event, poolId, collectionId);
  };

  return (
    <Touchable
      aria-label={isFilled ? 'Saved to favorites' : 'Save to favorites'}
      onPress={handlePress}
      style={styles.target}
    >
      {/* Keyed, or a recycled card would pop for a listing that was saved long ago. */}
      <Pop key={poolId} isOn={isFilled}>
        <Heart width={HEART_SIZE} height={HEART_SIZE} />
      </Pop>
    </Touchable>
  );
});

function Pop({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const [scale] = useState(() => new Animated.Value(1));
  const wasOn = useRef(isOn);
  const reducesMotion = useReducedMotion();

  useEffect(() => {
    if (isOn && !wasOn.current && !reducesMotion) {
      scale.setValue(0.6);
      Animated.spring(scale, {
        toValue: 1,
        friction: 4,
        tension: 160,
        useNativeDriver: HAS_NATIVE_DRIVER,
      }).start();
    }
    wasOn.current = isOn;
  }, [isOn, reducesMotion, scale]);

  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}

type HeartProps = { width: number; height: number };

const OUTLINE =
  'M12.5 22.2C9.4 20.3 1.9 15.4 1.9 9.1c0-3.2 2.5-5.7 5.6-5.7 2.1 0 3.9 1 5 2.8 1.1-1.8 2.9-2.8 5-2.8 3.1 0 5.6 2.5 5.6 5.7 0 6.3-7.5 11.2-10.6 13.1Z';

/** The white line shows on a dark photo, and the shade around it on a pale one. */
function HeartShape({ fill, ...size }: HeartProps & { fill: string }) {
  return (
    <Svg aria-hidden viewBox="0 0 25 25" {...size}>
      <Path
        d={OUTLINE}
        fill="none"
        stroke={colors['blackAlpha-16']}
        strokeWidth={3.4}
        strokeLinejoin="round"
      />
      <Path d={OUTLINE} fill={fill} stroke={colors.white} strokeWidth={1.9} strokeLinejoin="round" />
    </Svg>
  );
}

const FilledHeart = (size: HeartProps) => <HeartShape {...size} fill={colors['red-500']} />;
const UnfilledHeart = (size: HeartProps) => <HeartShape {...size} fill={colors['blackAlpha-45']} />;

const styles = StyleSheet.create({
  target: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
