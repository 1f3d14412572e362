import type { Network } from './types';

const isOnline = () => globalThis.navigator?.onLine !== false;

export const network: Network = {
  isOnline: async () => isOnline(),
  onChange(listener) {
    const report = () => listener(isOnline());
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    return () => {
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
};
