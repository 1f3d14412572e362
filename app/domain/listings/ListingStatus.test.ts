import { isListingLive, isListingPaused, isLiveOrPaused, isOnlyLive, ListingStatus } from './ListingStatus';

const { Live, Deactivated, AwaitingApproval, CommercialLive, CommercialWaitlisted, Paused } = ListingStatus;

test.each([
  [Live, 'live, open'],
  [CommercialLive, 'live, open'],
  [AwaitingApproval, 'live'],
  [Paused, 'paused'],
  [Deactivated, ''],
  [CommercialWaitlisted, ''],
  [null, ''],
  [undefined, ''],
])('a listing of status %s is %s', (status, words) => {
  const listing = status === undefined ? {} : { status };
  const said = {
    live: isListingLive(listing),
    open: isOnlyLive(listing),
    paused: isListingPaused(listing),
  };
  expect(
    Object.entries(said)
      .flatMap(([word, holds]) => (holds ? word : []))
      .join(', '),
  ).toBe(words);
  expect(isLiveOrPaused(listing)).toBe(said.open || said.paused);
});
