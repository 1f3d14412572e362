import type Pusher from 'pusher-js/react-native';
import { createPusherLine } from './createPusherLine';
import { createRealtime } from './createRealtime';

export const realtime = createRealtime(async (options) => {
  // This build exports its class by name, although its typings promise a default export.
  const library: { Pusher: typeof Pusher } = require('pusher-js/react-native');
  return createPusherLine(library.Pusher, options);
});
