/*
 * Holds the Today tab's place and the list of in-app notices for the signed-in user. A new place
 * is also handed to the search store, and the first notice of an update is also posted as a device
 * notification. Place and notices are restored from storage when the module loads and written at
 * every change; a sign-out empties them.
 */
import { config } from '@/core/config';
import { regionPlaces } from '@/core/localization/regionTables';
import { type InAppNotification, UPDATE_NOTICE_KEY } from '@/core/notifications/InAppNotification';
import { sendNotification } from '@/core/notifications/sendNotification';
import { CodepushEvt } from '@/core/updates/CodepushEvt';
import { logCodepush } from '@/core/updates/logCodepush';
import { createUserStore } from './createUserStore';
import { persistVersioned } from './persistVersioned';
import { searchStore } from './searchStore';

type TodayLocation = { latitude: number; longitude: number; address: string };

export const DEFAULT_LOCATION: TodayLocation = regionPlaces.US;

type TodayTabState = {
  /** The place that the Today tab shows listings and weather for. */
  location?: TodayLocation;
  notifications: InAppNotification[];
  /**
   * Survives a sign-out and a reset, but is not among the stored fields, so each start begins with
   * false.
   */
  showEmptyPlans: boolean;
  /** The place also becomes Explore's search position, unless `skipSearchSync`. */
  setLocation(location: TodayLocation, skipSearchSync?: boolean): void;
  setDefaultLocation(): void;
  setNotifications(notifications: InAppNotification[]): void;
  /** Takes the place of a notice with the same key. */
  addNotification(notification: InAppNotification): void;
  removeNotification(key: string): void;
  setShowEmptyPlans(showEmptyPlans: boolean): void;
  reset(): void;
};

export const useTodayTabStore = createUserStore<TodayTabState>(
  (set, get) => ({
    notifications: [],
    showEmptyPlans: false,

    setLocation(location, skipSearchSync = false) {
      const { latitude, longitude, address } = location;
      const current = get().location;
      const isSame =
        current?.address === address && current?.latitude === latitude && current?.longitude === longitude;
      // A repeated place is skipped only when it is complete. With no address, or a coordinate of
      // 0, it is stored and passed on again.
      if (isSame && address && latitude && longitude) return;

      // The search store belongs to the device, so the position it receives here is still there
      // after a sign-out has cleared this one.
      if (!skipSearchSync)
        searchStore
          .getState()
          .setCachedLocation({ currentLatitude: latitude, currentLongitude: longitude, address });
      set({ location });
    },
    // Bypasses setLocation, so Explore's search position stays where it was.
    setDefaultLocation: () => set({ location: DEFAULT_LOCATION }),

    setNotifications: (notifications) => set({ notifications }),
    addNotification(notification) {
      const { notifications } = get();
      const index = notifications.findIndex(({ key }) => key === notification.key);
      // A known key keeps its position and returns before the announcement, so a newer label does
      // not notify again. Once the notice has been removed, the next one counts as new.
      if (index >= 0) {
        set({ notifications: notifications.map((each, at) => (at === index ? notification : each)) });
        return;
      }
      if (notification.key === UPDATE_NOTICE_KEY) announceUpdate(notification);
      set({ notifications: [...notifications, notification] });
    },
    removeNotification(key) {
      const notifications = get().notifications.filter((each) => each.key !== key);
      // Without a match nothing is set, which spares subscribers a call and storage a write.
      if (notifications.length < get().notifications.length) set({ notifications });
    },

    setShowEmptyPlans: (showEmptyPlans) => set({ showEmptyPlans }),
    reset: () => set({ location: undefined, notifications: [] }),
  }),
  {
    // Laid over the initial state at sign-out; whatever is not returned here goes back to its
    // first value.
    keep: ({ showEmptyPlans }) => ({ showEmptyPlans }),
  },
);

/** Posts the device notification that leads to the update's notice. */
function announceUpdate({ updateAttemptId, label }: InAppNotification) {
  // The link joins the app's scheme to the host of the US web address, including its port if it
  // has one.
  logCodepush(CodepushEvt.NotificationShown, { updateAttemptId, label, notificationType: 'system' });
  void sendNotification({
    title: 'App Update Available 📱',
    body: 'A new version of Lagunex is ready to install',
    deeplink: `${config.URL_SCHEME}://${new URL(config.WEB_URL_US).host}/notifications-screen`,
  });
}

/**
 * The restore sets the state directly, so a stored place does not reach the search store and a
 * stored notice is not announced again.
 */
export const todayTabStoreRestored = persistVersioned(useTodayTabStore, {
  key: 'today-tab-store',
  fields: ['location', 'notifications'],
});
