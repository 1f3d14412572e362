/*
 * Keeps a realtime connection in step with the app's state, the network and sign-in. After
 * `start`, three listeners feed the handlers: a drop leads to an immediate or delayed retry, a
 * stay in the background to a delayed disconnect, and a return of the app or the network to a new
 * attempt. These paths meet in `connectIfNeeded`, which alone opens the connection here. They
 * share the failure count, the time of the last attempt and `intentionalDisconnect`, which tells a
 * wanted disconnection from a drop.
 */
import type { ConnectionState } from '@/platform/realtime/types';
import { callEach } from './callEach';

type Timer = ReturnType<typeof setTimeout>;

/** Returns the function that removes the listener. */
type Subscribe<Value> = (listener: (value: Value) => void) => () => void;

type Options = {
  client: {
    connect(): void;
    disconnect(): void;
    getConnectionState(): ConnectionState;
    subscribeConnectionState: Subscribe<ConnectionState>;
  };
  appState: { getCurrentState(): string; addChangeListener: Subscribe<string> };
  netInfo: { addListener: Subscribe<boolean> };
  shouldConnect(): boolean;
  /** How long the app may be in the background before the connection is dropped. */
  disconnectDelayMs: number;
  minReconnectIntervalMs?: number;
  maxReconnectIntervalMs?: number;
  setTimeoutFn?(callback: () => void, delayMs: number): Timer;
  clearTimeoutFn?(timer: Timer): void;
  now?(): number;
};

/**
 * An attempt under way counts as live, so no second one is started beside it.
 */
const isLiveish = (state: ConnectionState) =>
  state === 'CONNECTED' || state === 'CONNECTING' || state === 'RECONNECTING';

/** Decides when the connection is dropped and opened again, and tells screens when it has come back. */
export class PusherConnectionManager {
  private readonly options: Required<Options>;
  private readonly reconnectSubscribers = new Set<() => void>();
  private started = false;
  private unsubscribers: (() => void)[] = [];
  private disconnectTimer?: Timer;
  private retryTimer?: Timer;
  private lastState: ConnectionState | 'UNKNOWN' = 'UNKNOWN';
  /**
   * Tells the first connection from a return. `stop` leaves it set.
   */
  private hasBeenConnected = false;
  /**
   * While set, a report of DISCONNECTED starts no retry. `connectIfNeeded` and a report of
   * CONNECTED take it back.
   */
  private intentionalDisconnect = false;
  private isOnline = true;
  /**
   * 0 until the first attempt made here, so by the clock's time the first drop finds the interval
   * long past and is answered at once.
   */
  private lastReconnectAttemptAt = 0;
  /**
   * Attempts that ended without a connection since the last reset; the loss of a standing
   * connection is not counted.
   */
  private consecutiveFailedCycles = 0;

  constructor(options: Options) {
    this.options = {
      minReconnectIntervalMs: 10_000,
      maxReconnectIntervalMs: 120_000,
      setTimeoutFn: (callback, delayMs) => setTimeout(callback, delayMs),
      clearTimeoutFn: (timer) => clearTimeout(timer),
      now: () => Date.now(),
      ...options,
    };
  }

  /** Does not connect: the first connection is opened at sign-in. */
  start() {
    if (this.started) return;
    this.started = true;
    const { client, appState, netInfo } = this.options;
    this.lastState = client.getConnectionState();
    if (this.lastState === 'CONNECTED') this.hasBeenConnected = true;
    this.unsubscribers = [
      appState.addChangeListener(this.handleAppStateChange),
      netInfo.addListener(this.handleNetworkChange),
      client.subscribeConnectionState(this.handleConnectionStateChange),
    ];
  }

  stop() {
    callEach(this.unsubscribers);
    this.unsubscribers = [];
    this.clearDisconnectTimer();
    this.clearRetryTimer();
    this.started = false;
  }

  /** Calls back for every connection but the first. Returns the function that ends the subscription. */
  onReconnect(subscriber: () => void) {
    this.reconnectSubscribers.add(subscriber);
    return () => void this.reconnectSubscribers.delete(subscriber);
  }

  /**
   * An arrow function, since it is handed over as a listener and must keep its `this`. States
   * other than the two named here change nothing.
   */
  handleAppStateChange = (state: string) => {
    if (state === 'active') {
      this.clearDisconnectTimer();
      this.resetBackoff();
      this.connectIfNeeded();
    } else if (state === 'background') {
      this.clearRetryTimer();
      this.scheduleDisconnect();
    }
  };

