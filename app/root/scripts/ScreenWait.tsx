/*
 * Fills the place of a screen while its script is loading, with a way back, a spinner and, once
 * the store lists the script as failing, a message. It also sees to it that the launch screen does
 * not cover the wait for ever.
 */
import { colors, presets, Text } from 'korvane';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FloatingBackButton } from '@/components/frames/FloatingBackButton';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { insistOnScript, useScriptStore } from './scriptStore';

const LAUNCH_SCREEN_PATIENCE_MS = 8000;

/** Stands where a screen will be once its script has come. */
export function ScreenWait({ script = '' }: { script: string | undefined }) {
  const isFailing = useScriptStore(({ failing }) => failing.includes(script));

  // `void` keeps the effect from returning a value that React would take for a cleanup.
  useEffect(() => void insistOnScript(script), [script]);

  // The screen that would lift the launch screen may be the one that does not come.
  useEffect(() => {
    // A failure after 3 seconds restarts the timer at 0, so the message is not hidden for the
    // other 5.
    const timer = setTimeout(hideSplashAfterPaint, isFailing ? 0 : LAUNCH_SCREEN_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isFailing]);

  return (
    <View testID="screen-wait" style={styles.screen}>
      <FloatingBackButton />
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors['text-accent']} />
      {isFailing && (
        <Text role="alert" color="secondary" style={styles.message}>
          We can't load this screen right now. Trying again…
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    padding: presets[5],
    backgroundColor: colors['background-primary'],
  },
  message: { maxWidth: 270, textAlign: 'center' },
});
