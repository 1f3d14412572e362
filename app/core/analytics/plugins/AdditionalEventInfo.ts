/*
 * Completes events with data from the device: the user agent goes into the context of each event
 * that is passed on, the stored campaign into the properties of tracked ones.
 */
import { UTM_PARAMS_KEY } from '@/core/constants';
import { getGhostUserStatus } from '@/core/credentials/ghostUser';
import { analytics } from '@/platform/analytics';
import type { AnalyticsEvent, EventPlugin, Properties } from '@/platform/analytics/types';
import { storage } from '@/platform/storage';

const UTM_FIELDS = ['source', 'medium', 'campaign', 'term', 'content', 'campaignId'];

async function readStoredUtm(): Promise<Properties | null> {
  try {
    // Nothing stored parses to null, just like a stored "null".
    return JSON.parse((await storage.getItem(UTM_PARAMS_KEY)) ?? 'null');
  } catch {
    // Failing storage or broken JSON counts as no campaign, so the event still goes out.
    return null;
  }
}

async function getCampaignProperties() {
  const stored = await readStoredUtm();
  const utm = Object.fromEntries(UTM_FIELDS.map((field) => [field, stored?.[field] ?? null]));
  // A missing ID becomes the text "null", then NaN, then null again.
  const campaignId = Number.parseInt(String(utm.campaignId), 10);
  return { utm, campaignId: Number.isNaN(campaignId) ? null : campaignId };
}

/** Adds the user agent and the campaign of the last opened link, and drops what support does as a user. */
export class AdditionalEventInfo implements EventPlugin {
  /**
   * Requested once per instance; a failure leaves it undefined.
   */
  private readonly userAgent = analytics.getUserAgent().catch(() => undefined);

  async execute(event: AnalyticsEvent): Promise<AnalyticsEvent | undefined> {
    const context = { ...event.context, userAgent: await this.userAgent };
    if (event.type !== 'track') return { ...event, context };

    if (await getGhostUserStatus()) return undefined;
    // Spread last, so the campaign replaces an event's own utm and campaignId.
    return { ...event, context, properties: { ...event.properties, ...(await getCampaignProperties()) } };
  }
}
