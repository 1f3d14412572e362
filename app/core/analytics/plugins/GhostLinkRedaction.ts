/*
 * Sends the text properties of link events through redactGhostLink; other events pass unchanged.
 */
import { redactGhostLink } from '@/core/analytics/redactGhostLink';
import type { AnalyticsEvent, EventPlugin } from '@/platform/analytics/types';

/**
 * Compared in full, so this has to run before names are rewritten: FirebaseTrimmingPlugin makes
 * "Install_Attributed" of the third.
 */
const LINK_EVENTS = ['Deep Link Opened', 'DeeplinkAttributed', 'Install Attributed', 'Organic Install'];

/** The kits report opened links by themselves, whole. */
export class GhostLinkRedaction implements EventPlugin {
  execute(event: AnalyticsEvent) {
    if (event.type !== 'track' || !LINK_EVENTS.includes(event.event)) return event;
    const properties = Object.entries(event.properties ?? {}).map(([name, value]) => [
      name,
      typeof value === 'string' ? redactGhostLink(value) : value,
    ]);
    return { ...event, properties: Object.fromEntries(properties) };
  }
}
