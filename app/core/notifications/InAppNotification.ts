export const UPDATE_NOTICE_KEY = 'update-installed';

/** A notice on the notifications screen. */
export type InAppNotification = {
  key: string;
  title: string;
  description: string;
  /** What a press on it does. */
  action: 'restart-app' | 'dismiss';
  /** These two name the update behind "restart-app". */
  updateAttemptId?: string;
  label?: string;
};
