import { redactGhostLink } from '@/core/analytics/redactGhostLink';
import { UTM_PARAMS_KEY } from '@/core/constants';
import { getGhostUserStatus } from '@/core/session/ghostUser';
import { analytics } from '@/platform/analytics';
import type { AnalyticsEvent, EventPlugin, Properties } from '@/platform/analytics/types';
import { storage } from '@/platform/storage';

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

/**
 * Adds the user agent and the campaign of the last opened link. In a support sign-in, it drops the actions, which are
 * not the user's, and the identity, by which the kits would take this phone for the user's.
 */
export class AdditionalEventInfo implements EventPlugin {
  private readonly userAgent = analytics.getUserAgent().catch(() => undefined);

  async execute(event: AnalyticsEvent): Promise<AnalyticsEvent | undefined> {
    if (event.type !== 'screen' && (await getGhostUserStatus())) return undefined;
    const context = { ...event.context, userAgent: await this.userAgent };
    if (event.type !== 'track') return { ...event, context };
    return { ...event, context, properties: { ...event.properties, ...(await getCampaignProperties()) } };
  }
}

const UTM_FIELDS = ['source', 'medium', 'campaign', 'term', 'content', 'campaignId'];

async function readStoredUtm(): Promise<Properties | null> {
  try {
    return JSON.parse((await storage.getItem(UTM_PARAMS_KEY)) ?? 'null');
  } catch {
    return null;
  }
}

async function getCampaignProperties() {
  const stored = await readStoredUtm();
  const utm = Object.fromEntries(UTM_FIELDS.map((field) => [field, stored?.[field] ?? null]));
  const campaignId = Number.parseInt(String(utm.campaignId), 10);
  return { utm, campaignId: Number.isNaN(campaignId) ? null : campaignId };
}

const LINK_EVENTS = ['Deep Link Opened', 'DeeplinkAttributed', 'Install Attributed', 'Organic Install'];

/** Takes the token of a support sign-in out of opened links, which the kits report by themselves. */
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
