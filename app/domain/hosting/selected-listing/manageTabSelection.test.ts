/*
 * Checks the pure rules that decide which of a host's listings can be worked on, which one is
 * shown first and which has to be finished before another is begun. The plain objects carry only
 * the fields that the rules read. One draft and two finished listings are shared by the later
 * tests, so changing one of them shifts several expectations.
 */
import { ListingStatus } from '@/domain/listings/ListingStatus';
import {
  findListingBlockingNewListingCreation,
  hasOnlyIncompleteManageListings,
  isManageTabSelectableListing,
  mergeManageableHostListings,
  pickManageTabPreviewListing,
  resolveManageTabServerListingId,
} from './manageTabSelection';

const {
  Live,
  Waitlisted,
  Deactivated,
  AwaitingApproval,
  CommercialLive,
  CommercialWaitlisted,
  Rejected,
  Paused,
} = ListingStatus;

// Full completion is needed, with 99.9 not rounded up, but it is not enough: a waitlisted listing
// fails at 100 too. A status of null passes there, a missing one does not.
test.each([
  [true, { status: Live, onboardingPercentageComplete: 100 }],
  [false, { status: Live, onboardingPercentageComplete: 99.9 }],
  [true, { status: AwaitingApproval, onboardingPercentageComplete: 100 }],
  [true, { status: Paused, onboardingPercentageComplete: 100 }],
  [false, { status: Waitlisted, onboardingPercentageComplete: 100 }],
  [false, { status: CommercialWaitlisted, onboardingPercentageComplete: 100 }],
  [false, { onboardingPercentageComplete: 100 }],
  [true, { status: null, onboardingPercentageComplete: 100 }],
])('%s: a host can work on %j', (selectable, listing) => {
  expect(isManageTabSelectableListing(listing)).toBe(selectable);
});

test('an older listing, whose percentage nobody has kept, goes by its status', () => {
  // The values of a numeric enum include its names as strings, so only the numbers are kept.
  const statuses = [...Object.values(ListingStatus).filter((status) => typeof status === 'number'), null];
  const selectable = statuses.filter((status) =>
    isManageTabSelectableListing({ status, onboardingPercentageComplete: null }),
  );
  // `toEqual` compares the order as well, so this list follows the order of the enum's values.
  expect(selectable).toEqual([Live, Deactivated, AwaitingApproval, CommercialLive, Paused]);
});

const draft = { id: '7', status: Waitlisted, onboardingPercentageComplete: 60 };
const pool = { id: '8', status: Live, onboardingPercentageComplete: 100 };
const court = { id: '9', status: Paused, onboardingPercentageComplete: 100 };

// Draft 7 is at 60 percent. With 7 on the server nothing is kept, and 8 is shown as the first
// finished listing.
test.each([
  { listings: [draft, pool, court], server: '9', kept: '9', shown: '9' },
  { listings: [draft, pool, court], server: '7', kept: undefined, shown: '8' },
  { listings: [draft, pool, court], server: '', kept: undefined, shown: '8' },
  { listings: [draft], server: '7', kept: undefined, shown: undefined },
])('with $server on the server, $shown is shown', ({ listings, server, kept, shown }) => {
  expect(resolveManageTabServerListingId(listings, server)).toBe(kept);
  expect(pickManageTabPreviewListing(listings, server)?.id).toBe(shown);
});

test('a host with drafts only has something to finish first, and one without listings has not', () => {
  // `every` holds for an empty list, so `[]` gives false only because the rule checks the length
  // first.
  expect([[], [draft], [draft, pool]].map(hasOnlyIncompleteManageListings)).toEqual([false, true, false]);
  expect(findListingBlockingNewListingCreation([pool, draft])).toBe(draft);
  expect(findListingBlockingNewListingCreation([pool, court])).toBeUndefined();
});

test('each listing is offered once, and a rejected one or one without a status never', () => {
  const inactive = [
    court,
    { id: '1', status: Rejected },
    { id: '2' },
    draft,
    { ...pool, status: Waitlisted },
  ];
  // The manageable copy wins over an inactive one with the same id: 8 and 9 are not added again,
  // and the draft comes last.
  expect(mergeManageableHostListings([pool, court], inactive)).toEqual([pool, court, draft]);
});
