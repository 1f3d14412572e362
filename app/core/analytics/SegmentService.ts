import { redactGhostLink } from '@/core/analytics/redactGhostLink';
import { config } from '@/core/config';
import { UTM_PARAMS_KEY } from '@/core/constants';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { Logger } from '@/core/logging/Logger';
import { getGhostUserStatus } from '@/core/session/ghostUser';
import { type User, userStore } from '@/core/stores/userStore';
import { analytics } from '@/platform/analytics';
import type { AnalyticsContext, AnalyticsEvent, EventPlugin, Properties } from '@/platform/analytics/types';
import { storage } from '@/platform/storage';
import { getListingEventData, type TrackedListing, type TrackedUser } from './getListingEventData';
import { getUserTraits } from './getUserTraits';
import { getIdentifyTraits, hasIdentityChanged } from './identifyTraits';
import { createClient, type EventPayload, type TrackingClient } from './plan/createClient';
import { FirebaseTrimmingPlugin } from './plugins/FirebaseTrimmingPlugin';
import { SanitizedBrazePlugin } from './plugins/SanitizedBrazePlugin';
import { reportSegmentError } from './reportSegmentError';

const EVENTS_REMEMBERED = 5000;

// Within one search a listing is the same listing, also when its place or its price has changed.
const getSubject = (properties: Properties) =>
  properties.listingId == null ? properties : [String(properties.listingId), properties.searchId];

/** Delivers an event that carries `once` only the first time in a run. */
class Once implements EventPlugin {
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

/** Every method may be called before the client exists, and then sends nothing. */
export class SegmentAnalyticsService {
  /** Absent until attribution has settled, and for good in a build without a write key. */
  client: TrackingClient | undefined;
  clientInitialized = false;
  appsFlyerInitialized = false;
  readonly oncePlugin = new Once();
  private advertisingIdAllowed = false;
  private resetCount = 0;

  init() {
    if (this.clientInitialized) return;
    this.client = createClient({
      writeKey: config.SEGMENT_ANDROID_DEV_KEY,
      flushAt: 10,
      flushInterval: 60,
      plugins: [new IdentifyFilter(), this.oncePlugin, new AdditionalEventInfo(), new GhostLinkRedaction()],
      destinations: ['amplitudeSession', new SanitizedBrazePlugin(), new FirebaseTrimmingPlugin()],
      onError: reportSegmentError,
    });
    this.clientInitialized = true;
    if (this.advertisingIdAllowed) this.client?.add('advertisingId');
  }

  addAppsFlyer() {
    if (this.appsFlyerInitialized || !this.client) return;
    this.client.add('appsFlyer');
    this.appsFlyerInitialized = true;
  }

  /** Consent can be known before the client exists; `init` then catches up. */
  initAdvertisingId() {
    if (this.advertisingIdAllowed) return;
    this.advertisingIdAllowed = true;
    this.client?.add('advertisingId');
  }

  purgeOnceCache() {
    this.oncePlugin.purgeCache();
  }

  updateUserListener() {
    const follow = (user: User | null, previous: User | null) => {
      if (user) this.followUser(user, previous).catch(Logger.ddReport);
      // However the session ended, what follows is not this person's.
      else if (previous) this.reset().catch(Logger.ddReport);
    };
    // The stored session may have been restored while attribution was still starting.
    follow(userStore.getState().user, null);
    userStore.subscribe((state, previous) => follow(state.user, previous.user));
  }

  async identify(userId?: string, traits?: Properties) {
    const { resetCount } = this;
    await this.client?.identify(userId, traits);
    // After a reset, these would be a former user's traits on the next one's events.
    if (resetCount !== this.resetCount) return;
    await this.setContext({ traits: { ...this.client?.context.get()?.traits, ...traits } });
  }

  async identifyLocationUpdate(position: SharedPosition) {
    if (isNearSharedPosition(this.client?.context.get()?.traits, position)) return;
    await this.identify(undefined, getLocationTraits(position));
  }

