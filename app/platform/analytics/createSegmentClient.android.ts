/*
 * Wraps Segment's React Native client in the app's own `AnalyticsClient`. Our plug-in chain goes
 * in first, then the wanted kits, and the returned object passes calls on to the client. Kit
 * errors are translated before they reach `onError`.
 */
import {
  BackgroundFlushPolicy,
  type Context,
  createClient,
  ErrorType,
  type JsonMap,
  type SegmentError,
  type UserTraits,
} from '@segment/analytics-react-native';
import { createChain, createKitPlugin } from './segmentPlugins.android';
import type { AnalyticsClient, AnalyticsError, AnalyticsSettings } from './types';

const NETWORK_ERRORS = [
  ErrorType.NetworkUnknown,
  ErrorType.NetworkServerLimited,
  ErrorType.NetworkServerRejected,
  ErrorType.NetworkUnexpectedHTTPCode,
];

/**
 * `ErrorType` is a numeric enum, so indexing it with the number gives the member's name for
 * `kind`. Network failures get a flag of their own, and the untouched error travels along as
 * `cause`.
 */
const toAnalyticsError = (error: SegmentError): AnalyticsError => ({
  kind: ErrorType[error.type],
  isNetworkError: NETWORK_ERRORS.includes(error.type),
  message: error.message,
  innerMessage: (error.innerError as Partial<Error> | undefined)?.message,
  cause: error,
});

export function createSegmentClient({
  plugins,
  destinations,
  onError,
  ...settings
}: AnalyticsSettings): AnalyticsClient {
  const client = createClient({
    ...settings,
    trackAppLifecycleEvents: true,
    trackDeepLinks: true,
    collectDeviceId: true,
    errorHandler: (error) => onError(toAnalyticsError(error)),
  });

  // Serves both the destinations from the settings and kits added later. A kit that is switched
  // off gives no plug-in and is passed over.
  const add: AnalyticsClient['add'] = (wanted) => {
    const plugin = createKitPlugin(wanted);
    if (plugin) client.add({ plugin });
  };

  client.add({ plugin: createChain(plugins) });
  destinations.forEach(add);
  // Covers leaving the app, which neither the event count nor the interval would notice.
  client.addFlushPolicy(new BackgroundFlushPolicy());

  return {
    screen: (name, properties) => client.screen(name, properties as JsonMap | undefined),
    track: (event, properties) => client.track(event, properties as JsonMap | undefined),
    identify: (userId, traits) => client.identify(userId, traits as UserTraits | undefined),
    flush: () => client.flush(),
    reset: () => client.reset(),
    add,
    context: {
      get: () => client.context.get(),
      async set(changes) {
        // Given a record, the kit merges it deeply, and no trait could ever be taken away.
        await client.context.set((context) => ({ ...context, ...(changes as Partial<Context>) }));
      },
    },
    userInfo: { get: () => client.userInfo.get() },
  };
}
