/*
 * Sends analytics events and keeps the client's context in step with the signed-in user. `init`
 * creates the client with its plugins and destinations, and `updateUserListener` then turns
 * changes in the user store into identify calls, context traits or a reset. The `track` methods
 * pass events on without waiting for delivery unless the caller awaits `track` itself. Identifying
 * takes time, and the session may end meanwhile, so methods that write traits after a wait first
 * compare `resetCount` with its earlier value.
 */
import { config } from '@/core/config';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { Logger } from '@/core/logging/Logger';
import { type User, userStore } from '@/core/stores/userStore';
import type { AnalyticsContext, Properties } from '@/platform/analytics/types';
import { createClient, type EventPayload, type TrackingClient } from './plan/createClient';
import { AdditionalEventInfo, GhostLinkRedaction, IdentifyFilter, Once } from './plugins/eventPlugins';
import { FirebaseTrimmingPlugin } from './plugins/FirebaseTrimmingPlugin';
import { SanitizedBrazePlugin } from './plugins/SanitizedBrazePlugin';
import { reportSegmentError } from './reportSegmentError';
import { getIdentifyTraits, getUserTraits, hasIdentityChanged } from './userTraits';

/** Every method may be called before the client exists, and then sends nothing. */
export class SegmentAnalyticsService {
  /** Absent until attribution has settled, and for good in a build without a write key. */
  client: TrackingClient | undefined;
  clientInitialized = false;
  appsFlyerInitialized = false;
  /**
   * Kept as a field so that `purgeOnceCache` can reach the instance that the client uses.
   */
  readonly oncePlugin = new Once();
  /**
   * Remembers a consent that came before the client.
   */
  private advertisingIdAllowed = false;
  /**
   * Goes up with each reset. A method that waits notes it beforehand, and a different value
   * afterwards means that the session has ended.
   */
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
    // A call without a client is not remembered, unlike consent to the advertising id, so this has
    // to come after `init`.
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

  /**
   * Call it once per service: each call adds another subscription to the store.
   */
  updateUserListener() {
    const follow = (user: User | null, previous: User | null) => {
      // Failures are reported here, since nobody awaits what the store's listener starts.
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
    // New traits win over old ones, and the rest stay, among them the position that
    // `identifyLocationUpdate` compares with.
    await this.setContext({ traits: { ...this.client?.context.get()?.traits, ...traits } });
  }

  async identifyLocationUpdate(position: SharedPosition) {
    // The comparison is with the last recorded position, so small steps add up until they reach
    // the limit.
    if (isNearSharedPosition(this.client?.context.get()?.traits, position)) return;
    await this.identify(undefined, getLocationTraits(position));
  }

  async setContext(changes: AnalyticsContext) {
    await this.client?.context.set(changes);
  }

  async reset() {
    // Raised before anything is awaited, so that calls already under way notice it when they
    // resume.
    this.resetCount += 1;
    // The traits are emptied as well, or later events would still carry the former user's.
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

  /**
   * Identifies only when a compared field has changed, but rewrites the context traits on every
   * change of the user.
   */
  private async followUser(user: User, previous: User | null) {
    const { resetCount } = this;
    if (hasIdentityChanged(user, previous)) await this.identify(String(user.id), getIdentifyTraits(user));
    // After a reset the context has been cleared for whoever comes next, so this run must not
    // write to it.
    if (resetCount !== this.resetCount) return;
    // Read again: the user may have changed, or left, during the wait.
    await this.setContext({ traits: getUserTraits(userStore.getState().user) });
  }
}

export const SegmentService = new SegmentAnalyticsService();

type SharedPosition = { latitude: number; longitude: number };

/** About 100 m. */
const SAME_PLACE_MILES = 0.062;

function isNearSharedPosition(traits: Properties | undefined, { latitude, longitude }: SharedPosition) {
  const { user_shared_lat_mobile: lat, user_shared_lon_mobile: lon } = traits ?? {};
  // Positions are stored as text, and "0" is truthy, so a place on the equator still counts as
  // recorded.
  if (!lat || !lon) return false;
  // A move of 0.00045 degrees of latitude is about 0.031 miles and counts as the same place;
  // 0.00135 is about 0.093 and doesn't.
  return distanceFromLatLonInMiles(Number(lat), Number(lon), latitude, longitude) < SAME_PLACE_MILES;
}

const getLocationTraits = ({ latitude, longitude }: SharedPosition) => ({
  user_shared_lat_mobile: String(latitude),
  user_shared_lon_mobile: String(longitude),
  user_shared_location_mobile_updated_at_utc: String(Date.now()),
});

/**
 * Lets screens pass what they have: each field may be missing or null.
 */
type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

type Amenity = Nullable<{ active: boolean; enable: boolean }>;

type TrackedUser = Nullable<{ email: string }> | null | undefined;

/** Whatever a screen has loaded of a listing. */
type TrackedListing = Nullable<{
  id: string | number;
  title: string;
  latitude: number | string;
  longitude: number | string;
  city: string;
  state: string;
  hourly_price: number;
  instant_booking: boolean | number;
  amenities: readonly Amenity[];
  premium_amenities: readonly Amenity[];
  images: readonly Nullable<{ url: string }>[];
}>;

/**
 * Makes the properties that the listing events share. Amenities from both lists are joined and
 * kept if either flag is set, and a listing without images gets an empty cover address.
 */
function getListingEventData(user: TrackedUser, listing: TrackedListing) {
  const amenities = [...(listing.amenities ?? []), ...(listing.premium_amenities ?? [])];

  return {
    location: { lat: listing.latitude, lon: listing.longitude },
    city: listing.city,
    state: listing.state,
    email: user?.email,
    amenities: amenities.filter(({ active, enable }) => active || enable),
    price: listing.hourly_price,
    instantBooking: Boolean(listing.instant_booking),
    listingId: listing.id,
    listingTitle: listing.title,
    coverImageUrl: listing.images?.[0]?.url ?? '',
  };
}
