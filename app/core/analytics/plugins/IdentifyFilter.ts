import type { AnalyticsEvent, EventPlugin } from '@/platform/analytics/types';

/** Drops an identify event that says the same as the one before it: destinations charge for each trait. */
export class IdentifyFilter implements EventPlugin {
  private lastIdentity?: string;

  execute(event: AnalyticsEvent) {
    if (event.type !== 'identify') return event;
    const identity = JSON.stringify([event.anonymousId, event.userId, event.traits]);
    if (identity === this.lastIdentity) return undefined;
    this.lastIdentity = identity;
    return event;
  }
}
