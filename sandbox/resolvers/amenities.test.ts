/*
 * Saves a host's extras through both mutations, for amenities and for services, and asks the
 * public listing what guests are offered. The shared tests run for either kind, with `SAVES`
 * holding the fields in which their inputs differ. `setUp` empties one listing of the demo host
 * and returns it with helpers to save and to ask.
 */
import { demoUser, listingsOfHost } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const SAVES = {
  amenities: {
    mutation: `mutation ($data: [PremiumAmenityInput]!, $pool_id: Int!) {
      answer: saveListingPremiumAmenities(data: $data, pool_id: $pool_id) { status message } }`,
    offer: { enable: true },
  },
  services: {
    mutation: `mutation ($data: [HostServiceInput]!, $pool_id: Int!) {
      answer: saveListingHostServices(data: $data, pool_id: $pool_id) { status message } }`,
    offer: { is_service_enabled: true, advance_notice: 24 },
  },
};
const OFFERED = `query ($id: Int!, $start: DateTimeUtc) { poolPublic(id: $id) {
  enabled_premium_amenities(booking_start_time: $start) { title price_type price_amount } } }`;

const now = new Date('2031-06-02T16:00:00Z');
const SAUNA = 18;
const CUSTOM = 47;

function setUp(kind: keyof typeof SAVES) {
  const marketplace = createMarketplace({ now });
  const [listing, other] = listingsOfHost(marketplace.world, demoUser(marketplace.world, 'host').id);
  if (!listing || !other) throw new Error('The demo host has too few listings.');
  listing.amenities = [];
  const { mutation, offer } = SAVES[kind];

  async function save(wishes: object[], as: 'host' | 'guest' = 'host') {
    // Later spreads win, so a wish can set its own price or notice in place of these defaults.
    const data = wishes.map((wish) => ({ pool_id: listing?.id, price_amount: 0, ...offer, ...wish }));
    const variables = { data, pool_id: listing?.id };
    const answer = await ask<{ answer: { status: string; message?: string } }>(marketplace, mutation, {
      token: marketplace.signIn(as),
      variables,
    });
    const { status, message } = answer.data?.answer ?? {};
    // The services mutation puts a refusal into its answer, while the other one fails with an
    // error. Both come out here as plain text.
    return status === 'success' ? status : (message ?? answer.error);
  }
  const offered = async (start?: string) => {
    const { data } = await ask<{ poolPublic: { enabled_premium_amenities: object[] } }>(
      marketplace,
      OFFERED,
      {
        variables: { id: listing.id, start },
      },
    );
    return data?.poolPublic.enabled_premium_amenities;
  };
  return { listing, other, save, offered };
}

describe.each(['amenities', 'services'] as const)('a save of %s', (kind) => {
  test('is what guests see, once each, also when it is sent again', async () => {
    const { listing, save, offered } = setUp(kind);
    const sauna = { amenity_id: SAUNA, price_type: 'PerHour', price_amount: 12.5 };
    const wishes = [
      sauna,
      { amenity_id: CUSTOM, title: 'Petting zoo', price_type: 'PerGuest', price_amount: 5 },
      // Two of one name are two all the same.
      { amenity_id: CUSTOM, title: 'Lemonade', price_type: 'Flat' },
      { amenity_id: CUSTOM, title: 'Lemonade', price_type: 'Flat', price_amount: 3 },
    ];
    // The sauna is sent twice in this save and once more in the next, yet it is offered once.
    expect(await save([sauna, ...wishes])).toBe('success');
    expect(await save(wishes)).toBe('success');
    expect(await offered()).toEqual([
      { title: 'Sauna', price_type: 'PerHour', price_amount: 12.5 },
      { title: 'Petting zoo', price_type: 'PerGuest', price_amount: 5 },
      { title: 'Lemonade', price_type: 'Flat', price_amount: 0 },
      { title: 'Lemonade', price_type: 'Flat', price_amount: 3 },
    ]);

    // Leaves the sauna, the zoo and one lemonade. The wish with an `id` takes that lemonade, so
    // the one without must be added beside it, which makes four.
    listing.amenities.length = 3;
    const lemonade = { amenity_id: CUSTOM, title: 'Lemonade' };
    expect(await save([{ ...lemonade, id: listing.amenities[2]?.id }, lemonade])).toBe('success');
    expect(listing.amenities).toHaveLength(4);
  });

  test('is refused as a whole for one that makes no sense', async () => {
    const { listing, other, save } = setUp(kind);
    // Starts the refused lists, so a save made wish by wish would leave it behind in the listing.
    const good = { amenity_id: SAUNA };
    expect(await save([good], 'guest')).toMatch(/among yours/);
    // This id is a real one, but it belongs to another listing.
    expect(await save([good, { ...good, id: other.amenities[0]?.id }])).toMatch(/no longer there/);
    expect(await save([good, { amenity_id: CUSTOM, title: 'x'.repeat(51) }])).toMatch(/50 characters/);
    expect(await save([good, { amenity_id: SAUNA, price_amount: -3 }])).toMatch(/Sauna/);
    expect(listing.amenities).toEqual([]);
  });
});

test('guests can add a service as long as its host has time to prepare it', async () => {
  const { save, offered } = setUp('services');
  // Counts from the marketplace's fixed time, not from the real clock.
  const hoursAhead = (hours: number) => new Date(now.getTime() + hours * 3_600_000).toISOString();
  await save([
    { amenity_id: SAUNA, advance_notice: 24 },
    { amenity_id: CUSTOM, title: 'Lemonade', advance_notice: 0 },
  ]);
  // The sauna needs 24 hours: with 23 left it is missing, with 25 it is offered. Lemonade needs
  // none.
  expect(await offered(hoursAhead(23))).toMatchObject([{ title: 'Lemonade' }]);
  expect(await offered(hoursAhead(25))).toMatchObject([{ title: 'Sauna' }, { title: 'Lemonade' }]);
  // Who is there can have what needs no preparation.
  expect(await offered(hoursAhead(-1))).toMatchObject([{ title: 'Lemonade' }]);
});
