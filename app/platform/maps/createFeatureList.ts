import type { ReactNode } from 'react';

type Feature = { id: string; key: number; zIndex: number; element: ReactNode };

/**
 * The markers and circles of a map in an order that the phone's kit can follow. It overwrites its own entry when
 * a child is inserted or moved, and reads a z-index only at creation. So the list only loses entries or grows at
 * its end, and what has to change places is made anew under another key. It is sorted as React Native would sort it.
 */
export function createFeatureList() {
  let features: Feature[] = [];
  let lastKey = 0;
  const listeners = new Set<() => void>();

  function set(next: Feature[]) {
    features = next;
    for (const listener of listeners) listener();
  }

  return {
    get: () => features,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    put(id: string, zIndex: number, element: ReactNode) {
      if (features.some((feature) => feature.id === id && feature.zIndex === zIndex)) {
        return set(features.map((feature) => (feature.id === id ? { ...feature, element } : feature)));
      }
      const others = features.filter((feature) => feature.id !== id);
      set([
        ...others.filter((feature) => feature.zIndex <= zIndex),
        { id, key: ++lastKey, zIndex, element },
        ...others.filter((feature) => feature.zIndex > zIndex).map((above) => ({ ...above, key: ++lastKey })),
      ]);
    },
    remove: (id: string) => set(features.filter((feature) => feature.id !== id)),
  };
}

export type FeatureList = ReturnType<typeof createFeatureList>;
