import {
  BackgroundFlushPolicy,
  createClient,
  ErrorType,
  EventPlugin,
  type JsonMap,
  type Plugin,
  PluginType,
  type SegmentError,
  type TrackEventType,
  type UserTraits,
} from '@segment/analytics-react-native';
import { AdvertisingIdPlugin } from '@segment/analytics-react-native-plugin-advertising-id';
import { AppsflyerPlugin } from '@segment/analytics-react-native-plugin-appsflyer';
import type { AnalyticsClient, AnalyticsError, AnalyticsPlugin, AnalyticsSettings } from './types';

const NETWORK_ERRORS = [
  ErrorType.NetworkUnknown,
  ErrorType.NetworkServerLimited,
  ErrorType.NetworkServerRejected,
  ErrorType.NetworkUnexpectedHTTPCode,
];

const plugins: Record<AnalyticsPlugin, () => Plugin> = {
  appsFlyer: () => new AppsflyerPlugin(),
  advertisingId: () => new AdvertisingIdPlugin(),
};

class LinkRedaction extends EventPlugin {
  override type = PluginType.before;

  constructor(private readonly redactLink: AnalyticsSettings['redactLink']) {
    super();
  }

  override track(event: TrackEventType) {
    if (event.event !== 'Deep Link Opened') return event;
    const properties = Object.entries(event.properties ?? {}).map(([name, value]) => [
      name,
      typeof value === 'string' ? this.redactLink(value) : value,
    ]);
    return { ...event, properties: Object.fromEntries(properties) };
  }
}

const toAnalyticsError = (error: SegmentError): AnalyticsError => ({
  kind: ErrorType[error.type],
  isNetworkError: NETWORK_ERRORS.includes(error.type),
  message: error.message,
  innerMessage: (error.innerError as Partial<Error> | undefined)?.message,
  cause: error,
});

export function createSegmentClient({
  redactLink,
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
  client.add({ plugin: new LinkRedaction(redactLink) });
  client.addFlushPolicy(new BackgroundFlushPolicy());

  return {
    screen: (name, properties) => client.screen(name, properties as JsonMap | undefined),
    track: (event, properties) => client.track(event, properties as JsonMap | undefined),
    identify: (userId, traits) => client.identify(userId, traits as UserTraits | undefined),
    add: (plugin) => client.add({ plugin: plugins[plugin]() }),
    userInfo: { get: () => client.userInfo.get() },
  };
}
