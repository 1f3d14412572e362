/*
 * Turns a navigation container's state events into view starts, and follows one container at a
 * time.
 */
import type { Monitoring } from './types';

export function createViewTracker(startView: (key: string, name: string) => void): Monitoring['trackViews'] {
  let stop: (() => void) | undefined;

  return (containerOrRef) => {
    stop?.();
    const container = 'current' in containerOrRef ? containerOrRef.current : containerOrRef;
    let shownKey: string | undefined;

    const report = () => {
      const route = container?.getCurrentRoute();
      // State also changes within a route, which must not start its view again.
      if (!route || route.key === shownKey) return;
      shownKey = route.key;
      startView(route.key, route.name);
    };

    stop = container?.addListener('state', report);
    // The route already on show may send no event.
    report();
  };
}
