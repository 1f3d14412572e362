import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';

const PICTURE_PATIENCE_MS = 1200;
const FADE_IN_MS = 500;
/** Time to read the card and to be happy. */
const JOY_MS = 3500;

/** Brings the card in as soon as its picture has settled, and tells when it has been enjoyed. */
export function useCelebration() {
  const [hasPicture, setHasPicture] = useState(false);
  const [isOver, setIsOver] = useState(false);
  const cardOpacity = useSharedValue(0);
  const cardAppearTransitionFinished = useSharedValue(false);

  useEffect(() => {
    const timer = setTimeout(() => setHasPicture(true), PICTURE_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!hasPicture) return;
    haptics.trigger('impactLight', TIC_OPTIONS);
    cardOpacity.set(
      withTiming(1, { duration: FADE_IN_MS }, (isFinished) => {
        if (isFinished) cardAppearTransitionFinished.set(true);
      }),
    );
    const timer = setTimeout(() => setIsOver(true), FADE_IN_MS + JOY_MS);
    return () => clearTimeout(timer);
  }, [hasPicture, cardOpacity, cardAppearTransitionFinished]);

  return {
    cardOpacity,
    cardAppearTransitionFinished,
    hasBegun: hasPicture,
    isOver,
    onImageLoaded: () => setHasPicture(true),
  };
}
