/*
 * Tests how a host's general availability is saved, through GraphQL requests to a fresh
 * marketplace with a fixed clock. setUp returns save, which sends the mutation as host or guest,
 * and freeOn, which reads the bookable slots of a day. The listing it returns is the stored object
 * itself, so tests can prepare it directly and see there what a save has changed.
 */
import { settleDue } from '../booking/settleDue';
import { instantUpToOn, isOpenOn } from '../data/availability';
import { ListingStatus, type Weekday } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { readDay } from '../data/readDay';
import { ask } from '../engine/ask';
import { usualSeason } from '../general-availability/season';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';

/**
 * Asks for the message of BaseError too, because a refusal can come as an ordinary answer as well
 * as an error of the request.
 */
const SAVE = `mutation ($input: SetGeneralListingAvailabilityInput!) {
  answer: setGeneralListingAvailability(input: $input) {
    ... on SetGeneralListingAvailabilityResponse { result { succeeded } }
    ... on BaseError { message }
  }
}`;
const SLOTS = `query ($input: GetDailyListingAvailabilityInput!) {
  answer: dailyListingAvailabilityDetail(input: $input) {
    ... on GetDailyListingAvailabilityDetailResponse { timeSlots { start end } }
  }
}`;
const CHECKS = 'query ($data: PreBookingChecksInput!) { preBookingChecks(data: $data) { is_instant } }';

/**
 * The clock stands at 19:00 on 2 June in Los Angeles, when the date in UTC is already 3 June.
 * Tests that speak of today mean 2 June.
 */
function setUp() {
  // A Monday, in the evening of Los Angeles.
  const marketplace = createMarketplace({ now: new Date('2031-06-03T02:00:00Z') });
  const { world } = marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');

  // Resolves to undefined when the save went through, and otherwise to the reason, whichever way
  // it came.
  async function save(input: object, as: 'guest' | 'host' = 'host') {
    const variables = { input: { listingId: listing?.id, ...input } };
    const token = marketplace.signIn(as);
    const { data, error } = await ask<{ answer: { message?: string } }>(marketplace, SAVE, {
      token,
      variables,
    });
    return data?.answer.message ?? error;
  }
  /** What a guest can book that day. */
  async function freeOn(day: string) {
    const variables = { input: { listingId: listing?.id, day, offset: '-07:00' } };
    const { data } = await ask<{ answer: { timeSlots: { start: string; end: string }[] } }>(
      marketplace,
      SLOTS,
      { variables },
    );
    const slots = data?.answer.timeSlots ?? [];
    // Cuts the hours and minutes out of the first start and the last end, so
    // 2031-09-10T09:30:00-07:00 becomes 09:30. A gap between slots would not show.
    return [slots.at(0)?.start.slice(11, 16), slots.at(-1)?.end.slice(11, 16)];
  }
  return { marketplace, listing, save, freeOn };
}

/**
 * What freeOn gives for a day without slots.
 */
const CLOSED = [undefined, undefined];

test('guests can book the days, hours and season that the host has saved', async () => {
  const { marketplace, listing, save, freeOn } = setUp();
  // Kept from before the save, to show that settings which the input leaves out stay the same.
  const { bufferMinutes, windowDays } = listing.availability;

  // 04:00 UTC is midnight in New York but still 21:00 of the day before in Los Angeles. The season
  // must nevertheless run from 10 June to 10 September, the dates that the host picked.
  const saved = {
    availableDays: ['SUNDAY', 'WEDNESDAY'],
    availableFrom: '09:30:00',
    availableTo: '24:00:00',
    // The host's phone is on New York's time.
    seasonStart: '2031-06-10T04:00:00.000Z',
    seasonEnd: '2031-09-10T04:00:00.000Z',
  };
  expect(await save(saved)).toBeUndefined();

  expect(listing.availability).toMatchObject({ bufferMinutes, windowDays });
  // The step that asks for them comes later, and would take these for the host's own.
  expect(listing.instantTerms).toBeUndefined();
  // A Wednesday and the last day of the season, which is still open. The end at 24:00 reads as
  // 00:00 of the next day.
  expect(await freeOn('2031-09-10')).toEqual(['09:30', '00:00']);
  expect(await freeOn('2031-09-11')).toEqual(CLOSED);
  // A Sunday, so only the season closes it. 8 June below is a Sunday too, two days before the
  // season begins.
  expect(await freeOn('2031-09-14')).toEqual(CLOSED);
  expect(await freeOn('2031-06-08')).toEqual(CLOSED);
  // The form sends back the season that it is shown.
  const season = `{ season: listingSeasonalAvailability(data: { listingId: ${listing.id} }) { open_from open_to } }`;
  expect((await ask(marketplace, season, { token: marketplace.signIn('host') })).data).toEqual({
    season: { open_from: 'June 10', open_to: 'September 10' },
  });

  // A null start alone lifts the season. The saved days and hours stay, so Sunday 14 September
  // opens from 09:30.
  expect(await save({ seasonStart: null })).toBeUndefined();
  expect(await freeOn('2031-09-14')).toEqual(['09:30', '00:00']);
});

