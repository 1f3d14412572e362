import { createPusherLine } from './createPusherLine';
import { createRealtime } from './createRealtime';
import { createSimulatedLine } from './createSimulatedLine';

export const realtime = createRealtime(async (options) => {
  const isBrowser = typeof document !== 'undefined';
  if (!isBrowser) return createSimulatedLine(options);
  // A script of its own, which a visitor who is signed out never fetches.
  const { default: Pusher } = await import('pusher-js');
  return createPusherLine(Pusher, options);
});
