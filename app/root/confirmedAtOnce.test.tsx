/*
 * Checks that the promise of instant confirmation agrees between the server and the app, on one
 * listing with strict terms. A walk to the checkout is set up once, then five cases change the
 * guest, the party or the day. For each, the booking check is asked first, the search supplies the
 * card for the results, and the walk is repeated with the same values. The texts of four places
 * are then searched for words that promise confirmation.
 */
import { CHECKOUT, PAGE, POOL, textOf, walkAgain, walkToCheckout } from '@testing/walkToCheckout';
import { act, waitFor } from '@testing-library/react-native';
import { createStore, useStore } from 'zustand';
import { convertDateTimeToIso } from '@/components/utils/time/convertDateTimeToIso';
import { askServer } from '@/core/graphql/askServer';
import { preBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { StaticListViewCard } from '@/domain/results/card/StaticListViewCard';
import { querySearch } from '@/domain/search/searchDocuments';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { demoUser, listingById } from '../../sandbox/data/lookups';
import type { World } from '../../sandbox/data/World';

const NOW = new Date('2031-07-02T19:00Z');
const RESULTS = 'GuestView';
/**
 * Kept in the order of the walk. The filter below preserves that order, so a plain array
 * comparison can ask for all four places or none.
 */
const PLACES = [RESULTS, PAGE, 'SelectGuestsScreen', CHECKOUT];
/**
 * Has no g flag, so test() keeps no position between calls and each place is searched from its
 * start.
 */
const PROMISE = /Instant book|confirmed (right away|at once)|Confirm and pay/i;

/**
 * The search result reaches Results through this store, because the home component is handed over
 * once, before the first search has been made.
 */
const found = createStore<{ listing?: SearchPool }>(() => ({}));

function Results() {
  const { listing } = useStore(found);
  return (
    <CollectionsDialogs>
      {listing && <StaticListViewCard listing={listing} position={0} />}
    </CollectionsDialogs>
  );
}

/** Up to four people who are verified book at once, three days before or earlier, but not on the 10th. */
function setTerms(world: World) {
  const pool = listingById(world, POOL);
  Object.assign(pool, { title: 'Quokka Cove', instantUpTo: 4 });
  pool.instantTerms = { noticeHours: 72, verifiedOnly: true };
  pool.availability.dayModes = { '2031-07-10': 'REQUEST_BOOK' };
  // No pass to this pool is left, whoever holds it, so the cases rest on the terms set above.
  world.passes = world.passes.filter(({ listingId }) => listingId !== POOL);
  return demoUser(world, 'guest');
}

test('whoever is promised to be confirmed at once is, from the search to the checkout', async () => {
  const visit = { selectedDate: '2031-07-08', startTime: 10, endTime: 12 };
  const walk = { now: NOW, visit, prepare: setTerms, home: Results };
  const { client, world, prepared: guest } = await walkToCheckout(walk);
  const zone = listingById(world, POOL).timeZone;

  // The first case meets all the terms, with a party right at the limit of 4. Each of the others
  // breaks one: 5 people, the 10th, an unverified guest, or the 4th, which at 10:00 is less than
  // 72 hours after NOW in whatever time zone.
  for (const [what, day, adults, identityVerified, isInstant] of [
    ['on the terms of the host', '09', 4, true, true],
    ['of too large a party', '16', 5, true, false],
    ['on a day on request', '10', 4, true, false],
    ['with too little notice', '04', 4, true, false],
    ['of a guest whom nobody has verified', '14', 4, false, false],
  ] as const) {
    // The guest is the object that setTerms returned from the world, so the change counts for the
    // requests that follow.
    Object.assign(guest, { identityVerified });
    const selectedDate = `2031-07-${day}`;
    const [start_datetime = '', end_datetime = ''] = [10, 12].map((hour) =>
      convertDateTimeToIso(selectedDate, hour, zone),
    );
    const party = { adult_guests: adults, child_guests: 0, infant_guests: 0, pet_guests: 0 };
    const data = { pool_id: POOL, start_datetime, end_datetime, ...party };
    const check = await askServer(client, preBookingChecks, { data }, 'no-cache');
    expect([what, check?.preBookingChecks.is_instant]).toEqual([what, isInstant]);

    const input = {
      ...{ latitude: 34.05, longitude: -118.24, adults },
      ...{ date: selectedDate, start_time: '10:00 AM', end_time: '12:00 PM' },
      filters: [{ filter_key: 'phrases', values: ['quokka'] }],
    };
    const search = await askServer(client, querySearch, { input }, 'no-cache');
    const [listing] = search?.dynamicSearch.data ?? [];
    expect(listing?.id).toBe(`${POOL}`);
    act(() => found.setState({ listing }));
    await walkAgain({ ...visit, selectedDate, adults });
    await waitFor(
      () => {
        const promises = PLACES.filter((place) => PROMISE.test(textOf(place)));
        // The name of the case is part of both sides, so that a failure in the loop tells which
        // case it was.
        expect({ what, promises }).toEqual({ what, promises: isInstant ? PLACES : [] });
      },
      { timeout: 4000, interval: 200 },
    );
  }
});
