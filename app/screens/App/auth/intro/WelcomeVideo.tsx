import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, AppState, type AppStateStatus, Image, StyleSheet, View } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { Film } from './Film';
import pool from './pool.webp';

/** The player starts a little later, so as not to slow down the start of the app. */
const STILL_TIME = 500;
const FADE_TIME = 400;

/** The pool behind the intro screen: a still at once, and later the film that begins with it. */
export function WelcomeVideo() {
  const [isActive, setActive] = useState(AppState.currentState !== 'background');
  const [hasFilm, setHasFilm] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const isFocused = useIsScreenFocused();
  const resting = useReducedMotion();
  const playing = isActive && isFocused && !resting;

  useEffect(() => {
    const handleAppStateChange = (state: AppStateStatus) => setActive(state === 'active');
    const listening = AppState.addEventListener('change', handleAppStateChange);
    return () => listening.remove();
  }, []);

  useEffect(() => {
    if (!playing) return;
    const timer = setTimeout(() => setHasFilm(true), STILL_TIME);
    return () => clearTimeout(timer);
  }, [playing]);

  const fadeIn = () =>
    Animated.timing(opacity, { toValue: 1, duration: FADE_TIME, useNativeDriver: HAS_NATIVE_DRIVER }).start();

  return (
    <View aria-hidden style={styles.layer}>
      <Image source={pool} resizeMode="cover" style={styles.layer} />
      {hasFilm && (
        <Animated.View style={[styles.layer, { opacity }]}>
          <Film paused={!playing} onReady={fadeIn} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' },
});