  async setContext(changes: AnalyticsContext) {
    await this.client?.context.set(changes);
  }

  async reset() {
    this.resetCount += 1;
    await Promise.all([this.client?.reset(), this.setContext({ traits: {} })]);
  }

  async track(event: string, properties?: EventPayload) {
    await this.client?.track(event, properties);
  }

  trackInstallAttributed(properties: EventPayload) {
    void this.track('Install Attributed', properties);
  }

  trackInstallOrganic(properties: EventPayload) {
    void this.track('Organic Install', properties);
  }

  trackDeeplinkAttributed(properties: EventPayload) {
    void this.track('DeeplinkAttributed', properties);
  }

  trackListingsHostCreatesListing(user: TrackedUser, listing: TrackedListing) {
    void this.track('HostCreatesListing', getListingEventData(user, listing));
  }

  trackViewedListing(user: TrackedUser, listing: TrackedListing) {
    void this.track('ViewedListing', getListingEventData(user, listing));
  }

  trackMessageSent(properties: EventPayload & { isHost?: boolean }) {
    void this.track(properties.isHost ? 'HostMessageSent' : 'GuestMessageSent', properties);
  }

  private async followUser(user: User, previous: User | null) {
    const { resetCount } = this;
    if (hasIdentityChanged(user, previous)) await this.identify(String(user.id), getIdentifyTraits(user));
    if (resetCount !== this.resetCount) return;
    // Read again: the user may have changed, or left, during the wait.
    await this.setContext({ traits: getUserTraits(userStore.getState().user) });
  }
}

/** Drops an identify event that says the same as the one before it: destinations charge for each trait. */
class IdentifyFilter implements EventPlugin {
  private lastIdentity?: string;

  execute(event: AnalyticsEvent) {
    if (event.type !== 'identify') return event;
    const identity = JSON.stringify([event.anonymousId, event.userId, event.traits]);
    if (identity === this.lastIdentity) return undefined;
    this.lastIdentity = identity;
    return event;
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

/** Adds the user agent and the campaign of the last opened link, and drops what support does as a user. */
class AdditionalEventInfo implements EventPlugin {
  private readonly userAgent = analytics.getUserAgent().catch(() => undefined);

  async execute(event: AnalyticsEvent): Promise<AnalyticsEvent | undefined> {
    const context = { ...event.context, userAgent: await this.userAgent };
    if (event.type !== 'track') return { ...event, context };

    if (await getGhostUserStatus()) return undefined;
    return { ...event, context, properties: { ...event.properties, ...(await getCampaignProperties()) } };
  }
}

const LINK_EVENTS = ['Deep Link Opened', 'DeeplinkAttributed', 'Install Attributed', 'Organic Install'];

/** The kits report opened links by themselves, whole. */
class GhostLinkRedaction implements EventPlugin {
  execute(event: AnalyticsEvent) {
    if (event.type !== 'track' || !LINK_EVENTS.includes(event.event)) return event;
    const properties = Object.entries(event.properties ?? {}).map(([name, value]) => [
      name,
      typeof value === 'string' ? redactGhostLink(value) : value,
    ]);
    return { ...event, properties: Object.fromEntries(properties) };
  }
}

type SharedPosition = { latitude: number; longitude: number };

/** About 100 m. */
const SAME_PLACE_MILES = 0.062;

function isNearSharedPosition(traits: Properties | undefined, { latitude, longitude }: SharedPosition) {
  const { user_shared_lat_mobile: lat, user_shared_lon_mobile: lon } = traits ?? {};
  if (!lat || !lon) return false;
  return distanceFromLatLonInMiles(Number(lat), Number(lon), latitude, longitude) < SAME_PLACE_MILES;
}

const getLocationTraits = ({ latitude, longitude }: SharedPosition) => ({
  user_shared_lat_mobile: String(latitude),
  user_shared_lon_mobile: String(longitude),
  user_shared_location_mobile_updated_at_utc: String(Date.now()),
});

export const SegmentService = new SegmentAnalyticsService();
