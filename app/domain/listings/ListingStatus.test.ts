/*
 * Checks the status rules as a table, where each row lists the rules that hold for a listing and
 * what `onboardingV2` adds to them. A second test covers the search for incomplete listings.
 */
import { appStore } from '@/core/stores/appStore';
import {
  findIncompleteListings,
  isListingBeingOnboarded,
  isListingLive,
  isListingManageble,
  isListingPaused,
  isListingPending,
  isLiveOrPaused,
  isOnlyLive,
  ListingStatus,
} from './ListingStatus';

/**
 * The order counts: `managed` stays last, because the table appends ", managed" to the words that
 * held before the switch.
 */
const rules = {
  live: isListingLive,
  open: isOnlyLive,
  paused: isListingPaused,
  pending: isListingPending,
  onboarded: isListingBeingOnboarded,
  managed: isListingManageble,
};

type Listing = { status?: number | null };
/**
 * Names the rules that hold, in the order of `rules`: a paused listing gives "paused, managed", a
 * rejected one an empty string.
 */
const describeListing = (listing: Listing) =>
  Object.entries(rules)
    .flatMap(([word, holds]) => (holds(listing) ? word : []))
    .join(', ');

test.each<[Listing, string, string]>([
  [{ status: ListingStatus.Live }, 'live, open, managed', ''],
  [{ status: ListingStatus.CommercialLive }, 'live, open, managed', ''],
  [{ status: ListingStatus.AwaitingApproval }, 'live, onboarded, managed', ''],
  [{ status: ListingStatus.Paused }, 'paused, managed', ''],
  [{ status: ListingStatus.Deactivated }, 'managed', ''],
  [{ status: ListingStatus.Waitlisted }, 'pending, onboarded', ', managed'],
  [{ status: ListingStatus.CommercialWaitlisted }, 'pending, onboarded', ''],
  [{ status: ListingStatus.Rejected }, '', ''],
  [{ status: null }, '', ''],
  [{}, 'pending, onboarded', ', managed'],
])('%j is %s, and under the second onboarding also %s', (listing, words, more) => {
  expect(describeListing(listing)).toBe(words);
  // Awaiting approval is the telling row: it is live but not open, so both sides are false.
  expect(isLiveOrPaused(listing)).toBe(isOnlyLive(listing) || isListingPaused(listing));

  appStore.setState({ onboardingV2: true });
  expect(describeListing(listing)).toBe(words + more);
  // The store is shared by all rows, and the next one begins by expecting the switch to be off.
  appStore.setState({ onboardingV2: false });
});

test('only what is known to be unfinished counts as incomplete', () => {
  const { Live, Waitlisted, CommercialWaitlisted } = ListingStatus;
  const listings = [Live, CommercialWaitlisted, null, undefined, Waitlisted].map((status) => ({ status }));
  // `{}` is left out although `isListingPending` holds for it, and null is in no set. The two that
  // remain keep their order.
  expect(findIncompleteListings([...listings, {}])).toEqual([
    { status: CommercialWaitlisted },
    { status: Waitlisted },
  ]);
  expect(findIncompleteListings(undefined)).toEqual([]);
});
