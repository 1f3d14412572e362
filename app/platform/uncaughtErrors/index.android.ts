/*
 * Puts the listener ahead of React Native's global error handler, and registers it for unhandled
 * promise rejections where the Hermes engine offers a tracker.
 */
import type { UncaughtErrors } from './types';

type Engine = {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, reason: unknown): void;
  }): void;
};

export const uncaughtErrors: UncaughtErrors = {
  listen(listener) {
    // Has to be read before ours is set, or the handler below would call itself without end.
    const formerHandler = ErrorUtils.getGlobalHandler();

    ErrorUtils.setGlobalHandler((error, isFatal) => {
      listener(error, 'exception');
      formerHandler(error, isFatal);
    });

    // Without the engine's tracker this does nothing, and only exceptions reach the listener.
    (globalThis as { HermesInternal?: Engine }).HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled(_id, reason) {
        listener(reason, 'rejection');
        // The engine keeps one tracker, and ours replaces the one that shows rejections in development.
        if (__DEV__) formerHandler(reason, false);
      },
    });
  },
};
