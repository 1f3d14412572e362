/*
 * Limits how often the notification prompt shows, by keeping the time of its last showing in the
 * phone's storage. Asking does not record anything: the caller has to save the time when it shows
 * the prompt.
 */
import { millisecondsInWeek } from 'date-fns/constants';
import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';

const KEY = 'PostBookingNotificationPopupShownAt';

/** Whether the prompt may show, which it does at most once a week. Neither rejects. */
const limitedRequest = {
  async saveNotificationPermissionRequestShownTime() {
    try {
      await storage.setItem(KEY, new Date().toISOString());
    } catch (error) {
      Logger.ddReport(error);
    }
  },

  async canShownNotificationPermissionRequest() {
    try {
      const shownAt = await storage.getItem(KEY);
      // No record means never shown. An unreadable one gives NaN, and the comparison is then
      // false.
      return !shownAt || Date.now() - Date.parse(shownAt) > millisecondsInWeek;
    } catch (error) {
      Logger.ddReport(error);
      return false;
    }
  },
};

export const useLimitedNotificationPermissionRequest = () => limitedRequest;