// Some rows are wrong only together with what the listing already holds, such as an end at 07:00
// sent without a start.
test.each([
  ['no open day', { availableDays: [] }],
  ['an end before the stored start', { availableTo: '07:00:00' }],
  ['an hour that is none', { availableFrom: '9 o’clock' }],
  ['a booking longer than the day', { availableFrom: '20:00:00', minimumBookingLength: 3 }],
  ['more guests than fit', { isInstantBook: true, maxInstantGuestCount: 21 }],
  ['half a season', { seasonStart: '2031-04-15T07:00:00Z' }],
  [
    'a pause that ends before it begins',
    { pauseStart: '2031-08-02', pauseEnd: '2031-08-01', status: 'ACTIVE' },
  ],
])('%s is refused, and nothing else is saved with it', async (_name, input) => {
  const { listing, save } = setUp();
  // A deep copy, because a save changes this very listing, and comparing it with itself would
  // always succeed.
  const before = structuredClone(listing);
  // The notice of 12 hours goes along with each bad value, to show that it is not saved on its
  // own.
  expect(await save({ advanceBookingNotice: 12, ...input })).toBeTruthy();
  expect(listing).toEqual(before);
});

// Today is 2 June, so the first pause has begun and the second has not: that listing stays live
// with its pause stored.
test.each([
  ['off season from today', { pauseStart: '2031-06-02', pauseEnd: '2031-08-01' }, ListingStatus.Paused, true],
  ['off season later', { pauseStart: '2031-07-02', pauseEnd: '2031-08-01' }, ListingStatus.Live, true],
  ['active again', { pauseStart: null, pauseEnd: null, cancelPause: true }, ListingStatus.Live, false],
  ['unlisted', { status: 'UNLISTED', cancelPause: true }, ListingStatus.Deactivated, false],
])('a listing goes %s', async (_name, input, status, hasPause) => {
  const { listing, save } = setUp();
  // Each row starts with a pause under way, which the input then replaces or cancels.
  listing.availability.pause = { from: '2031-05-01', to: '2031-07-01' };
  expect(await save({ status: 'ACTIVE', ...input })).toBeUndefined();
  expect([listing.status, listing.availability.pause !== null]).toEqual([status, hasPause]);
});

const WINTER = { pauseStart: '2031-06-20', pauseEnd: '2031-10-15' };
const NO_MORE = [expect.stringMatching(/^Passes for .* can be used on these days after all\.$/)];
/**
 * The second date is the day of reopening, not the last closed day. The backslashes are doubled
 * because the pattern is written as a string.
 */
const closes = (from: string, until: string) => [
  expect.stringMatching(
    new RegExp(`^Daniel closes .* from ${from} until ${until}\\. Monthly passes can't be used on these days`),
  ),
];

