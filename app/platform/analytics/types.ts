export type Properties = Record<string, unknown>;

export type AnalyticsPlugin = 'appsFlyer' | 'advertisingId';

export type AnalyticsClient = {
  screen(name: string, properties?: Properties): Promise<void>;
  track(event: string, properties?: Properties): Promise<void>;
  identify(userId?: string, traits?: Properties): Promise<void>;
  add(plugin: AnalyticsPlugin): void;
  userInfo: { get(): { anonymousId: string } };
};

export type AnalyticsError = {
  /** The kit's name for this kind of failure. */
  kind?: string;
  isNetworkError: boolean;
  message?: string;
  innerMessage?: string;
  /** The error as the kit gave it. */
  cause: unknown;
};

export type AnalyticsSettings = {
  writeKey: string;
  /** The queue is sent at this many events, after this many seconds, and on leaving the app. */
  flushAt: number;
  flushInterval: number;
  /** The kit reports opened links by itself; each passes through here first. */
  redactLink(url: string): string;
  onError(error: AnalyticsError): void;
};

export type Analytics = {
  /** There is no client when analytics are switched off in this build. */
  createClient(settings: AnalyticsSettings): AnalyticsClient | undefined;
};
