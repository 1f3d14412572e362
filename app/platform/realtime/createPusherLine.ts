/*
 * Wraps a Pusher client as a `Line`: it turns the library's connection states, errors and messages
 * into the callbacks in `options`. The client is made at the first `connect` and reused
 * afterwards. Its channels are dropped whenever it starts connecting, so the owner has to
 * subscribe again after each "CONNECTED". The count of failed attempts, which limits the retries,
 * goes back to zero on success and on an explicit `connect`.
 */
import type Pusher from 'pusher-js';
import type { Options } from 'pusher-js';
import type { Line, LineOptions } from './types';

type Message = { event: string; channel?: string; data?: unknown };
type Failure = { type?: string; data?: { code?: number | null; message?: string }; error?: Failure };

/** The line on the vendor's library, in its build for the phone or for the browser. */
export function createPusherLine(Client: typeof Pusher, options: LineOptions): Line {
  let client: Pusher | undefined;
  let failedAttempts = 0;
  let isRetrying = false;

  function createClient() {
    const created = new Client(options.apiKey, toClientOptions(options));
    const { connection } = created;

    connection.bind('connected', () => {
      failedAttempts = 0;
      options.onConnectionStateChange('CONNECTED');
    });
    // Only changes that matter to the owner are passed on. Leaving "connected" gives one
    // "RECONNECTING"; a later step from "connecting" to "unavailable" gives nothing. "connected"
    // has its own handler above.
    connection.bind('state_change', ({ previous, current }: { previous: string; current: string }) => {
      const hasEnded = current === 'failed' || (current === 'disconnected' && !isRetrying);
      if (hasEnded) options.onConnectionStateChange('DISCONNECTED');
      else if (previous === 'connected') options.onConnectionStateChange('RECONNECTING');
    });
    // Left to itself, the library would also return to a channel that was left while it awaited its signature.
    connection.bind('connecting', () => {
      for (const { name } of created.allChannels()) created.unsubscribe(name);
    });
    connection.bind('unavailable', () => retryOrGiveUp(created));
    connection.bind('error', (failure: Failure) => {
      // The details lie either on the failure itself or one level down, in the error that it
      // wraps.
      const { code, message } = failure.data ?? failure.error?.data ?? {};
      options.onError(message ?? 'The connection failed', code ?? undefined, failure.type);
    });
    connection.bind('message', receive);
    return created;
  }

  // The library would try for ever, up to a minute apart, and never report that it has failed.
  function retryOrGiveUp(stuck: Pusher) {
    options.onError('The realtime service did not answer', undefined, undefined);
    failedAttempts += 1;
    // With a maximum of 3, the first two failures connect again; at the third, 3 < 3 is false and
    // the line stays down.
    const triesAgain = failedAttempts < options.maxReconnectionAttempts;
    // Set only while `disconnect` runs. The "disconnected" it causes is then not reported as the
    // end, unless this was the last try.
    isRetrying = triesAgain;
    stuck.disconnect();
    isRetrying = false;
    if (triesAgain) stuck.connect();
  }

  function receive({ event, channel, data }: Message) {
    // Without a channel, the message concerns the connection and not a subscriber.
    if (!channel) return;
    if (event === 'pusher_internal:subscription_succeeded') options.onSubscriptionSucceeded(channel);
    // The prefix covers both "pusher:" and "pusher_internal:", so the library's own events stop
    // here, after a successful subscription has been reported.
    if (event.startsWith('pusher')) return;
    // The library has parsed what it could; what is still text is not JSON.
    const text = typeof data === 'string' ? data : JSON.stringify(data);
    options.onEvent({ channelName: channel, eventName: event, data: text });
  }

  return {
    connect() {
      failedAttempts = 0;
      client ??= createClient();
      client.connect();
    },
    disconnect: () => client?.disconnect(),
    subscribe: (channelName) => void client?.subscribe(channelName),
    unsubscribe: (channelName) => client?.unsubscribe(channelName),
    send({ channelName, eventName, data }) {
      const channel = client?.channel(channelName);
      // False for a line without a client, an unknown channel or one not yet subscribed, so the
      // caller can tell that nothing was sent.
      return !!channel?.subscribed && channel.trigger(eventName, data);
    },
  };
}

function toClientOptions(options: LineOptions): Options {
  return {
    cluster: options.cluster,
    activityTimeout: options.activityTimeout,
    pongTimeout: options.pongTimeout,
    unavailableTimeout: options.maxReconnectGapInSeconds * 1000,
    channelAuthorization: {
      // The library expects a callback, so the promise's result goes second and its error first.
      customHandler: ({ channelName, socketId }, answer) =>
        options.onAuthorizer(channelName, socketId).then(
          (authorization) => answer(null, authorization),
          (error: Error) => answer(error, null),
        ),
    },
    ...(options.server && toServerOptions(new URL(options.server))),
  };
}

/**
 * Both ports get the same number, since `forceTLS` decides which of the two is used.
 */
function toServerOptions({ protocol, hostname, port, pathname }: URL): Partial<Options> {
  return {
    wsHost: hostname,
    wsPort: Number(port),
    wssPort: Number(port),
    wsPath: pathname,
    forceTLS: protocol === 'https:',
    enabledTransports: ['ws'],
  };
}
