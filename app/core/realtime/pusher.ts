/*
 * Keeps one listener object for each channel name in use and passes the client's events to the
 * listener of their channel. Screens that come and go count their use through `acquireChannel` and
 * `releaseChannel`, and the last release unsubscribes. Channels whose subscription failed are
 * collected by name and tried again when the connection comes up, or by a timer while it stays up.
 * The client's callbacks drive `onEvent`, `onConnectionStateChange` and the two `note` methods, so
 * nothing reaches a listener until these are handed to the client.
 */
import { Logger } from '@/core/logging/Logger';
import { realtime } from '@/platform/realtime';
import type { ConnectionState, Realtime, RealtimeEvent } from '@/platform/realtime/types';
import { ChannelListener } from './ChannelListener';
import { callEach } from './callEach';

const RESUBSCRIBE_DELAY_MS = 10_000;
const MAX_RESUBSCRIBE_ATTEMPTS = 3;

/** One subscription a channel, however many screens listen on it. */
export class Pusher {
  /**
   * An entry here means the channel is still wanted: events, failures and retries for a name
   * without one are dropped.
   */
  private readonly listeners = new Map<string, ChannelListener>();
  private readonly connectionStateSubscribers = new Set<(state: ConnectionState) => void>();
  private readonly channelRefCounts = new Map<string, number>();
  /**
   * A set, so a channel that fails twice before the next round is tried again once.
   */
  private readonly channelsToResubscribe = new Set<string>();
  /** Since the connection last came up. */
  private readonly resubscribeAttempts = new Map<string, number>();
  private resubscribeTimer?: ReturnType<typeof setTimeout>;

  constructor(private readonly client: Realtime) {}

  get connectionState() {
    return this.client.connectionState;
  }

  getListeners(): ReadonlyMap<string, ChannelListener> {
    return this.listeners;
  }

  /** For a channel that stays until sign-out. */
  channel(channelName: string): ChannelListener {
    // The listener is stored before the subscription is answered, so a second call in the meantime
    // shares it instead of subscribing again.
    const known = this.listeners.get(channelName);
    if (known) return known;
    const listener = new ChannelListener(channelName);
    this.listeners.set(channelName, listener);
    this.client
      .subscribe({ channelName })
      .catch((error) => Logger.error(`Failed to subscribe to ${channelName}:`, error));
    return listener;
  }

  /** For a channel that comes and goes with screens: each call is paired with a `releaseChannel`. */
  acquireChannel(channelName: string): ChannelListener {
    this.channelRefCounts.set(channelName, (this.channelRefCounts.get(channelName) ?? 0) + 1);
    return this.channel(channelName);
  }

  releaseChannel(channelName: string) {
    const count = this.channelRefCounts.get(channelName);
    // No count means a channel opened with `channel` alone, or one that `dispose` has cleared: a
    // screen that unmounts after sign-out ends here.
    if (!count) return;
    if (count > 1) {
      this.channelRefCounts.set(channelName, count - 1);
      return;
    }
    this.channelRefCounts.delete(channelName);
    this.listeners.delete(channelName);
    this.client
      .unsubscribe({ channelName })
      .catch((error) => Logger.error('Failed to unsubscribe from Pusher channel:', error));
  }

  /** Sends an event to the channel's other subscribers. Rejects when it cannot leave. */
  async trigger(channelName: string, eventName: `client-${string}`, data: object) {
    await this.client.trigger({ channelName, eventName, data: JSON.stringify(data) });
  }

  /** Returns the function that ends the subscription. */
  subscribeConnectionState(subscriber: (state: ConnectionState) => void) {
    this.connectionStateSubscribers.add(subscriber);
    return () => void this.connectionStateSubscribers.delete(subscriber);
  }

  onEvent = ({ channelName, eventName, data }: RealtimeEvent) => {
    const listener = this.listeners.get(channelName);
    if (!listener) return;
    let parsed: unknown;
    try {
      // An event without data reaches the listener as undefined; one whose data is not JSON is
      // dropped without a log.
      parsed = data ? JSON.parse(data) : undefined;
    } catch {
      return;
    }
    // The leading dot keeps events from the service apart from the bare "subscribed" that
    // `noteSubscription` sends.
    listener.exec(`.${eventName}`, parsed);
  };

  onConnectionStateChange = (state: ConnectionState) => {
    if (state === 'CONNECTED') {
      // Must come before the round below, which counts its own attempts at once; clearing
      // afterwards would give each channel one extra.
      this.resubscribeAttempts.clear();
      this.resubscribeFailedChannels();
    }
    callEach(this.connectionStateSubscribers, state);
  };

  noteSubscription(channelName: string) {
    this.listeners.get(channelName)?.exec('subscribed', undefined);
  }

  noteSubscriptionFailure(channelName: string | null | undefined, message: string) {
    // A failure may come without a channel name. It is then read from the message:
    // "authorizer_timeout: private-chat" gives "private-chat".
    const name = channelName || /authorizer_timeout: (\S+)/.exec(message)?.[1];
    if (!name || !this.listeners.has(name)) return;
    // Noted even when no timer may start, so that the next "CONNECTED" takes the channel up again.
    this.channelsToResubscribe.add(name);

    // A channel that keeps failing may start the timer at counts 0, 1 and 2. At 3 it starts none,
    // and waits for a new connection or for a round that another channel brings about.
    const hasAttemptsLeft = (this.resubscribeAttempts.get(name) ?? 0) < MAX_RESUBSCRIBE_ATTEMPTS;
    if (!hasAttemptsLeft || this.connectionState !== 'CONNECTED') return;
    // One timer serves all that fail while it runs. It is unset as it fires, or no later failure
    // could start another.
    this.resubscribeTimer ??= setTimeout(() => {
      this.resubscribeTimer = undefined;
      if (this.connectionState === 'CONNECTED') this.resubscribeFailedChannels();
    }, RESUBSCRIBE_DELAY_MS);
  }

  resubscribeFailedChannels() {
    const names = [...this.channelsToResubscribe].filter((name) => this.listeners.has(name));
    // Emptied before the attempts start, so a failure reported during this round is kept for the
    // next.
    this.channelsToResubscribe.clear();
    for (const name of names) void this.resubscribe(name);
  }

  /** Ends everything, at sign-out. */
  async dispose() {
    // Emptying the maps before the client is reset makes late events find no listener, and a
    // `resubscribe` still waiting for its unsubscribe stop there. The connection state subscribers
    // are kept.
    clearTimeout(this.resubscribeTimer);
    this.resubscribeTimer = undefined;
    this.channelsToResubscribe.clear();
    this.resubscribeAttempts.clear();
    this.listeners.clear();
    this.channelRefCounts.clear();
    // Without a connection too: the client would take its channels up again for the next user.
    await this.client.reset();
    return this.client.disconnect();
  }

  private async resubscribe(channelName: string) {
    this.resubscribeAttempts.set(channelName, (this.resubscribeAttempts.get(channelName) ?? 0) + 1);
    try {
      await this.client.unsubscribe({ channelName });
      // The last screen may have released the channel during the unsubscribe; subscribing then
      // would leave a subscription that nobody ends.
      if (this.listeners.has(channelName)) await this.client.subscribe({ channelName });
    } catch (error) {
      Logger.error(`Failed to resubscribe to ${channelName}:`, error);
    }
  }
}

/** The client under `pusher`, for whoever opens and closes its connection. */
export const pusherRn = realtime;

export const pusher = new Pusher(pusherRn);
