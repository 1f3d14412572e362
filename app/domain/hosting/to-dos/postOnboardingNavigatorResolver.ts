/*
 * Maps the first steps of a listing to the screens where they are done. Most entries are fixed
 * apart from the listing's id, while the calendar's follows the app store at the time of the call.
 * Resolve at the press, therefore, and do not keep the map. The keys are the server's step names,
 * by which callers look an entry up.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { config } from '@/core/config';
import { AvailabilitySettingsForwardScreen } from '@/core/enums/availability';
import type { PostOnboardingStepName } from '@/core/enums/onboarding';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import type { RouteEntry } from '@/core/navigation/RouteEntry';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import { profileEntry } from '@/domain/hosting/profileEntry';

/**
 * Put together once, at import, so a later change of the config does not reach it.
 */
const STARTER_PACK_URL = `${config.SHOP_URL}/products/lagunex-pool-starter-pack-1`;

const enteredFrom = EnteredFrom.HostExistingListingManagement;

/** Where each step of a listing is done, by its name. A newer server may name steps that are not in it. */
export function postOnboardingNavigatorResolver(
  listingId: string,
  fromHostingTab?: boolean,
): Partial<Record<string, RouteEntry>> {
  // `satisfies` turns a step name without an entry, or an entry without a step name, into a
  // compile error. The return type hides that on purpose from callers: a lookup by any string may
  // give undefined and has to be checked. The test beside this holds the same keys against the
  // sandbox's steps, so a new step has to be added there as well.
  return {
    Access: { navigationKey: 'GreetingAndAccess', navigationParams: { listingId } },
    Amenities: { navigationKey: 'SpaceAmenities', navigationParams: { enteredFrom, listingId } },
    Availability: {
      navigationKey: 'AvailabilitySettings',
      navigationParams: {
        isEditing: true,
        forwardScreen: AvailabilitySettingsForwardScreen.ReservationOnboarding,
        listingId,
      },
    },
    Calendar: calendarEntry(listingId, {
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      fromHostingTab,
    }),
    Description: { navigationKey: 'ListingProfileScreen', navigationParams: { listingId } },
    GuestRules: { navigationKey: 'Guests', navigationParams: { enteredFrom, listingId } },
    Membership: hostPassesEntry(listingId),
    Parking: { navigationKey: 'DynamicForm', navigationParams: { screen: 'parking', listingId } },
    Payments: profileEntry(),
    Photos: { navigationKey: 'ListingPhotosScreen', navigationParams: { listingId, enteredFrom } },
    Privacy: { navigationKey: 'DynamicForm', navigationParams: { screen: 'privacy', listingId } },
    Rules: { navigationKey: 'PreferencesRules', navigationParams: { listingId } },
    SpaceFeatures: {
      navigationKey: 'DynamicForm',
      navigationParams: { screen: 'space-features', listingId },
    },
    StarterKit: { navigationKey: 'WebViewComponent', navigationParams: { url: STARTER_PACK_URL } },
    Videos: { navigationKey: 'ListingVideosScreen', navigationParams: { listingId } },
  } satisfies Record<PostOnboardingStepName, RouteEntry>;
}
