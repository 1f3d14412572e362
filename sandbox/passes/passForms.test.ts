import type { PassType } from '../data/Pass';
import { ask } from '../engine/ask';
import { listGuests } from '../hosting/listGuests';
import { createMarketplace } from '../marketplace';
import { addGuestPass } from './addGuestPass';
import type { PassFormInput } from './passForms';

const FORM = 'type dayTypes timeType hoursPerMonth discount maxGuests';
const NOW = new Date('2027-06-16T19:00:00Z');
const TYPE: PassType = 'FAMILY_AND_FRIENDS';

const bought = { guestId: 1, start: NOW, hoursLeft: 8, paid: 20_000, paymentSourceId: null };

/** A pass on sale at the demo host's pool, and its form. */
async function openForm() {
  const marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  const token = marketplace.signIn('host');
  const pass = world.passes.find(({ listingId, type }) => listingId === 1 && type === TYPE);
  if (!pass) throw new Error('The pool sells no such pass.');

  const { data } = await ask<{ forms: PassFormInput[] }>(
    marketplace,
    `{ forms: readPassFormV3(input: { listingId: 1 }) { ${FORM} } }`,
    { token },
  );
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
  pass.hourly += 500;
  expect(await save({ state: 'INACTIVE' })).toMatchObject({ data: { savePassV3: { state: 'INACTIVE' } } });
  pass.hourly = hourly;
  expect(await save({ state: 'ACTIVE' })).toMatchObject({ data: { savePassV3: { state: 'ACTIVE' } } });
  expect(held).toMatchObject({ passId: pass.id, autoRenew: true });
  expect(pass.state).toBe('ACTIVE');
});

test('a pass on sale keeps its price while its host changes its guests, and comes back at the price of the day', async () => {
  const { pass, save } = await openForm();
  const today = pass.hourly / 100;
  pass.hourly += 500;
  const change = { state: 'ACTIVE', maxGuests: 4 } as const;
  const answer = (hourlyPrice: number) => ({ data: { savePassV3: { hourlyPrice } } });
  expect(await save(change)).toMatchObject(answer(today + 5));
  await save({ ...change, state: 'INACTIVE' });
  expect(await save(change)).toMatchObject(answer(today));
});

test('a pass that is to end with the season keeps to it, and counts whom the guest list names', async () => {
  const { world, pass, save } = await openForm();
  world.guestPasses = [];
  addGuestPass(world, { ...bought, passId: pass.id });
  const former = addGuestPass(world, { ...bought, passId: pass.id, start: new Date('2027-04-01T19:00:00Z') });
  former.autoRenew = false;
  // They have yet to pay.
  addGuestPass(world, { ...bought, guestId: 3, passId: pass.id, state: 'PENDING' });
  addGuestPass(world, { ...bought, guestId: 4, passId: pass.id, state: 'ACTIVATION_FAILED' });
  expect(await save({ state: 'ACTIVE', expirationType: 'END_OF_SEASON' })).toMatchObject({
    data: { savePassV3: { expirationType: 'END_OF_SEASON', passHolderCount: 1 } },
  });
  expect(listGuests(world, 2, NOW).filter((guest) => guest.pass)).toHaveLength(1);
});
