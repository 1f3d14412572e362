import { HAS_NATIVE_DRIVER, MIN_TARGET, radius, Touchable, useReducedMotion } from 'korvane';
import { type ComponentType, memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet } from 'react-native';
import { useCollectionsProvider } from './CollectionsProvider';
import { useFavoritesStore } from './favoritesStore';
import { FilledHeart, type HeartProps, UnfilledHeart } from './hearts';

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

const styles = StyleSheet.create({
  target: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
