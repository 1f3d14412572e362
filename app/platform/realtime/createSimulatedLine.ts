import { simulator } from '@/platform/simulator';
import type { Line, LineOptions } from './types';

/** A realtime service in this process, such as the sandbox's `channels`. */
type RealtimeService = {
  verify(auth: string, socketId: string, channel: string, channelData: string): boolean;
  listen(listener: (event: { channel: string; event: string; data: unknown }) => void): () => void;
};

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** What tests connect to. Without one, a connection stays "CONNECTING". */
    realtimeService: RealtimeService;
  }
}

const SOCKET_ID = '1.1';

/** The line of tests: it needs the same signatures as the real one, but no socket and no timer. */
export function createSimulatedLine(options: LineOptions): Line {
  const channels = new Map<string, { isSigned: boolean }>();
  let stopListening: (() => void) | undefined;

  return {
    connect() {
      const service = simulator.get('realtimeService');
      if (!service || stopListening) return;
      stopListening = service.listen(({ channel, event, data }) => {
        if (!channels.get(channel)?.isSigned) return;
        options.onEvent({ channelName: channel, eventName: event, data: JSON.stringify(data) });
      });
      options.onConnectionStateChange('CONNECTED');
    },

    disconnect() {
      stopListening?.();
      stopListening = undefined;
      channels.clear();
    },

    subscribe(channelName) {
      const subscription = { isSigned: false };
      channels.set(channelName, subscription);
      options.onAuthorizer(channelName, SOCKET_ID).then(
        ({ auth, channel_data }) => {
          if (!simulator.get('realtimeService')?.verify(auth, SOCKET_ID, channelName, channel_data)) return;
          subscription.isSigned = true;
          simulator.record('realtime', 'subscribed', channelName);
          options.onSubscriptionSucceeded(channelName);
        },
        () => {},
      );
    },

    unsubscribe: (channelName) => void channels.delete(channelName),

    send(event) {
      if (!channels.get(event.channelName)?.isSigned) return false;
      simulator.record('realtime', 'trigger', event);
      return true;
    },
  };
}
