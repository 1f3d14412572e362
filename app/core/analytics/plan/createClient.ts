import { analytics } from '@/platform/analytics';
import type { AnalyticsClient, AnalyticsSettings, Properties } from '@/platform/analytics/types';
import type { guestEvents } from './guestEvents';
import type { hostEvents } from './hostEvents';
import type { otherEvents } from './otherEvents';
import type { userEvents } from './userEvents';

type Plan = typeof guestEvents | typeof hostEvents | typeof userEvents | typeof otherEvents;

export type EventMethodName = Plan[number];

/** With `once`, a repeat of the event is not delivered. */
export type EventPayload = Properties & { once?: boolean };

/** Each is fire and forget: it never fails to its caller. */
type EventMethods = Record<EventMethodName, (payload?: EventPayload) => void>;

export type TrackingClient = AnalyticsClient & EventMethods;

/** The analytics client with a method per event of the plan: `mapLoaded(…)` tracks "MapLoaded". */
export function createClient(settings: AnalyticsSettings): TrackingClient | undefined {
  const client = analytics.createClient(settings);
  if (!client) return undefined;

  const reportFailure = (cause: unknown) =>
    settings.onError({ isNetworkError: false, message: String(cause), cause });

  // Only the compiler knows the plan: its hundreds of names would make every start longer.
  return new Proxy(client as TrackingClient, {
    get(_, name: keyof TrackingClient | 'then') {
      // A promise asks whatever it is given for a `then`.
      if (name in client || name === 'then') return Reflect.get(client, name);
      return (payload?: EventPayload) =>
        void client.track(name.charAt(0).toUpperCase() + name.slice(1), payload).catch(reportFailure);
    },
  });
}
