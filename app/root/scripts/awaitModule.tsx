// Nothing imports this file: `scripts/bundler/markLazyModules.js` writes the calls into the browser's build.
import { colors, presets, Text } from 'korvane';
import { type ComponentType, useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FloatingBackButton } from '@/components/frames/FloatingBackButton';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { afterFirstScreen } from './afterFirstScreen';
import { fetchScript, insistOnScript, isAmong, scriptOf, useScriptStore } from './scriptStore';

type Load = () => Record<string, ComponentType>;
type WaitProps = { script: string | undefined };

export const awaitScreen = awaitComponent(ScreenWait);
export const awaitPiece = awaitComponent(PieceWait);

export const awaitImport = (moduleId: number, load: Load) => fetchScript(scriptOf(moduleId)).then(load);

function awaitComponent(Wait: ComponentType<WaitProps>) {
  // A navigator asks at every drawing, and would mount the screen anew for another component.
  const made = new Map<string, ComponentType>();

  return (moduleId: number, load: Load, name: string) => {
    // biome-ignore lint/correctness/noComponentHookFactories: only the first one made is ever drawn
    function Awaited(props: object) {
      'use no memo';
      const isThere = useScriptStore(({ usable }) => isAmong(usable, moduleId));
      if (!isThere) return <Wait script={scriptOf(moduleId)} />;
      const Component = load()[name] as ComponentType;
      return <Component {...props} />;
    }

    const key = `${moduleId} ${name}`;
    if (!made.has(key)) made.set(key, Awaited);
    return made.get(key);
  };
}

const LAUNCH_SCREEN_PATIENCE_MS = 8000;

/** Stands where a screen will be once its script has come. */
function ScreenWait({ script = '' }: WaitProps) {
  const isFailing = useScriptStore(({ failing }) => failing.includes(script));

  useEffect(() => void insistOnScript(script), [script]);

  // The screen that would lift the launch screen may be the one that does not come.
  useEffect(() => {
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

/** A piece never holds up the first screen, not even by asking early. */
function PieceWait({ script }: WaitProps) {
  useEffect(() => void afterFirstScreen.then(() => insistOnScript(script)), [script]);
  return null;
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