  handleNetworkChange = (isOnline: boolean) => {
    // Only the change from offline to online counts; a repeated report of being online must not
    // reset the backoff.
    const hasReturned = isOnline && !this.isOnline;
    this.isOnline = isOnline;
    if (!hasReturned) return;
    this.resetBackoff();
    if (this.isActive()) this.connectIfNeeded();
  };

  /**
   * For when the service answers again: an attempt from before can hang for ten seconds, and the pause after it last
   * two minutes.
   */
  connectAnew() {
    const { client } = this.options;
    if (!this.isActive() || client.getConnectionState() === 'CONNECTED') return;
    this.resetBackoff();
    // Raised before disconnecting, or the report of it could be taken for a drop and start an
    // attempt or a retry of its own. `connectIfNeeded` lowers it again.
    this.intentionalDisconnect = true;
    client.disconnect();
    this.connectIfNeeded();
  }

  handleConnectionStateChange = (state: ConnectionState) => {
    const previous = this.lastState;
    this.lastState = state;

    if (state === 'CONNECTED') {
      if (this.hasBeenConnected && previous !== 'CONNECTED') this.notifyReconnect();
      this.hasBeenConnected = true;
      this.intentionalDisconnect = false;
      this.resetBackoff();
      this.clearRetryTimer();
    } else if (state === 'DISCONNECTED' && previous !== 'DISCONNECTED') {
      if (this.intentionalDisconnect || !this.mayRetry()) return;
      if (previous !== 'CONNECTED') this.consecutiveFailedCycles += 1;
      // Counted from the start of the last attempt: after one failure the interval is 20 s, so an
      // attempt that took 3 s is followed after 17 more, and one that hung for 25 s at once.
      const waitMs = this.currentRetryIntervalMs() - (this.options.now() - this.lastReconnectAttemptAt);
      if (waitMs > 0) this.scheduleRetry(waitMs);
      else this.connectIfNeeded();
    }
  };

  private isActive() {
    return this.options.appState.getCurrentState() === 'active';
  }

  private mayRetry() {
    return this.isOnline && this.options.shouldConnect() && this.isActive();
  }

  private connectIfNeeded() {
    const { client, shouldConnect, now } = this.options;
    // Also with nobody signed in, since a sign-in connects by itself, and for a live connection: it may be closing, and
    // the report of that is still to come.
    this.intentionalDisconnect = false;
    if (!shouldConnect()) return;
    this.clearRetryTimer();
    if (isLiveish(client.getConnectionState())) return;
    // Set before connecting, as a report may arrive from within `connect()` and the wait is worked
    // out from this time.
    this.lastReconnectAttemptAt = now();
    client.connect();
  }

  private currentRetryIntervalMs() {
    const { minReconnectIntervalMs, maxReconnectIntervalMs } = this.options;
    // By default 10 s with no failure, then 20, 40, 80 and, capped, 120.
    return Math.min(minReconnectIntervalMs * 2 ** this.consecutiveFailedCycles, maxReconnectIntervalMs);
  }

  private resetBackoff() {
    this.consecutiveFailedCycles = 0;
  }

  private scheduleRetry(delayMs: number) {
    this.clearRetryTimer();
    this.retryTimer = this.options.setTimeoutFn(() => {
      this.retryTimer = undefined;
      // Network, sign-in and app state may have changed during the wait.
      if (this.mayRetry()) this.connectIfNeeded();
    }, delayMs);
  }

  private scheduleDisconnect() {
    this.clearDisconnectTimer();
    this.disconnectTimer = this.options.setTimeoutFn(() => {
      this.disconnectTimer = undefined;
      // The state is read anew, in case the app is active again before its change event has
      // cleared this timer.
      if (this.isActive()) return;
      this.intentionalDisconnect = true;
      this.clearRetryTimer();
      this.options.client.disconnect();
    }, this.options.disconnectDelayMs);
  }

  private clearRetryTimer() {
    if (this.retryTimer !== undefined) this.options.clearTimeoutFn(this.retryTimer);
    this.retryTimer = undefined;
  }

  private clearDisconnectTimer() {
    if (this.disconnectTimer !== undefined) this.options.clearTimeoutFn(this.disconnectTimer);
    this.disconnectTimer = undefined;
  }

  private notifyReconnect() {
    callEach(this.reconnectSubscribers);
  }
}
