/*
 * Checks the host's hub: which to-dos are open, what closes them and who may read or record
 * anything. Each test opens a marketplace of its own through openHub, so changes to its records
 * don't reach the next test. The usual course is to look at the hub, change something by a
 * mutation or straight in the world, and look again.
 */
import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { settingsOf } from '../listing-settings/catalogue';
import { createMarketplace } from '../marketplace';

/**
 * The parts of the answer that the tests read; the query selects more than this, so those further
 * fields have to resolve as well.
 */
interface Hub {
  percentageCompletion: number;
  todos: { id: string; category: string }[];
  manageList: { id: string; isComplete: boolean; targetScreen: string }[];
  categories: { category: string; title: string; isComplete: boolean }[];
  notifications: { id: string }[];
}

/**
 * Renamed to hub in the answer, so that the result fits the type above.
 */
const query = `query ($listingId: ID!) { hub: manageListing(input: { listingId: $listingId }) {
  percentageCompletion emptyTodosTabCopy copy { key value } categories { category title isComplete }
  todos { id category title icon } manageList { id category title icon isComplete targetScreen }
  notifications { id visual title description target auto autoIdempotencyKey } } }`;

/**
 * Gives back the new marketplace with three helpers bound to it. They sign in as the host unless
 * told otherwise.
 */
function openHub() {
  const marketplace = createMarketplace();
  const send = <Data>(text: string, variables = {}, as: 'guest' | 'host' = 'host') =>
    ask<Data>(marketplace, text, { token: marketplace.signIn(as), variables });
  // Throws when there is no data, so a failed query stops the test here with a clear message and
  // not later at a missing field.
  const look = async (listingId: number) => {
    const { data } = await send<{ hub: Hub }>(query, { listingId });
    if (!data) throw new Error('The hub did not open.');
    return data.hub;
  };
  // Resolves to the success flag, or to undefined if the request gave no data. A call without a
  // listing id leaves that variable out, which records the key for the user alone.
  const record = (key: string, listingId?: number, as?: 'guest' | 'host') =>
    send<{ done: { success: boolean } }>(
      `mutation ($key: String!, $listingId: Int, $value: String) {
        done: setIdempotencyKey(key: $key, listingId: $listingId, value: $value) { success } }`,
      { key, listingId },
      as,
    ).then(({ data }) => data?.done.success);
  return { marketplace, send, look, record };
}

const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

test('what is still open in a listing is a to-do until the listing says otherwise', async () => {
  const { marketplace, look } = openHub();
  const before = await look(2);
  // Two lists are compared: each incomplete entry of manageList has to be a to-do, in the same
  // order, and no other to-do may be there.
  const open = before.manageList.filter(({ isComplete }) => !isComplete);
  expect(before.todos).toEqual(open.map(({ id }) => expect.objectContaining({ id, category: 'Todos' })));
  expect(idsOf(open)).toContain('instant-book');
  expect(before.categories).toContainEqual({ category: 'Space', title: 'Your court', isComplete: false });

  const court = marketplace.world.listings.find(({ id }) => id === 2);
  // The record is changed directly, so the second look shows that the hub is worked out anew from
  // the listing.
  if (court) court.instantUpTo = 4;
  const after = await look(2);
  // Exactly one to-do leaves and the rest keep their order, while the percentage has to go up.
  expect(idsOf(after.todos)).toEqual(idsOf(before.todos).filter((id) => id !== 'instant-book'));
  expect(after.percentageCompletion).toBeGreaterThan(before.percentageCompletion);
});

test.each([
  ['let by the day', 'membership', 4, 'pricing'],
  ['for a few guests', 'deposit', 2, 'maxGuests'],
] as const)('a space that is now %s keeps the way to its %s, and is asked for no more', async (...row) => {
  // A row reads: the entry wanted, a listing that lacks it, and the field that makes the
  // difference. In the first row, listing 4 has no 'membership' entry, and its pricing is what
  // gets copied.
  const [, wanted, without, field] = row;
  const { marketplace, look } = openHub();
  const find = async (listingId: number) =>
    (await look(listingId)).manageList.find(({ id }) => id === wanted);
  expect(await find(without)).toBeUndefined();
  const { [field]: value } = listingById(marketplace.world, without);
  // Gives listing 1 the very value with which the other listing had no such entry. The entry is
  // still expected here, and as complete, so it can't come back as a to-do.
  Object.assign(listingById(marketplace.world, 1), { [field]: value });
  expect(await find(1)).toMatchObject({ isComplete: true });
});

/**
 * Looks the id up by field name, so the table below needn't know the ids. Each answer is sent
 * under V2Privacy, whatever category its setting belongs to, because the id alone decides what is
 * saved.
 */
