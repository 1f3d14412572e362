export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?(): void };

type AlertOptions = {
  /** Whether a press beside the alert, or the back button, closes it. False by default. */
  cancelable?: boolean;
  onDismiss?(): void;
};

export type ShownAlert = { title: string; message?: string; buttons: AlertButton[]; options: AlertOptions };

export type SystemAlert = {
  /** Without buttons there is a single "OK". A new alert dismisses one that is still up. */
  show(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /** The alert that the app has to draw itself, where the system draws none; `close` takes it away. */
  useAlertToDraw(): (ShownAlert & { close(): void }) | undefined;
};