// The pass ends with 3 July in Los Angeles. A pause from 20 June cuts into it and one from 1
// August does not. A season that ends on 15 June closes the space from 16 June until the next 1
// April.
test.each<[string, object, unknown[]]>([
  ['off season within their month', WINTER, closes('June 20', 'October 15')],
  ['off season after it', { pauseStart: '2031-08-01', pauseEnd: '2031-10-15' }, []],
  [
    'to the end of a shorter season',
    { seasonStart: '2031-04-01T07:00:00Z', seasonEnd: '2031-06-15T07:00:00Z' },
    closes('June 16', 'April 1'),
  ],
  ['for other hours', { availableFrom: '10:00:00' }, []],
  ['with everybody else, unlisted', { status: 'UNLISTED' }, []],
])('members are told when their space closes %s, and when that is called off', async (_when, input, told) => {
  const { marketplace, listing, save } = setUp();
  const { world } = marketplace;
  const [held] = world.guestPasses.filter((pass) => pass.end > world.createdAt && pass.autoRenew);
  const pass = world.passes.find(({ listingId }) => listingId === listing.id);
  if (!held || !pass) throw new Error('Nobody holds a pass.');
  // Turns a running pass into one for this listing, with a known end. It then becomes the only
  // pass in the world, so no other holder's messages are counted.
  Object.assign(held, { passId: pass.id, start: world.createdAt, end: new Date('2031-07-04T06:59:59Z') });
  world.guestPasses = [held];
  // Leaving out the first letter lets the pattern find both "Passes" and "passes", in news of
  // closing and of reopening.
  const news = () =>
    messagesOf(world).flatMap(({ text }) => (/asses.* can('t)? be used/.test(text) ? text : []));

  // The save is awaited before news runs, since array elements are evaluated from left to right.
  expect([await save({ status: 'ACTIVE', ...input }), news()]).toEqual([undefined, told]);
  // Takes back both the pause and the season, so that one call undoes each of the rows.
  await save({ status: 'ACTIVE', cancelPause: true, seasonStart: null });
  // Skips the messages from the first save. Members who were told of no closing must not hear that
  // one is called off either.
  expect(news().slice(told.length)).toEqual(told.length > 0 ? NO_MORE : []);
});

// The same type is expected open in opposite halves of the year in the two countries, so the
// season must depend on the country as well as the type.
test.each([
  ['US', 'nivlo', '01-15'],
  ['AU', 'nivlo', '07-15'],
  ['US', 'pool', '07-15'],
  ['AU', 'pool', '01-15'],
])('in %s, a %s is usually open on %s', (country, type, day) => {
  const { marketplace } = setUp();
  const listing = marketplace.world.listings.find(
    (each) => each.address.country === country && each.type === type,
  );
  if (!listing) throw new Error('There is none.');
  const season = usualSeason(listing).dates;
  // All weekdays are opened, and the pause is taken away below, so that neither can close the day
  // in place of the season.
  const availability = { ...listing.availability, season, days: [1, 2, 3, 4, 5, 6, 7] as Weekday[] };
  expect(isOpenOn({ ...availability, pause: null }, readDay(`2032-${day}`))).toBe(true);
});

// Los Angeles is seven hours behind UTC in summer, so 07:00 UTC is midnight there. The pause
// begins with its first day, and the listing is live again as soon as 1 August begins.
test('off season begins and ends by itself, by the clocks where the listing is', async () => {
  const { marketplace, listing, save } = setUp();
  await save({ status: 'ACTIVE', pauseStart: '2031-06-05', pauseEnd: '2031-08-01' });
  // Each call moves the same world on, which is why the times are asked in rising order.
  const statusAt = (time: string) => {
    settleDue(marketplace.world, new Date(time));
    return listing.status;
  };
  expect(statusAt('2031-06-05T06:59:00Z')).toBe(ListingStatus.Live);
  expect(statusAt('2031-06-05T07:00:00Z')).toBe(ListingStatus.Paused);
  expect(statusAt('2031-08-01T06:59:00Z')).toBe(ListingStatus.Paused);
  expect(statusAt('2031-08-01T07:00:00Z')).toBe(ListingStatus.Live);
});

// A visit at 18:00 on 3 June is 23 hours away, just short of the 24 that the host asks for. On 4
// June it is 47 hours away.
test.each([
  ['a verified guest with a day of notice', '2031-06-04', true, true],
  ['a verified guest on the same day', '2031-06-03', true, false],
  ['a guest whom nobody has verified', '2031-06-04', false, false],
])('%s: at once or on request, as the host wants it', async (_name, day, identityVerified, isInstant) => {
  const { marketplace, listing, save } = setUp();
  const terms = { isInstantBook: true, instantBookingRequireVerified: true };
  expect(await save({ ...terms, instantBookingMinHoursInAdvance: 24 })).toBeUndefined();

  Object.assign(demoUser(marketplace.world, 'guest'), { identityVerified });
  const [start, end] = [`${day}T18:00:00-07:00`, `${day}T19:00:00-07:00`];
  const party = { adult_guests: 2, child_guests: 0, infant_guests: 0, pet_guests: 0 };
  const data = { pool_id: listing.id, start_datetime: start, end_datetime: end, ...party };
  const answer = await ask(marketplace, CHECKS, { token: marketplace.signIn('guest'), variables: { data } });
  expect(answer.data).toEqual({ preBookingChecks: { is_instant: isInstant } });
});

test('a host who lets ten guests book at once finds that number again after a time on request', async () => {
  const { listing, save } = setUp();
  Object.assign(listing, { maxGuests: 20, instantUpTo: 20 });
  // The number comes in the same save that turns instant booking off, and has to be remembered
  // although it does not apply yet.
  expect(await save({ isInstantBook: false, maxInstantGuestCount: 10 })).toBeUndefined();
  const day = readDay('2031-06-11');
  listing.availability.dayModes = { '2031-06-11': 'INSTANT_BOOK' };
  // The day switched to instant takes the remembered ten, and the day after it follows the
  // listing, which now lets nobody book at once.
  expect([instantUpToOn(listing, day), instantUpToOn(listing, day + 1)]).toEqual([10, 0]);
  // No number is sent this time, so ten must come from the earlier save and not from the twenty
  // set at the start.
  expect(await save({ isInstantBook: true })).toBeUndefined();
  expect(instantUpToOn(listing, day + 1)).toBe(10);
});

// After the second save the status no longer says that approval is awaited, yet opening is still
// refused. The missing approval must therefore be known from more than the status.
test('a space that waits for approval does not open by being unlisted first', async () => {
  const { listing, save } = setUp();
  listing.status = ListingStatus.AwaitingApproval;
  expect(await save({ status: 'ACTIVE' })).toMatch(/approve/);
  expect(await save({ status: 'UNLISTED' })).toBeUndefined();
  expect(await save({ status: 'ACTIVE' })).toMatch(/approve/);
  expect(listing.status).toBe(ListingStatus.Deactivated);
});

test('nobody else changes a listing', async () => {
  const { listing, save } = setUp();
  expect(await save({ status: 'UNLISTED' }, 'guest')).toMatch(/among yours/);
  expect(listing.status).toBe(ListingStatus.Live);
});
