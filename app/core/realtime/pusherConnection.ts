/*
 * Wires the connection manager to the realtime client, the app's state, the network and the
 * signed-in user. Connecting and disconnecting go straight to the client, while state changes are
 * heard through `pusher`, which resubscribes failed channels before it tells its subscribers.
 */
import { AppState } from 'react-native';
import { userStore } from '@/core/stores/userStore';
import { network } from '@/platform/network';
import { PusherConnectionManager } from './PusherConnectionManager';
import { pusher, pusherRn } from './pusher';

export const pusherConnection = new PusherConnectionManager({
  client: {
    // A failure comes back as the state "DISCONNECTED".
    connect: () => void pusherRn.connect().catch(() => {}),
    disconnect() {
      if (pusherRn.connectionState !== 'DISCONNECTED') void pusherRn.disconnect();
    },
    getConnectionState: () => pusherRn.connectionState,
    subscribeConnectionState: (listener) => pusher.subscribeConnectionState(listener),
  },
  appState: {
    getCurrentState: () => AppState.currentState,
    addChangeListener(listener) {
      const subscription = AppState.addEventListener('change', listener);
      return () => subscription.remove();
    },
  },
  netInfo: { addListener: (listener) => network.onChange(listener) },
  // Looks the user up at each call, so the answer follows sign-in and sign-out.
  shouldConnect: () => !!userStore.getState().user?.id,
  disconnectDelayMs: 15 * 60_000,
});
