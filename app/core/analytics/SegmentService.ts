import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import { type User, userStore } from '@/core/stores/userStore';
import type { AnalyticsContext, Properties } from '@/platform/analytics/types';
import { getListingEventData, type TrackedListing, type TrackedUser } from './getListingEventData';
import { getUserTraits } from './getUserTraits';
import { getIdentifyTraits, hasIdentityChanged } from './identifyTraits';
import { getLocationTraits, isNearSharedPosition, type SharedPosition } from './locationTraits';
import { createClient, type EventPayload, type TrackingClient } from './plan/createClient';
import { AdditionalEventInfo } from './plugins/AdditionalEventInfo';
import { FirebaseTrimmingPlugin } from './plugins/FirebaseTrimmingPlugin';
import { GhostLinkRedaction } from './plugins/GhostLinkRedaction';
import { IdentifyFilter } from './plugins/IdentifyFilter';
import { Once } from './plugins/Once';
import { SanitizedBrazePlugin } from './plugins/SanitizedBrazePlugin';
import { reportSegmentError } from './reportSegmentError';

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

export const SegmentService = new SegmentAnalyticsService();
