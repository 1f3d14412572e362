/*
 * Exercises listings through the marketplace's query interface: who may read and change settings,
 * how a draft is kept from guests, how saved settings bind bookings, and how the opening discount
 * is counted. Each test calls setUp for its own marketplace, sends fields as host, guest or
 * nobody, and checks the answers, in places against the world behind them. Some states are set
 * directly on the listing object, which spares the tests the steps that would lead there.
 */
import { turnDownRequest } from '../booking/moveBooking';
import { ListingStatus } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

// Monday morning in Los Angeles.
const now = new Date('2031-06-02T16:00:00Z');

function setUp() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // Discounts and promotions are cleared so that they cannot mix with the one that a test switches
  // on.
  Object.assign(listing, { instantUpTo: 20, promotions: {}, dayDiscounts: {}, featuredPromo: null });
  const tokens = { host: marketplace.signIn('host'), guest: marketplace.signIn('guest'), nobody: undefined };

  // The alias "answer" lets every reply be read from the same place, whatever the field is called.
  // An error is returned beside the answer, so a caller who expects success has to look at it.
  async function send<Answer = unknown>(field: string, as: keyof typeof tokens = 'host', kind = 'mutation') {
    const { data, error } = await ask<{ answer: Answer }>(marketplace, `${kind} { answer: ${field} }`, {
      token: tokens[as],
    });
    return { answer: data?.answer, error };
  }
  /** Two hours in the evening. */
  async function book(day: string, party = 'adult_guests: 2') {
    // The check in setUp does not narrow the type inside a function declaration, hence the
    // optional chaining.
    const visit = `pool_id: ${listing?.id}, date: "${day}", from: "16:00", to: "18:00", ${party}`;
    const { answer } = await send<{ status: string; message?: string }>(
      `bookPool(data: { ${visit}, payment_source_id: "card_1_visa" }) { status message }`,
      'guest',
    );
    // A message wins over the status, so one call can yield "Listing not found." as well as
    // "BOOKING_SUCCESSFUL".
    return answer?.message ?? answer?.status;
  }
  return { world, listing, send, book };
}

const address = 'street_number: "", route: "", city: "", state: "", zip_code: ""';
/**
 * Children are refused so that the party with one child in the table below breaks a rule, while
 * the party of nine adults breaks only the limit of 8.
 */
const rules = 'children_allowed: false, infant_allowed: true, pet_allowed: false, pets_rule: NotAllowed';

/**
 * ID marks the place for a listing's number. Only the first match is replaced, and case counts, so
 * listingId is left alone and no earlier ID may occur in an entry.
 */
