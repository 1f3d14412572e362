import { analytics } from '@/platform/analytics';
import type { AnalyticsClient, AnalyticsSettings, Properties } from '@/platform/analytics/types';
import { guestEvents } from './guestEvents';
import { hostEvents } from './hostEvents';
import { otherEvents } from './otherEvents';
import { userEvents } from './userEvents';

const PLAN = [guestEvents, hostEvents, userEvents, otherEvents] as const;

export type EventMethodName = (typeof PLAN)[number][number];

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

  const methods = {} as EventMethods;
  for (const name of PLAN.flat()) {
    methods[name] = (payload) => {
      client.track(name.charAt(0).toUpperCase() + name.slice(1), payload).catch(reportFailure);
    };
  }
  return Object.assign(client, methods);
}
