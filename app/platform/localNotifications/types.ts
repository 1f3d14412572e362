export type NotificationChannel = {
  id: string;
  /** Shown in the system settings. */
  name: string;
  /** "high" also shows a heads-up banner. */
  importance: 'default' | 'high';
};

export type LocalNotification = {
  title: string;
  body: string;
  data: { url?: string };
  channelId: string;
};

export type LocalNotificationEvent = {
  type: 'press' | 'delivered' | 'dismissed';
  detail: { notification?: { data?: { url?: string } } };
};

/** The notifications that the app posts itself, and the presses on those and on pushes. */
export type LocalNotifications = {
  /** Resolves to the id to post on. Creating a channel again is harmless. */
  createChannel(channel: NotificationChannel): Promise<string>;
  /** Shown also while the app is in front; a press opens the app. */
  display(notification: LocalNotification): Promise<void>;
  /** Takes all that the app has in the shade away, pushes too. */
  dismissAll(): Promise<void>;
  /**
   * Presses on pushes come too, but for Braze's, whose links come through `links`. The press that started the app is
   * delivered as well, once. Returns the way to stop listening.
   */
  onForegroundEvent(listener: (event: LocalNotificationEvent) => void): () => void;
};
