/*
 * Hands the view's element to the browser's player, which is loaded on demand. A new animation or
 * frame ends the old player and starts another.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VectorAnimationProps } from './types';

export function VectorAnimation({ animation, stillAt }: VectorAnimationProps) {
  const box = useRef<View>(null);

  useEffect(() => {
    // Component tests have nothing to draw in.
    if (typeof document === 'undefined') return;
    let stop: (() => void) | undefined;
    // The import may arrive after the cleanup, and would then start a player that nothing ends.
    let isGone = false;
    import('./playAnimation').then(({ playAnimation }) => {
      if (!isGone) stop = playAnimation(box.current as unknown as HTMLElement, animation, stillAt);
    });
    return () => {
      isGone = true;
      stop?.();
    };
  }, [animation, stillAt]);

  return <View ref={box} style={StyleSheet.absoluteFill} />;
}
