import type { AnalyticsEvent, EventPlugin, Properties } from '@/platform/analytics/types';

const EVENTS_REMEMBERED = 5000;

// Within one search a listing is the same listing, also when its place or its price has changed.
const getSubject = (properties: Properties) =>
  properties.listingId == null ? properties : [String(properties.listingId), properties.searchId];

/** Delivers an event that carries `once` only the first time in a run. */
export class Once implements EventPlugin {
  private readonly delivered = new Set<string>();

  execute(event: AnalyticsEvent) {
    if (event.type !== 'track' || event.properties?.once !== true) return event;

    const key = JSON.stringify([event.event, getSubject(event.properties)]);
    if (this.delivered.has(key)) return undefined;
    this.delivered.add(key);
    if (this.delivered.size > EVENTS_REMEMBERED) {
      const [oldest = key] = this.delivered;
      this.delivered.delete(oldest);
    }
    return event;
  }

  purgeCache() {
    this.delivered.clear();
  }
}
