/*
 * Sends the analytics events for pass onboarding, for the passes on the home page and for entering
 * the booking flow with a pass. Each call reaches the client through optional chaining, so while
 * there is no client the event is dropped without an error. Where a pass type is sent, it goes
 * through mapPassTypeToTracking first, and a type unknown to the plan arrives as undefined.
 */
import { findCover } from '@/components/image/findCover';
import {
  ContentType,
  GuestPressedNextPassOnboardingHostPassOnboardingPageName,
  type HostPressedNextPassOnboardingHostPassOnboardingPageName,
  Type,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PassesType, PassType } from '@/core/enums/passes';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { getCheckoutId } from '@/core/session/storedValues';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { mapPassTypeToTracking } from './passAttributes';
import type { TrackedPassListing } from './TrackedPassListing';

type AnyPassType = PassType | PassesType | null;

/**
 * The same press is a different event for hosts and for guests; enteredFrom goes with either.
 */
export function trackOnLearnMoreOnboarding(isHost: boolean, enteredFrom?: string) {
  const { client } = SegmentService;
  if (isHost) client?.hostPressedLearnMorePassOnboarding({ enteredFrom });
  else client?.guestPressedLearnMorePassOnboarding({ enteredFrom });
}

export function trackHostOnNext(
  hostPassOnboardingPageName: HostPressedNextPassOnboardingHostPassOnboardingPageName,
) {
  SegmentService.client?.hostPressedNextPassOnboarding({ hostPassOnboardingPageName });
}

/**
 * The parameter is named after the event's property, which says host, but its values come from the
 * guest's own enum.
 */
export function trackGuestOnNext(
  hostPassOnboardingPageName: GuestPressedNextPassOnboardingHostPassOnboardingPageName,
) {
  SegmentService.client?.guestPressedNextPassOnboarding({ hostPassOnboardingPageName });
}

export function trackHostOnStartSelling() {
  SegmentService.client?.hostPressedStartSellingPassOnboarding({});
}

/**
 * The page is fixed to Discovery, so callers have nothing to pass.
 */
export function trackGuestOnStartBuying() {
  SegmentService.client?.guestPressedStartExploringPasses({
    hostPassOnboardingPageName: GuestPressedNextPassOnboardingHostPassOnboardingPageName.Discovery,
  });
}

export function trackOnHomePagePassType(type: AnyPassType) {
  SegmentService.client?.userPressedHomepagePassType({ passType: mapPassTypeToTracking(type) });
}

export function trackOnHomePagePassSeeAll(type: AnyPassType) {
  SegmentService.client?.userPressedHomepageSeeAllPassListings({ passType: mapPassTypeToTracking(type) });
}

/**
 * Asynchronous only because the checkout id has to be awaited before the event can be sent. Errors
 * aren't caught here: if reading the id fails, the returned promise rejects and no event goes out.
 */
export async function trackEnterBookingFlowForHostPass(
  pass: { id: string | number; name?: string | null; type: PassType },
  listing: TrackedPassListing,
  searchId?: string,
  enteredFrom?: string,
  textDisplayed?: string,
) {
  const checkoutId = await getCheckoutId();
  // The listing is sent as a single product, and some of its values go out under several names:
  // its id as listingId, productId and the numeric content_ids, its city as listingCity and city,
  // its state as listingState and region. Change them together. The country is taken from
  // listing.user, not from the listing's own country_code.
  SegmentService.client?.userPressedToEnterBookingFlow({
    checkoutId,
    checkoutType: Type.Pass,
    distanceFromPool: 0,
    enteredFrom,
    searchId,
    textDisplayed,
    listingId: listing.id,
    products: [
      {
        maxGuestCounts: listing.max_guests,
        numberOfRatings: listing.reviewsCount,
        avgRating: listing.rating,
        productId: listing.id,
        category: listing.listingType?.name,
        name: listing.title,
        quantity: 1,
      },
    ],
    listingCity: listing.city,
    city: listing.city,
    listingState: listing.state,
    region: listing.state,
    listingCoverPhotoUrl: findCover(listing.images)?.url ?? '',
    listingTitle: listing.title,
    globalListingType: mapListingTypeToTrackingProperty(listing.listingType?.name),
    country: countryCodeToCountryName(listing.user?.country_code),
    content_ids: Number(listing.id),
    content_type: ContentType.Destination,
    hasActivePass: true,
    passId: Number(pass.id),
    passName: pass.name,
    passType: mapPassTypeToTracking(pass.type),
  });
}
