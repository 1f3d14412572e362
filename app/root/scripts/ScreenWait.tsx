import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { colors, IconButton, presets, Text } from 'korvane';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { mayGoBack } from '@/core/navigation/stackRules';
import { insistOnScript, useScriptStore } from './scriptStore';

const LAUNCH_SCREEN_PATIENCE_MS = 8000;

/** Stands where a screen will be once its script has come. */
export function ScreenWait({ script = '' }: { script: string | undefined }) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFailing = useScriptStore(({ failing }) => failing.includes(script));
  const canGoBack = useNavigationState(({ type, routes }) => {
    const place = routes.findIndex((route) => route.key === key);
    return type === 'stack' && place > 0 && mayGoBack(routes.slice(0, place + 1));
  });

  useEffect(() => void insistOnScript(script), [script]);

  // The screen that would lift the launch screen may be the one that does not come.
  useEffect(() => {
    const timer = setTimeout(hideSplashAfterPaint, isFailing ? 0 : LAUNCH_SCREEN_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isFailing]);

  return (
    <View testID="screen-wait" style={styles.screen}>
      {canGoBack && (
        <View style={styles.back}>
          <IconButton
            icon="caret-left"
            variant="tertiary"
            shadow
            accessibilityLabel="Go back"
            onPress={() => navigation.goBack()}
          />
        </View>
      )}
      <ActivityIndicator aria-label="Loading" size="large" color={colors['text-accent']} />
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
  back: { position: 'absolute', top: presets[3], left: presets[3] },
  message: { maxWidth: 270, textAlign: 'center' },
});
