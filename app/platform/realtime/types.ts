export type ConnectionState = 'CONNECTED' | 'CONNECTING' | 'RECONNECTING' | 'DISCONNECTED';

/** `data` is JSON text. */
export type RealtimeEvent = { channelName: string; eventName: string; data?: string };

export type ChannelAuthorization = { auth: string; channel_data: string };

export type RealtimeOptions = {
  /** Empty switches the facility off. */
  apiKey: string;
  cluster: string;
  /** The address of a server that stands in for the vendor's. */
  server?: string;
  /** Milliseconds of silence before a ping, and of waiting for its answer. */
  activityTimeout: number;
  pongTimeout: number;
  /** After this many tries, this far apart, the client gives up and reports "DISCONNECTED". */
  maxReconnectionAttempts: number;
  maxReconnectGapInSeconds: number;
  authorizerTimeoutInSeconds: number;
  onAuthorizer(channelName: string, socketId: string): Promise<ChannelAuthorization>;
  onConnectionStateChange(state: ConnectionState): void;
  onEvent(event: RealtimeEvent): void;
  onError(message: string, code: number | undefined, error: unknown): void;
  onSubscriptionError(channelName: string | undefined, message: string, error: unknown): void;
  onSubscriptionSucceeded(channelName: string): void;
};

export type Realtime = {
  readonly connectionState: ConnectionState;
  /** Opens nothing yet. */
  init(options: RealtimeOptions): Promise<void>;
  /** Settles when the attempt has begun; how it ends is told by the connection state. */
  connect(): Promise<void>;
  disconnect(): Promise<void>;
  /** Holds for every connection from now on, so it can be asked while there is none. */
  subscribe(channel: { channelName: string }): Promise<void>;
  unsubscribe(channel: { channelName: string }): Promise<void>;
  /** Sends a "client-…" event to the channel's other subscribers. Rejects when it cannot leave. */
  trigger(event: Required<RealtimeEvent>): Promise<void>;
  /** Leaves every channel. */
  reset(): Promise<void>;
};

/**
 * One way to the service: the vendor's library, or a simulated one. It forgets its channels whenever its connection
 * ends.
 */
export type Line = {
  connect(): void;
  disconnect(): void;
  subscribe(channelName: string): void;
  unsubscribe(channelName: string): void;
  /** False when the event could not be sent. */
  send(event: Required<RealtimeEvent>): boolean;
};

export type LineOptions = Omit<RealtimeOptions, 'onSubscriptionError' | 'authorizerTimeoutInSeconds'>;
