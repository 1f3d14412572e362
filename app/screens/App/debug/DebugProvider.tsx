import { type ReactNode, useRef, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { storage } from '@/platform/storage';
import { systemAlert } from '@/platform/systemAlert';
import { type DebugTools, LagunexDebugContext } from './LagunexDebugContext';

const DebugMenu = lazyPiece(() => require('./DebugMenu').DebugMenu);

export function DebugProvider({ children }: { children: ReactNode }) {
  const ref = useRef<SheetHandle>(null);
  const [hasMenu, setHasMenu] = useState(false);
  const [storageKeys, setStorageKeys] = useState<readonly string[]>([]);

  const refresh = () => {
    storage.getAllKeys().then(
      (keys) => setStorageKeys([...keys].sort()),
      () => {},
    );
  };

  const tools: DebugTools = {
    storageKeys,
    ref,
    refresh,
    removeStorageKey: (key) => {
      storage.removeItem(key).then(
        () => setStorageKeys((keys) => keys.filter((other) => other !== key)),
        () => systemAlert.show('Error removing key, try again'),
      );
    },
    open: () => {
      refresh();
      // The first time, the menu presents itself as it mounts.
      if (ref.current) ref.current.present();
      else setHasMenu(true);
    },
    close: () => ref.current?.dismiss(),
  };

  return (
    <LagunexDebugContext value={tools}>
      {children}
      {hasMenu && <DebugMenu />}
    </LagunexDebugContext>
  );
}
