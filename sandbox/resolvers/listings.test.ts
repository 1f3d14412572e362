/*
 * Runs listing queries against one marketplace with a fixed clock. The first test builds its
 * queries from the schema, so a newly added field is covered without a change here; the others
 * check who can see a listing and who can select it. The tests share the marketplace, and a
 * selection made in one stays for those after it.
 */
import { type GraphQLNamedType, getNamedType, isObjectType, isRequiredArgument, isUnionType } from 'graphql';
import { type Listing, ListingStatus } from '../data/Listing';
import { ask } from '../engine/ask';
import { loadSchema } from '../engine/loadSchema';
import { createMarketplace } from '../marketplace';

const marketplace = createMarketplace({ now: new Date('2027-06-21T19:00:00Z') });
const { listings } = marketplace.world;
const host = marketplace.signIn('host');
const guest = marketplace.signIn('guest');

/** Selects all that a type offers without asking for an argument, a few levels down. */
function everythingOf(type: GraphQLNamedType | null | undefined, depth = 4): string {
  // A union spends no depth, as it has no fields of its own: its members are expanded at the same
  // depth.
  if (isUnionType(type)) {
    return `{ ${type.getTypes().map((member) => `... on ${member.name} ${everythingOf(member, depth)}`)} }`;
  }
  if (!isObjectType(type)) return '';
  // At depth 0 no field is left and just __typename remains, which keeps the selection valid and
  // ends the recursion where types refer to each other.
  const fields = Object.values(type.getFields()).filter(
    ({ args }) => depth > 0 && !args.some(isRequiredArgument),
  );
  // An array in a template is joined with commas, which GraphQL reads as white space.
  return `{ __typename ${fields.map((field) => field.name + everythingOf(getNamedType(field.type), depth - 1))} }`;
}
const all = (typeName: string) => everythingOf(loadSchema().getType(typeName));

test('every field answers, for every type of listing and for both sides of a booking', async () => {
  // A Map keeps the last entry for a key, so reversing the list first makes the earliest listing
  // of each type the one that is asked for.
  const onePerType = new Map(
    listings
      .filter(({ status }) => status === 1)
      .toReversed()
      .map(({ type, id }) => [type, id]),
  );
  const page = `query ($id: Int!, $listingId: ID!) {
    poolPublic(id: $id) ${all('PoolPublic')}
    listingDetails(listingId: $listingId) ${all('ListingDetailsResult')}
    poolReviewsPaginated(pool_id: $id, first: 10) ${all('ReviewPaginator')} }`;
  for (const id of onePerType.values()) {
    expect(await ask(marketplace, page, { variables: { id, listingId: id } })).toMatchObject({
      error: undefined,
      data: { poolPublic: { id: `${id}` }, listingDetails: { listing: { id: `${id}` } } },
    });
  }
  const own = `{
    myPoolsQuery ${all('MyPool')}
    guestBookings(input: { count: 20, status: Past }) ${all('ReservationsPaginatedResult')}
    hostBookings(input: { count: 20, status: Upcoming }) ${all('ReservationsPaginatedResult')} }`;
  // The guest's token runs the host's queries too: having no listings must give an empty answer,
  // not an error.
  for (const token of [host, guest]) expect((await ask(marketplace, own, { token })).error).toBeUndefined();
});

// Each row picks the first listing that matches, the region asked at, and whether it is found. A
// Canadian listing shows at "us" while an Australian one doesn't, and being paused hides nothing.
test.each<[string, (listing: Listing) => boolean, 'us' | 'au', boolean]>([
  ['a Canadian listing at "us"', ({ address }) => address.country === 'CA', 'us', true],
  ['an Australian one at "au"', ({ address }) => address.country === 'AU', 'au', true],
  ['an Australian one at "us"', ({ address }) => address.country === 'AU', 'us', false],
  ['a paused one', ({ status }) => status === ListingStatus.Paused, 'us', true],
  ['somebody’s draft', ({ type }) => type === 'pending', 'us', false],
])('a stranger asks for %s', async (_case, matches, region, found) => {
  // Both queries go out in one request, so they have to agree: a listing that is hidden gives null
  // from the one and the not-found type from the other.
  const id = listings.find(matches)?.id;
  const query = `{ poolPublic(id: ${id}) { id } listingDetails(listingId: ${id}) { __typename } }`;
  expect((await ask(marketplace, query, { region })).data).toEqual({
    poolPublic: found ? { id: `${id}` } : null,
    listingDetails: { __typename: found ? 'GetListingDetailsResponse' : 'ListingNotFoundError' },
  });
});

test('a host selects among their own listings only', async () => {
  // Without a token the request is sent as a stranger.
  const select = (id: number, token?: string) =>
    ask(marketplace, `mutation { selectListing(listingId: ${id}) { success } }`, { token });
  const selected = async (token: string) =>
    (await ask(marketplace, '{ selectedListingQuery { id } }', { token })).data;

  expect((await select(2, host)).data).toEqual({ selectListing: { success: true } });
  expect((await select(50, host)).error).toBe('Listing not found.');
  expect((await select(1, guest)).error).toBe('Listing not found.');
  expect((await select(1)).error).toBe('Unauthenticated.');
  // Read after the refused attempts, which shows that these left the host's choice of 2 in place.
  // The guest has no listing to fall back on, hence null.
  expect(await selected(host)).toEqual({ selectedListingQuery: { id: '2' } });
  expect(await selected(guest)).toEqual({ selectedListingQuery: null });
});
