/*
 * Checks who may read and change a list of favorites: its owner, a collaborator, someone signed in
 * who only has the link, and a visitor. `setUp` shares one list with the host, and each request
 * goes through GraphQL in one of these roles. The tests hold on to the live array of lists, so
 * they can compare it before and after a request.
 */
import { listingById } from '../data/lookups';
import type { DemoPerson } from '../demoAccounts';
import { ask } from '../engine/ask';
import { favoriteListsOf } from '../favorites/favoriteLists';
import { createMarketplace } from '../marketplace';

/**
 * Must be the id of the demo host, since the tests sign in as `host` but name the user by this
 * number.
 */
const HOST_ID = 2;

/** The host collaborates on the guest's first list, and is a stranger to the second. */
function setUp() {
  const marketplace = createMarketplace();
  const lists = favoriteListsOf(marketplace.world);
  lists[0]?.collaboratorIds.push(HOST_ID);
  // Without a role no token is sent, and the request comes from a visitor.
  const send = <Result>(role: DemoPerson | undefined, operation: string) =>
    ask<{ result: Result }>(marketplace, operation, { token: role && marketplace.signIn(role) });
  return { world: marketplace.world, lists, send };
}

// biome-ignore format: a table reads best one row a line
test.each<[DemoPerson | undefined, string, string]>([
  [undefined, 'createFavCollection(name: "Mine", from: SEARCH)', 'Unauthenticated.'],
  ['guest', 'createFavCollection(name: "  ", from: SEARCH)', 'Give your list a name.'],
  ['guest', `updateFavCollection(id: 1, name: "${'a'.repeat(51)}")`, 'A name can have at most 50 characters.'],
  ['guest', 'updateFavCollection(id: 1, name: "New", listingIds: [999999])', 'Listing not found.'],
  ['guest', 'addListingToFavCollections(collectionIds: [1], listingId: 999999, from: PLP)', 'Listing not found.'],
  ['guest', 'deleteFavCollection(id: 99)', 'This list no longer exists.'],
  ['guest', 'removeUsersFromFavCollection(collectionId: 1, userIds: [1])', 'The owner cannot leave their own list.'],
  ['host', 'addListingToFavCollections(collectionIds: [1, 2], listingId: 1, from: PLP)', 'This list is not shared with you.'],
  ['host', 'removeListingFromFavCollections(collectionIds: [2], listingId: 1)', 'This list is not shared with you.'],
  ['host', 'removeUsersFromFavCollection(collectionId: 1, userIds: [2, 3])', 'Only its owner can change this list.'],
])('%s is refused %s, and nothing changes', async (role, field, error) => {
  const { lists, send } = setUp();
  // A snapshot as text, because the lists themselves are changed in place. It matters most for the
  // host's row with lists 1 and 2: the host may add to the first but not to the second, and still
  // neither may change. So the rights to all lists have to be checked before the first one is
  // written.
  const before = JSON.stringify(lists);
  expect((await send(role, `mutation { ${field} { id } }`)).error).toBe(error);
  expect(JSON.stringify(lists)).toBe(before);
});

const THE_OWNERS = 'Only its owner can change this list.';

// The second column is what the host, as a collaborator, is told. Undefined means that the change
// goes through.
test.each<[string, string | undefined]>([
  ['updateFavCollection(id: 1, name: "New")', THE_OWNERS],
  ['removeUsersFromFavCollection(collectionId: 1, userIds: [1])', THE_OWNERS],
  ['deleteFavCollection(id: 1)', THE_OWNERS],
  ['addListingToFavCollections(collectionIds: [1], listingId: 1, from: PLP)', undefined],
  ['removeListingFromFavCollections(collectionIds: [1], listingId: 1)', undefined],
])('neither a visitor nor who only has the link may %s', async (field, answer) => {
  const { lists, send } = setUp();
  const before = JSON.stringify(lists);
  const errors = [];
  // The host comes last on purpose. Their change may succeed and alter the lists, after which the
  // snapshot would no longer fit for another role.
  for (const role of [undefined, 'passholder', 'host'] as const) {
    const { error } = await send(role, `mutation { ${field} { id } }`);
    errors.push(error);
    if (error) expect(JSON.stringify(lists)).toBe(before);
  }
  expect(errors).toEqual(['Unauthenticated.', 'This list is not shared with you.', answer]);
});

test('a collaborator adds a listing once, and is a stranger after leaving', async () => {
  const { send } = setUp();
  const add =
    'mutation { result: addListingToFavCollections(collectionIds: [1], listingId: 1, from: PLP) { listing_count is_owner } }';
  const read = '{ result: favCollection(id: 1) { name invite_url collaboratorUsers { email } } }';
  await send('host', add);
  // The demo list starts with five listings. Adding the same one twice gives 6, not 7, and the
  // second request is no error.
  expect((await send('host', add)).data?.result).toEqual([{ listing_count: 6, is_owner: false }]);
  // A collaborator may invite others but sees no email address among the collaborators. The owner
  // does, as the next check shows.
  expect((await send('host', read)).data?.result).toMatchObject({
    invite_url: expect.stringContaining('/web/join-list?code='),
    collaboratorUsers: expect.not.arrayContaining([{ email: expect.stringContaining('@') }]),
  });
  expect((await send('guest', read)).data?.result).toMatchObject({
    collaboratorUsers: expect.arrayContaining([{ email: 'daniel@lagunex.test' }]),
  });

  await send(
    'host',
    `mutation { removeUsersFromFavCollection(collectionId: 1, userIds: [${HOST_ID}]) { id } }`,
  );
  // The list is gone from the host's own overview as soon as they have left.
  expect((await send('host', '{ result: favCollections { id } }')).data?.result).toEqual([]);
  // Whoever left now sees the same as a visitor: the name, but neither the invitation nor the
  // people.
  for (const stranger of ['host', undefined] as const) {
    expect((await send(stranger, read)).data?.result).toEqual({
      name: 'Birthday pool party',
      invite_url: null,
      collaboratorUsers: [],
    });
  }
});

test('a list’s listings are narrowed to those that suit the party, then paged', async () => {
  const { world, lists, send } = setUp();
  const [small = 0, ...others] = lists[0]?.listingIds ?? [];
  // Nine guests are one too few for ten adults, so this listing drops out of the five and four
  // remain. Pages of three then leave the last of them, `others[3]`, for page 2. The total is 4,
  // as it is counted after the filter.
  listingById(world, small).maxGuests = 9;
  const { data } = await send(
    'guest',
    '{ result: favCollection(id: 1) { listings(adults: 10, first: 3, page: 2) { data { id } paginatorInfo { total } } } }',
  );
  expect(data?.result).toEqual({
    listings: { data: [{ id: String(others[3]) }], paginatorInfo: { total: 4 } },
  });
});

test('a deleted account leaves the lists of others, and takes its own along', async () => {
  const { lists, send } = setUp();
  const erase = (role: DemoPerson) => send(role, 'mutation { deleteUserAccount { __typename } }');
  await erase('host');
  expect(lists.filter(({ collaboratorIds }) => collaboratorIds.includes(HOST_ID))).toEqual([]);
  // The first two lists are the guest's. What comes after them belongs to others and is noted
  // before the guest's account goes.
  const others = lists.slice(2);
  await erase('guest');
  // `lists` is still the array from the start, so the lists have to be removed from it in place.
  expect(lists).toEqual(others);
});
