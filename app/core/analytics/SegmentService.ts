import { config } from '@/core/config';
import { type User, userStore } from '@/core/stores/userStore';
import { analytics } from '@/platform/analytics';
import type { AnalyticsClient, Properties } from '@/platform/analytics/types';
import { getIdentifyTraits, hasIdentityChanged } from './identifyTraits';
import { redactGhostLink } from './redactGhostLink';
import { reportSegmentError } from './reportSegmentError';

export class SegmentAnalyticsService {
  /** Absent until attribution has settled, and for good in a build without a write key. */
  client: AnalyticsClient | undefined;
  private clientInitialized = false;
  private appsFlyerInitialized = false;
  private advertisingIdAllowed = false;

  init() {
    if (this.clientInitialized) return;
    this.client = analytics.createClient({
      writeKey: config.SEGMENT_ANDROID_DEV_KEY,
      flushAt: 10,
      flushInterval: 60,
      redactLink: redactGhostLink,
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

  updateUserListener() {
    // The stored session may have been restored while attribution was still starting.
    this.identifyUser(userStore.getState().user);
    userStore.subscribe((state, previous) => this.identifyUser(state.user, previous.user));
  }

  trackInstallAttributed(properties: Properties) {
    void this.client?.track('Install Attributed', properties);
  }

  private identifyUser(user: User | null, previous: User | null = null) {
    if (!user || !hasIdentityChanged(user, previous)) return;
    void this.client?.identify(String(user.id), getIdentifyTraits(user));
  }
}

export const SegmentService = new SegmentAnalyticsService();
