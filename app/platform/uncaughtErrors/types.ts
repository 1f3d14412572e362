export type UncaughtErrors = {
  /** The listener hears first; then the platform deals with the error as it did before. */
  listen(listener: (error: unknown, origin: 'exception' | 'rejection') => void): void;
};