const questions = [
  'listingOnboardingScreens(input: { listingId: ID }) { __typename }',
  'listingOnboardingScreen(input: { listingId: ID, onboardingScreenName: "V2_Basics" }) { __typename }',
  'listingPhotoScores(input: { listingId: ID }) { __typename }',
  'listingBranding(input: { listingId: ID }) { __typename }',
  'defaultMaxGuestCountTiers(input: { listingId: ID }) { __typename }',
  'defaultAvailablePriceTiers(listingId: ID) { id }',
  'defaultDailyPriceTiers(listing_id: ID) { id }',
  'basePrice(input: { listingId: ID, tierId: 1 }) { __typename }',
  'listingPromotions(input: { listingId: ID }) { __typename }',
  'listingProperties(input: { listingId: ID }) { __typename }',
  'listingSeasonalAvailability(data: { listingId: ID }) { __typename }',
];
const changes = [
  'completeOnboardingScreen(input: { listingId: ID, onboardingScreenName: "Title" }) { __typename }',
  'setStartDate(input: { listingId: ID, startDate: "2031-07-01T07:00:00Z" }) { __typename }',
  `savePoolLocation(data: { pool_id: ID, full_address: "1500 Hillhurst Avenue, Los Angeles", ${address} }) { status }`,
  'savePoolInfo(data: { pool_id: ID, name: "Mine" }) { status }',
  `saveListingMaxGuests(data: { pool_id: ID, max_number_guest: 1, ${rules} }) { status }`,
  'savePoolRule(data: { pool_id: ID, pool_rules_id: [] }) { status }',
  'setImageOrder(input: { listingId: ID, order: [] }) { __typename }',
  'saveListingType(data: { pool_id: ID, listing_type: home }) { status }',
  'updateListingProperties(input: { listingId: ID, category: Parking, values: [] }) { __typename }',
  'setGeneralListingAvailability(input: { listingId: ID, status: UNLISTED }) { __typename }',
  'setBasePrice(input: { listingId: ID, tierId: 1, targetPriceMajor: 5 }) { __typename }',
  'saveTieredPricing(data: { pool_id: ID, tiers: [{ price_tier_id: 1, hourly_price: 5 }] }) { id }',
  'savePerGuestPricing(data: { pool_id: ID, hourly_price: 5, price_per_guest: 1, price_per_guest_threshold: 1 }) { id }',
  'saveDailyPricing(data: { listing_id: ID, daily_price: 5 }) { id }',
  'saveDailyTieredPricing(data: { listing_id: ID, tiers: [{ daily_price_tier_id: 1, daily_price: 5 }] }) { id }',
  'setListingPromotions(input: { listingId: ID, promotions: [] }) { __typename }',
  'setPoolsDiscountFirstBooking(data: { pool_id: ID, discount: true }) { status }',
];

test('only its host reads and changes a listing’s settings', async () => {
  const { world, listing, send } = setUp();
  // A deep copy is needed, since the list would otherwise be compared with itself at the end.
  const before = structuredClone(world.listings);
  for (const field of [...questions, ...changes]) {
    // The list in which an entry stands decides how it is sent, so a new query belongs in
    // questions and a new mutation in changes.
    const kind = questions.includes(field) ? 'query' : 'mutation';
    const to = (id: number) => field.replace('ID', `${id}`);
    expect((await send(to(listing.id), 'nobody', kind)).error).toBe('Unauthenticated.');
    // Two ways of not owning a listing: a signed-in guest names the host's, and the host names a
    // number meant to belong to nobody.
    for (const { answer, error } of [
      await send(to(listing.id), 'guest', kind),
      await send(to(999_999), 'host', kind),
    ]) {
      // Refusals differ in shape: an error, null, an empty list, or an answer that contains Error
      // or _NOT_SAVED. Folding them into one string allows a single pattern, and the field in
      // front shows which entry failed.
      expect(`${field}: ${error ? 'Error' : JSON.stringify(answer)}`).toMatch(
        /: (null|\[\]|.*(Error|_NOT_SAVED).*)$/,
      );
    }
  }
  // A refusal alone would not reveal a change that was made before it was given.
  expect(world.listings).toEqual(before);
});

test('a draft is neither seen nor booked by others, and goes online by its last step alone', async () => {
  const { listing, send, book } = setUp();
  // The search is centred on the listing's own coordinates, so distance cannot be what hides it.
  const { latitude, longitude } = listing.address;
  const search = `dynamicSearch(data: { latitude: ${latitude}, longitude: ${longitude} }) { data { id } }`;
  const isFound = async () =>
    (await send<{ data: { id: string }[] }>(search, 'guest', 'query')).answer?.data.some(
      ({ id }) => id === `${listing.id}`,
    );
  // Finding it first shows that the search works, so its absence afterwards is due to the draft
  // state.
  expect(await isFound()).toBe(true);
  Object.assign(listing, { status: ListingStatus.Waitlisted, onboardingPercent: 80 });
  expect(await isFound()).toBe(false);
  expect((await send(`poolPublic(id: ${listing.id}) { id }`, 'guest', 'query')).answer).toBeNull();
  expect(await book('2031-06-05')).toBe('Listing not found.');

  // Neither hiding nor opening the listing may serve as a way round the remaining steps.
  for (const status of ['UNLISTED', 'ACTIVE']) {
    const field = `setGeneralListingAvailability(input: { listingId: ${listing.id}, status: ${status} }) { ... on BaseError { message } }`;
    expect((await send(field)).answer).toEqual({ message: 'Please finish listing your space first.' });
  }
  expect(listing.status).toBe(ListingStatus.Waitlisted);
});

