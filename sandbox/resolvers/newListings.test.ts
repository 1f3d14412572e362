/*
 * Walks a new host through setting up a listing and checks when it may go live, which input is
 * refused and when suggested titles are ready. begin makes a marketplace, creates a pool listing
 * as the guest and returns helpers that each send one request or, for photos, write to the stored
 * listing. Most helpers hand back the words of the answer, which tests match against patterns. The
 * listing object is the one held in the world, so tests read the results of requests straight from
 * it.
 */
import { isLive, type Listing } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { MINUTE, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { stepsFor } from '../onboarding/progress';
import { listingPicturePath } from '../pictures/urls';

/**
 * The marketplace reads this through a closure, so a test moves time by assigning a new Date. It
 * is set anew before each test, so that no test inherits a moved clock.
 */
let now: Date;
beforeEach(() => {
  now = new Date('2031-06-02T17:00:00Z');
});

/** A guest who has never hosted, and the listing that they have just begun. */
async function begin() {
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const token = marketplace.signIn('guest');
  // Folds any outcome into one string: an error first, then a message, then a status. The alias
  // answer lets one type read every mutation, and the argument is called input for setBasePrice
  // but data for the others. A successful price yields undefined, since its selection has neither
  // message nor status.
  async function change(field: string, data: object, type: string, selection = 'status message') {
    const answer = await ask<{ answer: { status?: string; message?: string } }>(
      marketplace,
      `mutation ($data: ${type}!) { answer: ${field}(${type === 'SetBasePriceInput' ? 'input' : 'data'}: $data) { ${selection} } }`,
      { token, variables: { data } },
    );
    return answer.error ?? answer.data?.answer.message ?? answer.data?.answer.status;
  }
  await change('createListing', { listing_type: 'pool' }, 'CreateListingInput');
  const [listing] = listingsOfHost(world, demoUser(world, 'guest').id);
  if (!listing) throw new Error('Nothing was created.');
  const pool_id = listing.id;

  // The separate parts go out empty, so what ends up in the address must come from full_address.
  const locate = (full_address: string) =>
    change(
      'savePoolLocation',
      { full_address, street_number: '', route: '', city: '', state: '', zip_code: '', pool_id },
      'PoolLocationInput',
    );
  const name = (title: string) => change('savePoolInfo', { pool_id, name: title }, 'savePoolInfoInput');
  const count = (max_number_guest: number) =>
    change(
      'saveListingMaxGuests',
      {
        pool_id,
        max_number_guest,
        children_allowed: true,
        infant_allowed: true,
        pet_allowed: false,
        pets_rule: 'NotAllowed',
      },
      'GuestsInput',
    );
  const price = (targetPriceMajor: number) =>
    change(
      'setBasePrice',
      { listingId: pool_id, tierId: 1, targetPriceMajor },
      'SetBasePriceInput',
      '... on SetBasePriceResponse { succeeded }',
    );
  // Writes straight to the listing without any upload and replaces the photos it had;
  // photograph(5) gives ids 90000 to 90004, with the first as cover.
  const photograph = (photos: number) => {
    listing.photos = Array.from({ length: photos }, (_, index) => ({
      id: 90_000 + index,
      path: listingPicturePath('pool', listing.id, index),
      cover: index === 0,
      index,
    }));
  };

  // Only the message of a BaseError is selected, so undefined means that none came back.
  async function complete(onboardingScreenName: string) {
    const { data } = await ask<{ answer: { message?: string } }>(
      marketplace,
      'mutation ($input: CompleteOnboardingScreenInput!) { answer: completeOnboardingScreen(input: $input) { ... on BaseError { message } } }',
      { token, variables: { input: { listingId: pool_id, onboardingScreenName, onboardingV2: true } } },
    );
    return data?.answer.message;
  }
  async function askForNames() {
    const { data } = await ask<{ answer: { state: string; titles: { value: string }[] } }>(
      marketplace,
      'query ($input: GetListingBrandingInput!) { answer: listingBranding(input: $input) { ... on GetListingBrandingResponse { state titles { value } } } }',
      { token, variables: { input: { listingId: pool_id } } },
    );
    return data?.answer;
  }
  return { marketplace, world, listing, locate, name, count, price, photograph, complete, askForNames };
}

test('a listing goes live only once it has all that guests need to know', async () => {
  const { listing, locate, name, count, price, photograph, complete } = await begin();
  // The last two steps are left out and the answers are ignored. The restroom step is refused
  // while no choice has been made, which is why publishing below still finds a step open.
  for (const { name: step } of stepsFor({ onboardingV2: true }).slice(0, -2)) await complete(step);

  const publish = () => complete('V2_ReadyToGoLive');
  expect(await publish()).toMatch(/still a step/);
  expect(await complete('V2_RestroomAccess')).toMatch(/Please choose/);
  listing.arrival.restroom = 'NoRestroom';
  await complete('V2_RestroomAccess');
  // From here each publish names the next thing that is lacking, in a fixed order: place, photos,
  // title, guests, price. Filling one in brings up the next.
  expect(await publish()).toMatch(/where your listing is/);
  expect(await locate('1500 Hillhurst Avenue, Los Angeles, CA 90027, USA')).toBe('POOL_DATA_SAVED');
  expect(await publish()).toMatch(/5 more photos/);
  photograph(5);
  expect(await publish()).toMatch(/a title/);
  await name('Palm garden');
  expect(await publish()).toMatch(/how many guests/);
  await count(5);
  expect(await publish()).toMatch(/set a price/);
  expect(isLive(listing)).toBe(false);
  await price(45);
  expect(await publish()).toBeUndefined();

  expect(isLive(listing)).toBe(true);
  expect(listing).toMatchObject({
    timeZone: 'America/Los_Angeles',
    address: {
      street: '1500 Hillhurst Avenue',
      neighbourhood: 'Los Feliz',
      state: 'CA',
      postalCode: '90027',
    },
  } satisfies Partial<Record<keyof Listing, unknown>>);
});

test('guests are told nothing that the host of a new listing was never asked', async () => {
  const { marketplace, listing } = await begin();
  const { data } = await ask(
    marketplace,
    `{ listingDetails(listingId: ${listing.id}) { ... on GetListingDetailsResponse { listing {
      ... on PoolListing { numberOfParkingSpaces restroomAccessType privacy { value } }
    } } } }`,
    { token: marketplace.signIn('guest') },
  );
  // Unanswered questions must come out as null, not as a default such as 0 parking spaces, which
  // guests could take for a fact.
  expect(data).toEqual({
    listingDetails: { listing: { numberOfParkingSpaces: null, restroomAccessType: null, privacy: null } },
  });
});

test('what makes no sense is refused in words, and changes nothing', async () => {
  const { listing, locate, name, count, price } = await begin();
  expect(await locate('Nowhere Lane 9, Atlantis')).toMatch(/couldn’t find/);
  expect(await locate('Los Angeles, CA, USA')).toMatch(/with a street/);
  expect(await locate('12 George Street, Sydney NSW 2000, Australia')).toMatch(/another country/);
  expect(await name('   ')).toMatch(/write a title/);
  expect(await count(500)).toMatch(/1 to 50/);
  expect(await price(0)).toMatch(/above 0/);
  // A new listing starts with these empty values, so a refusal that had already stored a title, a
  // guest count or a place would show up here.
  expect(listing).toMatchObject({ title: '', maxGuests: 0, address: { city: '' } });
});

test('the assistant needs a moment after the photos', async () => {
  const { locate, photograph, complete, askForNames } = await begin();
  // The place is set first because the title expected at the end names its neighbourhood.
  await locate('1500 Hillhurst Avenue, Los Angeles, CA 90027, USA');
  expect((await askForNames())?.state).toBe('NOT_PROCESSING');
  photograph(5);
  await complete('V2_AddPhotos');
  expect(await askForNames()).toEqual({ state: 'PROCESSING', titles: [] });
  // A minute is enough for the state to turn from PROCESSING to COMPLETED, and moving the clock is
  // all it takes.
  now = shifted(now, MINUTE);
  const { state, titles = [] } = (await askForNames()) ?? {};
  expect(state).toBe('COMPLETED');
  expect(titles.map(({ value }) => value)).toContain('Sunny pool in Los Feliz');
});
