export type Properties = Record<string, unknown>;

/** What is known of the device and its user. Every event carries a copy. */
export type AnalyticsContext = { traits?: Properties; userAgent?: string; [field: string]: unknown };

export type AnalyticsEvent = { anonymousId?: string; userId?: string; context?: AnalyticsContext } & (
  | { type: 'track'; event: string; properties?: Properties }
  | { type: 'screen'; name: string; properties?: Properties }
  /** The traits are all that were given since the last reset, not only the new ones. */
  | { type: 'identify'; traits?: Properties }
);

/** The plug-ins that come with the vendors' kits. */
export type Kit = 'amplitudeSession' | 'braze' | 'firebase' | 'appsFlyer' | 'advertisingId';

export type EventPlugin = {
  /** Gives the event to pass on, or nothing to drop it. Never changes the one it was given. */
  execute(event: AnalyticsEvent): AnalyticsEvent | undefined | Promise<AnalyticsEvent | undefined>;
};

/** A plug-in of ours in front of one kit. No other destination sees what it changes. */
export type DestinationPlugin = EventPlugin & { kit: 'braze' | 'firebase' };

export type AnalyticsClient = {
  screen(name: string, properties?: Properties): Promise<void>;
  track(event: string, properties?: Properties): Promise<void>;
  identify(userId?: string, traits?: Properties): Promise<void>;
  /** Sends the queued events now. */
  flush(): Promise<void>;
  /** Forgets the user and takes a new anonymous id. */
  reset(): Promise<void>;
  add(plugin: Kit | DestinationPlugin): void;
  context: {
    get(): AnalyticsContext | undefined;
    /** Replaces each given field whole. */
    set(changes: AnalyticsContext): Promise<void>;
  };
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
  /** Every event passes these in order, also the ones that the kit tracks by itself. */
  plugins: EventPlugin[];
  /** Where the events go after the plug-ins, besides Segment. */
  destinations: (Kit | DestinationPlugin)[];
  onError(error: AnalyticsError): void;
};

export type Analytics = {
  /** There is no client when analytics are switched off in this build. */
  createClient(settings: AnalyticsSettings): AnalyticsClient | undefined;
  getUserAgent(): Promise<string | undefined>;
};
