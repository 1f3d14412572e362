/*
 * Plays the analytics service in the simulator. Each call is recorded, stamped with the current
 * user and context, and queued behind earlier deliveries. A delivery runs the shared plug-ins,
 * then feeds the Segment batch queue and each further destination.
 */
import { simulator } from '@/platform/simulator';
import { createEventQueue } from './createEventQueue';
import { runPlugins } from './runPlugins';
import type {
  Analytics,
  AnalyticsClient,
  AnalyticsContext,
  AnalyticsEvent,
  AnalyticsSettings,
  Properties,
} from './types';

/**
 * The simulator shows both ends: what the app asked ("track", "screen", "identify", "add", "reset"), and under
 * each destination's name what arrived there: "segment" in batches, "braze" and the others event by event.
 */
const record = (action: string, details?: unknown) => simulator.record('analytics', action, details);

const randomUuid = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));

function createClient(settings: AnalyticsSettings): AnalyticsClient {
  // A copy, because `add` appends to it and the caller's settings must stay as they were.
  const destinations = [...settings.destinations];
  const queue = createEventQueue(settings, (batch) => record('segment', batch));
  let user: { anonymousId: string; userId?: string; traits?: Properties } = { anonymousId: randomUuid() };
  let context: AnalyticsContext = {};
  let lastDelivery = Promise.resolve();

  async function deliver(incoming: AnalyticsEvent) {
    const event = await runPlugins(settings.plugins, incoming);
    if (!event) return;
    // Segment's queue comes first, so a destination's plug-in that throws cannot cost Segment the
    // event. The destinations after it do miss that event.
    queue.push(event);
    for (const destination of destinations) {
      const isBareKit = typeof destination === 'string';
      // Each plug-in starts from the same event, and its result is recorded for its own kit alone.
      const prepared = isBareKit ? event : await destination.execute(event);
      if (prepared) record(isBareKit ? destination : destination.kit, prepared);
    }
  }

  function reportPluginError(cause: unknown) {
    settings.onError({ kind: 'PluginError', isNetworkError: false, message: String(cause), cause });
  }

  // One at a time, so that an event which waits in a plug-in is not overtaken.
  function enter(event: AnalyticsEvent) {
    // Stamped on entry, not on delivery: a `reset` or `context.set` while the event waits does not
    // alter it.
    const stamped = { ...event, anonymousId: user.anonymousId, userId: user.userId, context };
    // The `catch` keeps the chain alive. Without it one failed delivery would make every later one
    // be skipped.
    lastDelivery = lastDelivery.then(() => deliver(stamped)).catch(reportPluginError);
    return lastDelivery;
  }

  return {
    screen(name, properties) {
      record('screen', { name, properties });
      return enter({ type: 'screen', name, properties });
    },
    track(event, properties) {
      record('track', { event, properties });
      return enter({ type: 'track', event, properties });
    },
    identify(userId, traits) {
      record('identify', { userId, traits });
      // A missing id keeps the known one, and traits add up: `{ a: 1 }` followed by `{ b: 2 }`
      // sends both.
      user = { ...user, userId: userId ?? user.userId, traits: { ...user.traits, ...traits } };
      return enter({ type: 'identify', traits: user.traits });
    },
    // Waits for the events already entered, which may still be in a plug-in and not yet in the
    // queue.
    flush: () => lastDelivery.then(queue.flush),
    async reset() {
      record('reset');
      user = { anonymousId: randomUuid() };
    },
    add(plugin) {
      record('add', typeof plugin === 'string' ? plugin : plugin.kit);
      // This kit is no destination; it only puts an id into the context, replacing `device` whole.
      if (plugin === 'advertisingId') context = { ...context, device: { advertisingId: randomUuid() } };
      else destinations.push(plugin);
    },
    context: {
      get: () => context,
      async set(changes) {
        context = { ...context, ...changes };
      },
    },
    userInfo: { get: () => user },
  };
}

export const analytics: Analytics = {
  createClient(settings) {
    record('createClient');
    return createClient(settings);
  },
  getUserAgent: async () => globalThis.navigator?.userAgent ?? 'Lagunex simulator',
};
