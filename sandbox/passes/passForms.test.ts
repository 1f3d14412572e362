/*
 * Saves the form of a pass on sale as its host and checks what becomes of its price, its state and
 * those who hold it. `openForm` prepares the stored pass and pool, reads the form through the API
 * and returns a `save` that sends it back with a few changes. Tests then look at the answer and at
 * the records in `world`, which `save` works on too. Stored prices are in cents, while the form
 * answers in dollars.
 */
import type { Listing } from '../data/Listing';
import { listingById } from '../data/lookups';
import type { HostPass, PassType } from '../data/Pass';
import { ask } from '../engine/ask';
import { listGuests } from '../hosting/listGuests';
import { createMarketplace } from '../marketplace';
import { addGuestPass } from './addGuestPass';
import type { PassFormInput } from './passForms';

/**
 * Read from the stored pass and sent back as they are, so that `save` alters nothing but what a
 * test names.
 */
const FORM = 'type state dayTypes timeType hoursPerMonth discount maxGuests';
const NOW = new Date('2027-06-16T19:00:00Z');
const TYPE: PassType = 'FAMILY_AND_FRIENDS';

/**
 * The guest has a month that begins now. Tests spread this and override what differs, such as the
 * start or the state.
 */
const bought = { guestId: 1, start: NOW, hoursLeft: 8, paid: 20_000, paymentSourceId: null };

/** A pass on sale at the demo host's pool, and its form. */
async function openForm(prepare?: (pass: HostPass, pool: Listing) => void) {
  const marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  const token = marketplace.signIn('host');
  const pass = world.passes.find(({ listingId, type }) => listingId === 1 && type === TYPE);
  if (!pass) throw new Error('The pool sells no such pass.');
  // Has to run before the form is read, since the form takes over the values set here, for example
  // a `maxGuests` of 15.
  prepare?.(pass, listingById(world, 1));

  const { data } = await ask<{ forms: PassFormInput[] }>(
    marketplace,
    `{ forms: readPassFormV3(input: { listingId: 1 }) { ${FORM} } }`,
    { token },
  );
  // `expirationType` is not among the fields that are read, so it is filled in here. A test
  // overrides it through `changes`.
  const form = { ...data?.forms.find(({ type }) => type === TYPE), expirationType: 'INDEFINITELY' };
  const save = (changes: Partial<PassFormInput>) =>
    ask(
      marketplace,
      `mutation ($input: SavePassV3Input!) {
        savePassV3(input: $input) { ... on PassFormV3 { state hourlyPrice expirationType passHolderCount } }
      }`,
      { token, variables: { input: { ...form, listingId: 1, ...changes } } },
    );
  return { world, pass, save };
}

test('who holds a pass goes on with it while its host pauses it, whatever an hour costs by then', async () => {
  const { world, pass, save } = await openForm();
  const held = addGuestPass(world, { ...bought, passId: pass.id });

  const { hourly } = pass;
  // The price of an hour is $5 higher only while the pass is paused. The holder must keep the same
  // `passId`, so neither save may put another pass in its place.
  pass.hourly += 500;
  expect(await save({ state: 'INACTIVE' })).toMatchObject({ data: { savePassV3: { state: 'INACTIVE' } } });
  pass.hourly = hourly;
  expect(await save({ state: 'ACTIVE' })).toMatchObject({ data: { savePassV3: { state: 'ACTIVE' } } });
  expect(held).toMatchObject({ passId: pass.id, autoRenew: true });
  expect(pass.state).toBe('ACTIVE');
});

// The pool costs $60 for up to 5, $75 for up to 10, $90 for up to 15 and $110 for up to 20. The pass is for 10.
test.each<[what: string, stored: Partial<HostPass>, Partial<PassFormInput>, hourly: number]>([
  ['on sale keeps its price', { hourly: 8000 }, { discount: 45 }, 80],
  ['for more guests costs more', { hourly: 8000 }, { maxGuests: 15 }, 90],
  ['for fewer costs less', { hourly: 8000 }, { maxGuests: 4 }, 60],
  ['that comes back has the price of the day', { state: 'INACTIVE', hourly: 8000 }, {}, 75],
  ['that was drafted for more costs what they pay', { state: 'DRAFT', maxGuests: 15 }, {}, 90],
])('a pass %s', async (_, stored, changes, hourlyPrice) => {
  // For 10 guests the day's price is $75. A pass on sale at $80 keeps that when only its discount
  // changes, but the same $80 gives way to $75 once the pass comes back from a pause. A change of
  // party size on sale goes to the price of that size, such as $90 for 15.
  const { world, save } = await openForm((pass) => Object.assign(pass, stored));
  // Nobody holds the pass, so the price in the answer is that of new sales alone.
  world.guestPasses = [];
  const answer = await save({ state: 'ACTIVE', ...changes });
  expect(answer).toMatchObject({ data: { savePassV3: { hourlyPrice } } });
});

test('a pass keeps its price for any party where all pay the same', async () => {
  const { save } = await openForm((pass, pool) => {
    // Extra guests cost more here too: 15 would make $75 plus 10 times $5. That is no price for a
    // size of party, so the pass stays at $80, unlike the row for 15 guests above.
    pool.pricing = { scheme: 'PER_GUEST', hourly: 7500, includedGuests: 5, extraGuestHourly: 500 };
    pass.hourly = 8000;
  });
  expect(await save({ maxGuests: 15 })).toMatchObject({ data: { savePassV3: { hourlyPrice: 80 } } });
});

test('a form that is saved as it is ends no renewals, though the space takes fewer guests by now', async () => {
  const { world, pass, save } = await openForm((sold, pool) => {
    // The pass was sold for 15 and the pool now takes 8. Saving must leave the 15 alone, since
    // lowering it would change the terms of those who renew.
    sold.maxGuests = 15;
    pool.maxGuests = 8;
  });
  const held = addGuestPass(world, { ...bought, passId: pass.id });
  await save({});
  expect(held.autoRenew).toBe(true);
  expect(pass).toMatchObject({ state: 'ACTIVE', maxGuests: 15, hourly: 7500 });
});

test('a pass that is to end with the season keeps to it, and counts whom the guest list names', async () => {
  const { world, pass, save } = await openForm();
  world.guestPasses = [];
  addGuestPass(world, { ...bought, passId: pass.id });
  // The same guest again, with a month from April 1 that is long over and does not renew. It must
  // not add to the count.
  const former = addGuestPass(world, { ...bought, passId: pass.id, start: new Date('2027-04-01T19:00:00Z') });
  former.autoRenew = false;
  // They have yet to pay.
  addGuestPass(world, { ...bought, guestId: 3, passId: pass.id, state: 'PENDING' });
  addGuestPass(world, { ...bought, guestId: 4, passId: pass.id, state: 'ACTIVATION_FAILED' });
  expect(await save({ state: 'ACTIVE', expirationType: 'END_OF_SEASON' })).toMatchObject({
    data: { savePassV3: { expirationType: 'END_OF_SEASON', passHolderCount: 1 } },
  });
  // The guest list and `passHolderCount` have to agree: of the four passes only the running, paid
  // one counts.
  expect(listGuests(world, 2, NOW).filter((guest) => guest.pass)).toHaveLength(1);
});
