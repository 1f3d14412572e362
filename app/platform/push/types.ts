export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'not-determined';

/** Permission and address. A press on a push comes through `links` or `localNotifications`. */
export type Push = {
  /** Never asks. */
  checkPermission(): Promise<PushPermission>;
  /** Shows the system's question where there still is one to show, and gives the outcome. */
  requestPermission(): Promise<PushPermission>;
  /** The address of this installation, which can change without notice; none in a build without push. */
  getToken(): Promise<string | null>;
  /**
   * Whatever is sent to the token no longer arrives; the next `getToken` brings another. Rejects without a
   * connection, and the token lives on.
   */
  deleteToken(): Promise<void>;
  /** The system draws pushes that arrive in the background; the kit only wants to hear that we know. */
  ignoreBackgroundMessages(): void;
};
