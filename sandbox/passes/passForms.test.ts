import type { PassType } from '../data/Pass';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { addGuestPass } from './addGuestPass';
import type { PassFormInput } from './passForms';

const FORM = 'type dayTypes timeType hoursPerMonth discount maxGuests';

test('who holds a pass goes on with it while its host pauses it, whatever an hour costs by then', async () => {
  const now = new Date('2027-06-16T19:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const token = marketplace.signIn('host');
  const type: PassType = 'FAMILY_AND_FRIENDS';
  const pass = world.passes.find((each) => each.listingId === 1 && each.type === type);
  const held = addGuestPass(world, {
    guestId: 1,
    passId: pass?.id ?? 0,
    start: now,
    hoursLeft: 8,
    paid: 20_000,
    paymentSourceId: null,
  });

  const { data } = await ask<{ forms: PassFormInput[] }>(
    marketplace,
    `{ forms: readPassFormV3(input: { listingId: 1 }) { ${FORM} } }`,
    { token },
  );
  const form = { ...data?.forms.find((each) => each.type === type), expirationType: 'INDEFINITELY' };
  const save = (state: PassFormInput['state']) =>
    ask(
      marketplace,
      `mutation ($input: SavePassV3Input!) { savePassV3(input: $input) { ... on PassFormV3 { state } } }`,
      { token, variables: { input: { ...form, listingId: 1, state } } },
    );

  const hourly = pass?.hourly;
  if (pass) pass.hourly += 500;
  expect(await save('INACTIVE')).toMatchObject({ data: { savePassV3: { state: 'INACTIVE' } } });
  if (pass) pass.hourly = hourly ?? 0;
  expect(await save('ACTIVE')).toMatchObject({ data: { savePassV3: { state: 'ACTIVE' } } });
  expect(held).toMatchObject({ passId: pass?.id, autoRenew: true });
  expect(pass?.state).toBe('ACTIVE');
});
