import type { Network } from './types';

// Not `navigator.onLine`: a computer without a network still reaches its own sandbox.
// Only a change counts, such as the "Offline" switch of the browser's tools.
let online = true;
const listeners = new Set<(online: boolean) => void>();

function report({ type }: Event) {
  online = type === 'online';
  for (const listener of [...listeners]) listener(online);
}

globalThis.addEventListener?.('online', report);
globalThis.addEventListener?.('offline', report);

export const network: Network = {
  isOnline: async () => online,
  reachesInternet: async () => online,
  onChange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
