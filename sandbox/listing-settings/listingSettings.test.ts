/*
 * Tests the settings from both ends: directly, by reading, writing and describing them, and
 * through GraphQL, where the host's answers are saved and then looked up on the pages guests see.
 * Tests create a marketplace of their own on a fixed clock and mostly work on one pool. The helper
 * `save` loads a category to turn field names into ids, sends the answers and returns the raw
 * result, so that a test can compare a success or a refusal.
 */
import { isEnumType, isUnionType } from 'graphql';
import { isTooLateToCancel } from '../booking/planRefund';
import { isPaid } from '../data/Booking';
import type { HouseRules } from '../data/Listing';
import { listingById } from '../data/lookups';
import { HOUR, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { loadSchema } from '../engine/loadSchema';
import { createMarketplace, type Marketplace } from '../marketplace';
import { settingsOf } from './catalogue';
import { describeSettings } from './describeSettings';

/**
 * A fixed moment, so that nothing depends on the day the tests run.
 */
const now = new Date('2027-06-21T19:00:00Z');
const POOL = 1;
/**
 * The starting point for the rows about what a pool is great for. Parties are allowed here, and
 * one row takes that away.
 */
const allowed: HouseRules['allows'] = {
  alcohol: true,
  loud_music: true,
  parties: true,
  smoking: false,
  third_party_vendors: true,
};

/**
 * An answer of another type, such as ListingNotFoundError, matches no fragment and comes back with
 * its `__typename` alone.
 */
const LOAD = `query ($input: GetListingTypePropertiesInput!) {
  listingProperties(input: $input) {
    __typename
    ... on GetListingTypePropertiesResponse { listingTypeName properties { id fieldName value defaultValue } }
  }
}`;
const SAVE = `mutation ($input: UpdateListingPropertiesInput!) {
  updateListingProperties(input: $input) {
    __typename
    ... on UpdateListingPropertiesResponse { properties { fieldName value } }
  }
}`;

/**
 * These fields are there on success. After an error type, `__typename` is all there is, whatever
 * the interface says.
 */
interface Answer {
  __typename: string;
  listingTypeName: string;
  properties: { id: string; fieldName: string; value: string | null; defaultValue: string | null }[];
}

async function load(marketplace: Marketplace, input: object, person: 'guest' | 'host' = 'host') {
  const { data, error } = await ask<{ listingProperties: Answer }>(marketplace, LOAD, {
    token: marketplace.signIn(person),
    variables: { input },
  });
  // A failed query stops the test with the server's own message. An error type such as
  // ListingNotFoundError is data and gets through to the caller.
  if (!data) throw new Error(error);
  return data.listingProperties;
}

/** Fields are named as in the form; a name that it lacks is sent as an id. */
async function save(
  marketplace: Marketplace,
  category: string,
  answers: Record<string, string>,
  { saveAs = category, person = 'host' as 'guest' | 'host' } = {},
) {
  // Loads as the host even when a guest is to save, because a guest would be given no properties
  // to find the ids in.
  const { properties } = await load(marketplace, { listingId: POOL, category });
  // A name that is not found goes out unchanged, which is how the row with 2001 sends the id of a
  // foreign setting.
  const values = Object.entries(answers).map(([name, value]) => ({
    listingTypePropertyId: properties.find(({ fieldName }) => fieldName === name)?.id ?? name,
    value,
  }));
  // The result is handed back without throwing, as several tests expect an error.
  return ask(marketplace, SAVE, {
    token: marketplace.signIn(person),
    variables: { input: { listingId: POOL, category: saveAs, values } },
  });
}

/**
 * A successful save echoes the answers as they were sent, in the same order.
 */
const saved = (answers: Record<string, string>) => ({
  error: undefined,
  data: {
    updateListingProperties: {
      __typename: 'UpdateListingPropertiesResponse',
      properties: Object.entries(answers).map(([fieldName, value]) => ({ fieldName, value })),
    },
  },
});

test('what a listing holds is a fair answer to each question, and can be written and read again', () => {
  const { world } = createMarketplace({ now });
  // Goes through all listings of the world, so that the various types and states they are in are
  // covered.
  for (const listing of world.listings) {
    const settings = settingsOf(listing.type);
    const read = () => settings.map((setting) => `${setting.fieldName}: ${setting.read(listing, world)}`);
    // Taken before any write, to be compared with a second reading at the end.
    const stored = read();
    const faults = settings.flatMap((setting) => {
      const value = setting.read(listing, world);
      // Null means that nothing is stored, so there is no answer to write back or check.
      if (value === null) return [];
      // Writing back what was just read must change nothing, either in this setting or in one that
      // shares its field.
      setting.write(listing, value, world);
      if (setting.displayType !== 'MultiRadioSelector') return setting.findFault(value, listing) ?? [];
      // Whoever unticks something can tick it again.
      setting.write(listing, '', world);
      // Checked while nothing is ticked: choices may depend on the listing, and the ones just
      // removed must still be on offer.
      const fault = setting.findFault(value, listing);
      // Puts the ticks back, or the final reading would differ for a reason of the test's own
      // making.
      setting.write(listing, value, world);
      return fault ?? [];
    });
    // The title is there to show which listing is at fault when the comparison fails.
    expect({ title: listing.title, faults, stored: read() }).toEqual({
      title: listing.title,
      faults: [],
      stored,
    });
  }
});

test('there is a setting for every control that the app draws, every kind of choice and every rule', () => {
  const { world } = createMarketplace({ now });
  const used = new Set<string>();
  // Covers the types that occur among the listings of the world, each once.
  for (const type of new Set(world.listings.map((listing) => listing.type))) {
    for (const category of new Set(settingsOf(type).map((setting) => setting.category))) {
      for (const { displayType, options, displayTypeRules } of describeSettings(world, type, category)
        .properties) {
        used.add(displayType);
        // A setting without options or rules adds undefined at most. That does no harm, as the
        // names looked up below are strings.
        for (const record of [...(options ?? []), displayTypeRules ?? {}]) used.add(record.__typename);
      }
    }
  }
  // The schema is the measure here: the values of one enum and the members of two unions. Whatever
  // is added to them later fails this test until a setting uses it.
  const known = [
    'ListingTypePropertyDisplayType',
    'ListingTypePropertyOptions',
    'ListingTypePropertyRules',
  ].flatMap((name): readonly { name: string }[] => {
    const type = loadSchema().getType(name);
    if (isEnumType(type)) return type.getValues();
    return isUnionType(type) ? type.getTypes() : [];
  });
  // The app draws nothing for this one: nobody could change what it asks.
  expect(known.map(({ name }) => name).filter((name) => !used.has(name))).toEqual(['ToggleDropdown']);
});

// biome-ignore format: a table reads best one row a line
test.each<[category: string, answers: Record<string, string>, fields: string, seen: object]>([
  ['Restroom', { restroom_access_type: 'Portable restroom' }, 'restroomAccessType', { restroomAccessType: 'PortableRestroom' }],
  ['V2Privacy', { v2_privacy: 'Secluded', v2_privacy_description: 'Hedges (tall, thorny), and a fence' }, 'privacy { value description }', { privacy: { value: 'Secluded', description: 'Hedges (tall, thorny), and a fence' } }],
  ['Parking', { number_of_parking_spaces: '7', parking_options: 'Public parking lot,Street parking' }, 'numberOfParkingSpaces parkingOptions', { numberOfParkingSpaces: 7, parkingOptions: ['Public parking lot', 'Street parking'] }],
  ['V2SpaceDetails', { water_system: 'Chlorine', v2_pool_size: '12.5,20' }, 'waterSystem poolLength poolWidth poolDeepEndSize', { waterSystem: 'Chlorine', poolLength: 12.5, poolWidth: 20, poolDeepEndSize: 8 }],
  ['Features', { pool_features: 'Grotto,Water slide', stickers: 'Date', ada_friendly: 'true', accessibility_info: 'A ramp, 4 ft wide' }, 'poolFeatures { value } stickers isAdaFriendly accessibilityInfo', { poolFeatures: [{ value: 'Grotto' }, { value: 'Water slide' }], stickers: ['Date'], isAdaFriendly: true, accessibilityInfo: 'A ramp, 4 ft wide' }],
  ['V2Features', { space_features: 'Lounge chairs(3),Wi-Fi' }, 'poolSpaceFeatures { value }', { poolSpaceFeatures: [{ value: 'Lounge chairs (3)' }, { value: 'Wi-Fi' }] }],
])('%s: a guest sees %j', async (category, answers, fields, seen) => {
  // The rows also show what a save leaves alone or rewrites. The pool size is sent as '12.5,20',
  // and the deep end of 8 is still there afterwards. 'Lounge chairs(3)' is read back as 'Lounge
  // chairs (3)'. Commas within a free text survive, because such a text is not split.
  const marketplace = createMarketplace({ now });
  expect(await save(marketplace, category, answers)).toEqual(saved(answers));
  // Asks for the fields of the row and no others, so that the comparison can be exact. No token is
  // sent: this is the view of a visitor who is not signed in.
  const page = `{ listingDetails(listingId: ${POOL}) { ... on GetListingDetailsResponse { listing { ... on PoolListing { ${fields} } } } } }`;
  expect((await ask(marketplace, page)).data).toEqual({ listingDetails: { listing: seen } });
});

// biome-ignore format: a table reads best one row a line
test.each<[category: string, answers: Record<string, string>, seen: object]>([
  ['V2GuestRules', { v2_infants: 'false', v2_kids: 'false', v2_pets: 'true', v2_pets_can_swim: 'true' }, { guests_infants_allowed: false, guests_children_allowed: false, pets_rule: 'InSpace' }],
  ['V2GuestRules', { v2_pets: 'false', v2_pets_can_swim: 'false' }, { guests_pets_allowed: false, pets_rule: 'NotAllowed' }],
  ['V2Allowed', { v2_allowed_activities: 'Alcohol,Loud music,Parties,Outside vendors', v2_add_rules: 'Shoes off, please' }, { additional_rules: 'Shoes off, please', rules: [{ name: 'No smoking' }] }],
  ['V2Availability', { v2_booking_days: 'Some days', v2_pool_blocked_days: 'MONDAY', v2_booking_duration: '9.5,24' }, { available_from: '09:30:00', available_to: '00:00:00' }],
  ['V2BookingPreferences', { v2_minimum_booking: '3', v2_advance_notice: '24' }, { min_booking_length: 3, advance_notice: 24 }],
  ['V2CancellationPolicy', { v2_cancellation_policy: 'Moderate' }, { cancellation_policy: { title: 'Moderate' } }],
])('%s: %j is seen on the page', async (category, answers, seen) => {
  // The order within a row counts. Pets are allowed before they may swim, and a no to both must
  // end as NotAllowed. Smoking is missing from the activities sent, so the page says 'No smoking'.
  // A day that ends at 24 is shown as 00:00:00.
  const marketplace = createMarketplace({ now });
  expect(await save(marketplace, category, answers)).toEqual(saved(answers));
  // The query is the same for all rows, so the comparison below looks at the row's own fields and
  // ignores the rest.
  const page = `{ poolPublic(id: ${POOL}) {
    guests_infants_allowed guests_children_allowed guests_pets_allowed pets_rule additional_rules rules { name }
    available_from available_to min_booking_length advance_notice cancellation_policy { title } } }`;
  expect((await ask(marketplace, page)).data).toMatchObject({ poolPublic: seen });
});

// The same three ticks are saved in all rows, and the rules decide which of them guests read. A
// pet swim needs pets in the space, and a party needs parties to be allowed.
test.each<[rules: Partial<HouseRules>, seen: string[]]>([
  [{ pets: 'InSpace' }, ['Date', 'Party or celebration', 'Pet swim']],
  [{ pets: 'NotInSpace' }, ['Date', 'Party or celebration']],
  [{ allows: { ...allowed, parties: false } }, ['Date']],
])(
  'under %j, guests read that a pool is great for %j, and its host what they have ticked',
  async (rules, seen) => {
    const marketplace = createMarketplace({ now });
    // The rules are set directly in the world, so that the test depends on saving one category
    // alone.
    const pool = listingById(marketplace.world, POOL);
    // Later arguments win, so a row changes the base it is laid over. The last row names no pets
    // and keeps NotAllowed, which is why the pet swim is gone there along with the party.
    Object.assign(pool.rules, { allows: allowed, pets: 'NotAllowed' }, rules);
    const ticked = { stickers: 'Date,Party or celebration,Pet swim' };
    await save(marketplace, 'Features', ticked);
    const page = `{ listingDetails(listingId: ${POOL}) { ... on GetListingDetailsResponse { listing { ... on PoolListing { stickers } } } } }`;
    expect((await ask(marketplace, page)).data).toEqual({ listingDetails: { listing: { stickers: seen } } });
    // The host still finds all three ticks. Rules hide a tick from guests without removing it, so
    // it can show again once the rules change.
    const { properties } = await load(marketplace, { listingId: POOL, category: 'Features' });
    expect(properties).toContainEqual(
      expect.objectContaining({ fieldName: 'stickers', value: ticked.stickers }),
    );
  },
);

// biome-ignore format: a table reads best one row a line
test.each<[answers: Record<string, string>, refusal: string]>([
  [{ number_of_parking_spaces: '31' }, '“How many cars can guests park on your property?” has to be a number from 0 to 30.'],
  [{ number_of_parking_spaces: '2.5' }, '“How many cars can guests park on your property?” has to be a number from 0 to 30.'],
  [{ parking_options: 'Street parking,The moon' }, '“Where else can guests park?” has to be one of the choices.'],
  [{ parking_context: 'x'.repeat(251) }, '“Anything else about parking?” can have 250 characters at most.'],
  // A setting of a pickleball court.
  [{ 2001: 'Regulation' }, 'Some of these settings are not of this listing. Please open them again.'],
])('one wrong answer refuses them all: %j', async (wrong, refusal) => {
  const marketplace = createMarketplace({ now });
  // Kept whole, to show later that nothing in the category has moved.
  const before = await load(marketplace, { listingId: POOL, category: 'Parking' });
  // The wrong answer replaces the sound one of the same name: '31' takes the place of '9', while
  // the other two stay valid. The foreign id 2001 replaces none and comes on top of three sound
  // answers.
  const answers = { number_of_parking_spaces: '9', parking_options: '', parking_context: 'New', ...wrong };
  expect(await save(marketplace, 'Parking', answers)).toEqual({ data: undefined, error: refusal });
  // Would notice a sound answer that was written before the wrong one was found.
  expect(await load(marketplace, { listingId: POOL, category: 'Parking' })).toEqual(before);
});

// The last two rows pass the check of their control and are refused for the sake of the listing as
// a whole. '20,20.5' is in range and in order, but half an hour is less than the shortest booking
// of 1 hour. Each of the seven days is a valid choice, but together they leave none open.
test.each([
  ['“Between which hours can guests book?” has to end after it begins.', { v2_booking_duration: '20,9' }],
  [
    '“Between which hours can guests book?” has to be two numbers from 0 to 24.',
    { v2_booking_duration: '9' },
  ],
  [
    '“Between which hours can guests book?” has to leave room for your shortest booking (1 hour).',
    { v2_booking_duration: '20,20.5' },
  ],
  [
    '“Which days are you closed?” has to leave a day for guests.',
    { v2_pool_blocked_days: 'MONDAY,TUESDAY,WEDNESDAY,THURSDAY,FRIDAY,SATURDAY,SUNDAY' },
  ],
])('%s', async (error, answers: Record<string, string>) => {
  // The title of the test is the message itself, so a row names what it expects.
  expect(await save(createMarketplace({ now }), 'V2Availability', answers)).toEqual({
    data: undefined,
    error,
  });
});

test('a feature that is ticked says nothing that its host has not written', async () => {
  const marketplace = createMarketplace({ now });
  await save(marketplace, 'Features', { pool_features: 'Waterfall' });
  const page = `{ poolPublic(id: ${POOL}) { enabled_premium_amenities { amenity { name } description } } }`;
  const { data } = await ask<{ poolPublic: { enabled_premium_amenities: object[] } }>(marketplace, page);
  // The feature appears with an empty description, not with a text made up for it.
  expect(data?.poolPublic.enabled_premium_amenities).toContainEqual({
    amenity: { name: 'Waterfall' },
    description: '',
  });
});

test('a setting may be saved under the other generation’s name, and only by the host', async () => {
  const marketplace = createMarketplace({ now });
  const answers = { restroom_access_type: 'No restroom' };
  // A guest is told that the listing was not found. This comes as data with an error type, so
  // `error` stays undefined.
  expect(await save(marketplace, 'V2Restroom', answers, { person: 'guest' })).toEqual({
    error: undefined,
    data: { updateListingProperties: { __typename: 'ListingNotFoundError' } },
  });
  // Loading is closed to the guest in the same way, here without naming a category.
  expect(await load(marketplace, { listingId: POOL }, 'guest')).toEqual({
    __typename: 'ListingNotFoundError',
  });
  // The ids come from V2Restroom while the category sent is Restroom. The two have different ids
  // for the same question, and the save has to accept the mix.
  expect(await save(marketplace, 'V2Restroom', answers, { saveAs: 'Restroom' })).toEqual(saved(answers));
});

test('who has booked keeps the cancellation policy that they booked under', async () => {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const booking = world.bookings.find((each) => each.listingId === POOL && isPaid(each));
  if (!booking) throw new Error('Nobody has booked the pool.');
  // A copy made before the change that is not among the world's bookings. It stands for a booking
  // that the change does not protect, and so falls under the new policy.
  const next = { ...booking };
  // One step before the deadline of the old policy. It is worked out before the save, as the hours
  // are read from the listing's current policy.
  const justInTime = shifted(booking.start, -listingById(world, POOL).cancellationPolicy.hours * HOUR - 1);

  await save(marketplace, 'V2CancellationPolicy', { v2_cancellation_policy: 'Moderate' });
  // The same moment is in time for the old booking and too late for the copy. This needs a new
  // policy whose deadline falls earlier than the old one's.
  expect([booking, next].map((each) => isTooLateToCancel(world, each, justInTime))).toEqual([false, true]);
});

test('a number that was set on another screen is among the choices', () => {
  const { world } = createMarketplace({ now });
  const listing = listingById(world, POOL);
  // Set directly, as another screen would, to a number that is not among the usual choices.
  listing.availability.noticeHours = 12;
  const { properties } = describeSettings(world, 'pool', 'V2BookingPreferences', listing);
  const notice = properties.find(({ fieldName }) => fieldName === 'v2_advance_notice');
  const chosen = { value: '12', description: '12 hours' };
  // The 12 has to be sorted in between 3 and 24, not put at the end. The list must have exactly
  // these five choices, while the descriptions of the other four are left open.
  expect(notice).toMatchObject({
    value: '12',
    options: [{ selectOptions: [{ value: '0' }, { value: '3' }, chosen, { value: '24' }, { value: '48' }] }],
  });
});

test('before there is a listing, the questions come with their defaults', async () => {
  // A type takes the place of the listing's id, and no category is named, so the basics of the
  // space come back.
  const { listingTypeName, properties } = await load(createMarketplace({ now }), { listingType: 'pool' });
  expect(listingTypeName).toBe('pool');
  // With no listing to read from, the value is null and the default stands beside it.
  expect(properties[0]).toMatchObject({ fieldName: 'space_use_type', value: null, defaultValue: 'Outdoor' });
});

test('a listing becomes what its host calls it', async () => {
  const marketplace = createMarketplace({ now });
  // Without a second argument, the custom name is undefined and is left out of the request.
  const saveType = (listing_type: string, custom_listing_type?: string) =>
    ask(marketplace, 'mutation ($data: ListingTypeInput!) { saveListingType(data: $data) { status } }', {
      token: marketplace.signIn('host'),
      variables: { data: { pool_id: POOL, listing_type, custom_listing_type } },
    });
  // Reads the public page without a token, so the new name is checked where visitors see it.
  const seen = async () =>
    (await ask(marketplace, `{ poolPublic(id: ${POOL}) { listingType { name } custom_listing_type } }`)).data;

  // A home is a type with a name already, so the custom name is refused. The same name is then
  // accepted for 'other'.
  expect((await saveType('home', 'Treehouse')).error).toBe('Only a custom space has a name of its own.');
  expect((await saveType('other', 'Treehouse')).data).toEqual({
    saveListingType: { status: 'POOL_DATA_SAVED' },
  });
  // The type and the custom name have to arrive together.
  expect(await seen()).toEqual({
    poolPublic: { listingType: { name: 'other' }, custom_listing_type: 'Treehouse' },
  });
});
