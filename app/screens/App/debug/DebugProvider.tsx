import { type ComponentType, type ReactNode, useRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { storage } from '@/platform/storage';
import { systemAlert } from '@/platform/systemAlert';
import { type DebugTools, LagunexDebugContext } from './LagunexDebugContext';

let findMenu: (() => ComponentType) | undefined;

/**
 * The menu is handed in from the browser's second script. With a script of its own, all that it shares with
 * the screens would be fetched at the start.
 */
export function setDebugMenu(find: () => ComponentType) {
  findMenu = find;
}

export function DebugProvider({ children }: { children: ReactNode }) {
  const ref = useRef<SheetHandle>(null);
  const [Menu, setMenu] = useState<ComponentType>();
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
      else setMenu(() => findMenu?.());
    },
    close: () => ref.current?.dismiss(),
  };

  return (
    <LagunexDebugContext value={tools}>
      {children}
      {Menu && <Menu />}
    </LagunexDebugContext>
  );
}