const answer = (fieldName: string, value: string) => {
  const id = settingsOf('pool').find((setting) => setting.fieldName === fieldName)?.id;
  return `updateListingProperties(input: { listingId: 1, category: V2Privacy,
    values: [{ listingTypePropertyId: ${id}, value: "${value}" }] }) { __typename }`;
};

// biome-ignore format: a table reads best one row a line
/** As the to-do's own screen saves it, with no more than it asks for. */
test.each([
  ['access-instructions', 'saveListingAccessInstruction(data: { pool_id: 1, entry_method: SideGate, skip_instructions_validation: true }) { status }'],
  ['add-ons', 'saveListingHostServices(pool_id: 1, data: [{ pool_id: 1, amenity_id: 47, title: "Towels", price_amount: 0, advance_notice: 0, is_service_enabled: true }]) { status }'],
  ['amenities', answer('pool_features', 'Hot tub')],
  ['deposit', 'savePoolSecurityDeposit(data: { pool_id: 1, amount_minor: 25000, min_guests: 15 }) { __typename }'],
  ['discounts', 'setListingPromotions(input: { listingId: 1, promotions: [{ promotionType: DROP_OFF, isEnabled: true, discountPercentage: 10 }] }) { __typename }'],
  ['instant-book', 'setGeneralListingAvailability(input: { listingId: 1, isInstantBook: false, instantBookingRequireVerified: false }) { __typename }'],
  ['messages', 'saveListingMessageTemplate(input: { listingId: 1, messageContent: "Hi", enabled: true, eventName: BOOKING_COMPLETION }) { __typename }'],
  ['parking', answer('number_of_parking_spaces', '0')],
  ['rules', answer('v2_allowed_activities', '')],
])('saving %s is all it takes for the to-do to leave', async (id, save) => {
  // Listing 1 is emptied first so that the to-do of each row is open to begin with.
  const { marketplace, look, send } = openHub();
  const pool = listingById(marketplace.world, 1);
  Object.assign(pool, { amenities: [], dayDiscounts: {}, promotions: {}, deposit: null, instantUpTo: 0 });
  Object.assign(pool.arrival, { instructions: '', photos: [], parkingSpaces: undefined, parkingOptions: [] });
  pool.rules.additional = null;
  // Without this check a row could pass merely because its to-do had never been there.
  expect(idsOf((await look(1)).todos)).toContain(id);

  // Some rows save a value that amounts to nothing, such as '0' parking spaces, instant booking
  // turned off or an empty answer to the rules. A decision against something has to close its
  // to-do as well.
  expect((await send(`mutation { answer: ${save} }`)).error).toBeUndefined();
  expect(idsOf((await look(1)).todos)).not.toContain(id);
});

test('the guide is done for all of a host’s listings, a notice for the one that it was recorded for', async () => {
  const { send, look, record } = openHub();
  const { data } = await send<{ hostGuide: { idempotencyKey: string } }>('{ hostGuide { idempotencyKey } }');
  // The key is read from the guide itself. Were it missing, the empty text would be recorded and
  // the checks below would fail.
  const key = data?.hostGuide.idempotencyKey ?? '';

  // The guest's record succeeds but belongs to the guest, so the host's guide stays open.
  expect(await record(key, undefined, 'guest')).toBe(true);
  expect(idsOf((await look(2)).todos)).toContain('guide');
  // Recorded with listing 1 and looked for in listing 2: the guide's key counts for the host,
  // whichever listing it came with.
  expect(await record(key, 1)).toBe(true);
  expect(idsOf((await look(2)).todos)).not.toContain('guide');

  // The same mutation with a notice's key works for one listing: the notice leaves listing 1 and
  // stays in listing 4.
  expect(await record('world_cup.opt_in', 1)).toBe(true);
  expect(idsOf((await look(1)).notifications)).not.toContain('world_cup.opt_in');
  expect(idsOf((await look(4)).notifications)).toContain('world_cup.opt_in');
});

test('nobody else reads a listing’s hub, or records anything for it', async () => {
  const { send, record } = openHub();
  // The guest is signed in, so this refusal is about ownership and not about a missing login.
  const { error } = await send(query, { listingId: 1 }, 'guest');
  expect(error).toBe("We couldn't find this listing among yours.");
  // Recording for another's listing answers false, and so does the host's own attempt with 0: a
  // falsy id must not be taken for no listing at all.
  expect(await record('world_cup.opt_in', 1, 'guest')).toBe(false);
  expect(await record('world_cup.opt_in', 0)).toBe(false);
});
