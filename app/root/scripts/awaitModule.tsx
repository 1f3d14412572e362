// Nothing imports this file: `scripts/bundler/markLazyModules.js` writes the calls into the browser's build.
import { type ComponentType, useEffect } from 'react';
import { afterFirstScreen } from './afterFirstScreen';
import { ScreenWait } from './ScreenWait';
import { fetchScript, insistOnScript, isAmong, scriptOf, useScriptStore } from './scriptStore';

type Load = () => Record<string, ComponentType>;
type WaitProps = { script: string | undefined };

export const awaitScreen = awaitComponent(ScreenWait);
export const awaitPiece = awaitComponent(PieceWait);

export const awaitImport = (moduleId: number, load: Load) => fetchScript(scriptOf(moduleId)).then(load);

function awaitComponent(Wait: ComponentType<WaitProps>) {
  // A navigator asks at every drawing, and would mount the screen anew for another answer.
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

/** A piece never holds up the first screen, not even by asking early. */
function PieceWait({ script }: WaitProps) {
  useEffect(() => void afterFirstScreen.then(() => insistOnScript(script)), [script]);
  return null;
}
