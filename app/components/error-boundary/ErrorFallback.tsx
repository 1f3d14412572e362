/*
 * Draws the notice that replaces the app after a crash, with a button to restart it. A press is
 * tracked first, and then `restart` is called. If that fails, the error is logged, the button is
 * freed and `onReset` has the boundary draw its children again.
 */
import { colors, presets } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { DuckNotice } from '@/components/DuckNotice';
import { horizontalSpacing } from '@/components/theme/spacing';
import { Logger } from '@/core/logging/Logger';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { monitoring } from '@/platform/monitoring';
import { restart } from '@/platform/restart';

type Props = {
  error: Error;
  componentStack: string | null;
  /** Called only when the app cannot be restarted. */
  onReset: () => void;
};

/** Replaces the whole app, providers included: no navigation, server, toasts or sheets here. */
export function ErrorFallback({ onReset }: Props) {
  // Set back only when the restart fails, so the button goes on loading while the app gives way.
  const [restarting, setRestarting] = useState(false);

  // After a crash during start-up, no other screen will lift the launch screen.
  useEffect(() => {
    hideSplashAfterPaint();
  }, []);

  async function handleRestart() {
    setRestarting(true);
    // A rejection is swallowed here, or it would end the handler before the restart was reached.
    await monitoring
      .trackAction('error_screen_restart', { handling_layer: 'error-boundary' })
      .catch(() => undefined);
    try {
      await restart();
    } catch (error) {
      Logger.error('Failed to reload app from error screen', error);
      setRestarting(false);
      // Clears the crash held by `CrashCatcher`. Should the children throw again, its fallback is
      // asked for once more.
      onReset();
    }
  }

  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>
        <DuckNotice
          title="Well, this is awkward"
          message="Something went wrong on our end. A quick restart will get you back in the water."
        />
        <Button
          text="Restart App"
          loading={restarting}
          loadingColor={colors['accent-500']}
          onPress={handleRestart}
        />
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
    backgroundColor: colors['background-primary'],
  },
});
