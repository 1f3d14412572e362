/*
 * Offers one realtime connection whose wanted channels outlive it. `init` must come before
 * `connect`, which loads the line once and then opens it. `subscribe` may come at any time: the
 * name is remembered, and `changeState` passes every remembered name to the line when it becomes
 * "CONNECTED". State changes from the line and from the methods here meet in `changeState`, so the
 * listener hears each change once.
 */
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { ConnectionState, Line, LineOptions, Realtime, RealtimeOptions } from './types';

/**
 * Keeps the state and the channels. The vendor's library comes with the line, which is loaded at the first
 * connection.
 */
export function createRealtime(createLine: (options: LineOptions) => Promise<Line>): Realtime {
  const channels = new Set<string>();
  let options: RealtimeOptions | undefined;
  let state: ConnectionState = 'DISCONNECTED';
  let loading: Promise<Line> | undefined;
  let line: Line | undefined;

  const openLine = () => (state === 'CONNECTED' ? line : undefined);

  function changeState(next: ConnectionState) {
    if (next === state) return;
    // Set before the loop, because `openLine` reads it: the names go out only when the new state
    // is "CONNECTED".
    state = next;
    for (const name of channels) openLine()?.subscribe(name);
    options?.onConnectionStateChange(next);
  }

  async function authorize(given: RealtimeOptions, channelName: string, socketId: string) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<never>((_, reject) => {
      const giveUp = () => reject(new Error(`authorizer_timeout: ${channelName}`));
      timer = setTimeout(giveUp, given.authorizerTimeoutInSeconds * 1000);
    });
    try {
      return await Promise.race([given.onAuthorizer(channelName, socketId), timeout]);
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      // A channel left in the meantime reports nothing. The error is still thrown on, as the line
      // waits for an answer either way.
      if (channels.has(channelName)) given.onSubscriptionError(channelName, message, error);
      throw error;
    } finally {
      clearTimeout(timer);
    }
  }

  async function unsubscribe({ channelName }: { channelName: string }) {
    // The name goes first, so a signature that fails later finds the channel gone. It reaches the
    // line in any state, not only when connected.
    if (channels.delete(channelName)) line?.unsubscribe(channelName);
  }

  return {
    get connectionState() {
      return state;
    },

    async init(given) {
      options = given;
      if (!given.apiKey) logSwitchedOff('Realtime', 'PUSHER_KEY');
    },

    async connect() {
      const given = options;
      if (!given) throw new Error('The realtime client has not been initialised');
      if (!given.apiKey || state !== 'DISCONNECTED') return;

      changeState('CONNECTING');
      try {
        // A `connect` after an early `disconnect` shares the load already under way. A failed load
        // is cleared below, so the next `connect` can try again.
        loading ??= createLine({
          ...given,
          onConnectionStateChange: changeState,
          onAuthorizer: (channelName, socketId) => authorize(given, channelName, socketId),
        });
        line = await loading;
      } catch (error) {
        loading = undefined;
        changeState('DISCONNECTED');
        throw error;
      }
      // `disconnect` may have been called while the library loaded.
      if (state !== 'DISCONNECTED') line.connect();
    },

    async disconnect() {
      line?.disconnect();
      // Needed where no line is loaded yet; if the line has already reported this state, it does
      // nothing.
      changeState('DISCONNECTED');
    },

    async subscribe({ channelName }) {
      if (channels.has(channelName)) return;
      channels.add(channelName);
      openLine()?.subscribe(channelName);
    },

    unsubscribe,

    async trigger(event) {
      // No open connection and a channel not yet subscribed both end here; the event is not kept
      // for later.
      if (!openLine()?.send(event)) throw new Error(`Not subscribed to ${event.channelName}`);
    },

    async reset() {
      // Leaves every channel but keeps the connection.
      await Promise.all([...channels].map((channelName) => unsubscribe({ channelName })));
    },
  };
}
