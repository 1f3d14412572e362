import { createContext, type RefObject } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';

export type DebugTools = {
  storageKeys: readonly string[];
  removeStorageKey(key: string): void;
  refresh(): void;
  ref?: RefObject<SheetHandle | null>;
  open(): void;
  close(): void;
};

const doNothing = () => {};

export const LagunexDebugContext = createContext<DebugTools>({
  storageKeys: [],
  removeStorageKey: doNothing,
  refresh: doNothing,
  open: doNothing,
  close: doNothing,
});
