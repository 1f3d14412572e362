/*
 * Plays local notifications in a browser through the simulator. Calls are recorded there, and
 * display also emits the delivery and draws a card, whose press comes back as another event.
 * Listeners hear both through the simulator's events, and the notification that started the app is
 * read from its settings.
 */
import { simulator } from '@/platform/simulator';
import { removeHeadsUpCard, showHeadsUpCard } from './showHeadsUpCard';
import type { LocalNotification, LocalNotificationEvent, LocalNotifications } from './types';

type Data = LocalNotification['data'];

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** The data of the notification whose press started the app. */
    openingNotification: Data | undefined;
  }
  interface SimulatorEvents {
    /** The data of the notification that is pressed. */
    notificationPress: Data;
    notificationDelivered: Data;
  }
}

export const localNotifications: LocalNotifications = {
  async createChannel(channel) {
    simulator.record('localNotifications', 'createChannel', channel);
    return channel.id;
  },

  async display(notification) {
    simulator.record('localNotifications', 'display', notification);
    // Emitted with or without a page, so component tests hear of the delivery too.
    simulator.emit('notificationDelivered', notification.data);
    // A page has no status bar, so every channel gets the card.
    if (globalThis.document)
      showHeadsUpCard(notification, () => simulator.emit('notificationPress', notification.data));
  },

  async dismissAll() {
    simulator.record('localNotifications', 'dismissAll');
    if (globalThis.document) removeHeadsUpCard();
  },

  onForegroundEvent(listener) {
    // Takes the type first, so that one function serves both subscriptions and the opening press
    // below.
    const tell = (type: LocalNotificationEvent['type']) => (data: Data) =>
      listener({ type, detail: { notification: { data } } });
    const stops = [
      simulator.on('notificationPress', tell('press')),
      simulator.on('notificationDelivered', tell('delivered')),
    ];

    const opening = simulator.get('openingNotification');
    if (opening) {
      // Cleared before the listener is told, so that neither a later listener nor one added during
      // the call gets this press again.
      simulator.set({ openingNotification: undefined });
      tell('press')(opening);
    }
    return () => {
      for (const stop of stops) stop();
    };
  },
};