// biome-ignore format: a table reads best one row a line
test.each<[saved: string, party: string, answer: RegExp]>([
  [`saveListingMaxGuests(data: { pool_id: ID, max_number_guest: 8, ${rules} }) { status }`, 'adult_guests: 9', /up to 8 guests/],
  [`saveListingMaxGuests(data: { pool_id: ID, max_number_guest: 8, ${rules} }) { status }`, 'adult_guests: 2, children_guests: 1', /Children are not allowed/],
  ['setStartDate(input: { listingId: ID, startDate: "2031-06-10T07:00:00Z" }) { __typename }', 'adult_guests: 2', /closed/],
  ['setGeneralListingAvailability(input: { listingId: ID, availableDays: [MONDAY] }) { __typename }', 'adult_guests: 2', /closed/],
  ['setGeneralListingAvailability(input: { listingId: ID, minimumBookingLength: 3 }) { __typename }', 'adult_guests: 2', /3 hours/],
])('%s holds for guests', async (field, party, refusal) => {
  // The visit is on Thursday, 5 June 2031, from 16:00 to 18:00. That is before a start on 10 June,
  // outside a week of Mondays only, and one hour short of a minimum of 3.
  const { listing, send, book } = setUp();
  // If the save itself failed, a booking that goes through would point to the wrong cause.
  expect((await send(field.replace('ID', `${listing.id}`))).error).toBeUndefined();
  expect(await book('2031-06-05', party)).toMatch(refusal);
});

test('three bookings that stand have the discount of the opening, whatever becomes of others', async () => {
  const { world, listing, send, book } = setUp();
  const offer = (isOn: boolean) =>
    send(`setPoolsDiscountFirstBooking(data: { pool_id: ${listing.id}, discount: ${isOn} }) { status }`);
  const isOffered = async () => {
    const field = `pricingDetails(data: { pool_id: ${listing.id} }) { discounts { discount_type } }`;
    return JSON.stringify((await send(field, 'guest', 'query')).answer).includes('FIRST_BOOKING');
  };
  // Reads the percentage from the newest booking, so calls must run one after another. The result
  // is undefined if the price has no cuts.
  const percentOff = async (day: string) => {
    expect(await book(day)).toBe('BOOKING_SUCCESSFUL');
    return world.bookings.at(-1)?.price.cuts[0]?.percent;
  };

  await offer(true);
  // The third booking must still be a request when turnDownRequest declines it further down, so
  // nothing is to be booked instantly.
  listing.instantUpTo = 0;
  expect([await percentOff('2031-07-01'), await percentOff('2031-07-02')]).toEqual([20, 20]);
  // Array elements are awaited from left to right, so the third booking is made before the offer
  // is looked up and found to be used up.
  expect([await percentOff('2031-07-03'), await isOffered()]).toEqual([20, false]);
  // The third booking is kept here because the fourth will soon be the last in the list.
  const [latest] = world.bookings.slice(-1);
  // Switched off and on again, it begins no new count.
  await offer(false);
  await offer(true);
  expect(await percentOff('2031-07-04')).toBeUndefined();

  // Declining the third leaves two discounted bookings that stand, and the fourth, at full price,
  // does not count. One place is free again: the next booking gets 20 percent, and the offer ends
  // once more.
  if (latest) turnDownRequest(world, latest, 'Declined', now);
  expect([await isOffered(), await percentOff('2031-07-05'), await isOffered()]).toEqual([true, 20, false]);
});
