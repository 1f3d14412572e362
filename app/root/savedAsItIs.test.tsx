/*
 * Checks that a host who saves a pass without really changing it ends no guest's renewal. `open`
 * alters the spaces behind the passes, notes the renewals and opens a form; the tests press
 * through it and compare with `expectNoChange`. The altered spaces matter, as a form that filled
 * in values from them would change the pass on saving.
 */
import { renderHostPasses } from '@testing/renderHostPasses';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import type { RootRoutes } from '@/core/navigation/routes';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { listingById } from '../../sandbox/data/lookups';
import type { PassType } from '../../sandbox/data/Pass';
import type { World } from '../../sandbox/data/World';
import { hostPassById } from '../../sandbox/passes/heldPasses';
import { pricePass } from '../../sandbox/passes/pricePass';
import { renewalOf } from '../../sandbox/passes/renewPass';

const [POOL, COURT, TUB] = [1, 2, 3];

// These three stay real, so that asynchronous work relying on them goes on while the timers are
// faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const press = (button = screen.root) => settleAfter(() => fireEvent.press(button));
const buttons = (name: string | RegExp) => screen.getAllByRole('button', { name });

/** Who goes on with which pass, and at what price. */
const renewalsIn = (world: World) =>
  world.guestPasses.flatMap(({ id, passId, autoRenew }) => {
    // A guest pass that does not renew, or has no successor, adds no row. A lost renewal therefore
    // shortens the list, and a new price changes its row.
    const next = autoRenew && renewalOf(world, hostPassById(world, passId));
    return next ? [[id, next.id, pricePass(next, world.createdAt).month]] : [];
  });

/** The demo host's spaces have come to open day and night, for fewer guests and at a new price. */
async function open<Name extends keyof RootRoutes>(name: Name, params: RootRoutes[Name], paused?: PassType) {
  const { marketplace, navigation } = await renderHostPasses();
  const { world } = marketplace;
  for (const id of [POOL, COURT, TUB]) {
    const listing = listingById(world, id);
    listing.maxGuests = 8;
    listing.pricing = { scheme: 'PER_GUEST', hourly: 9900, includedGuests: 10, extraGuestHourly: 0 };
    Object.assign(listing.availability, { opens: 0, closes: 24 });
  }
  // With no type given, no pass is paused.
  for (const pass of world.passes) if (pass.listingId <= TUB && pass.type === paused) pass.state = 'INACTIVE';
  // Noted after the preparations, so that only what the form does can make a difference.
  const before = renewalsIn(world);
  await settleAfter(() => navigation.reset({ index: 1, routes: [{ name: 'HostView' }, { name, params }] }));
  return { expectNoChange: () => expect(renewalsIn(world)).toEqual(before) };
}

const weekday = { listingID: COURT, passType: 'WEEKDAY', config: passesDefaults.WEEKDAY } as const;
test.each([
  ['off sale', 'Save', 'WEEKDAY'],
  ['on sale', 'Update', undefined],
] as const)('no step of a typed pass %s ends a renewal when it is left as it is', async (_, save, paused) => {
  const { expectNoChange } = await open('PassSetupConfirmation', weekday, paused);
  const steps = buttons(/^Edit: /).length;
  expect(steps).toBe(6);
  for (let step = 0; step < steps; step++) {
    // The rows are looked up anew in each round, since saving draws the page again.
    await press(buttons(/^Edit: /)[step]);
    // The last match is taken, as screens further down the stack may have a button of the same
    // name.
    await press(buttons(save).at(-1));
    expect(screen.queryByText('Save changes')).toBeNull();
    expectNoChange();
  }
});

const field = (name: string) => screen.getAllByLabelText(name).at(-1) ?? screen.root;
/**
 * Returns a function, because the table of cases is built before any screen exists. The field is
 * looked up when the edit runs.
 */
const type = (name: string, text: string) => () => fireEvent.changeText(field(name), text);
const move = (actionName: string) => () =>
  fireEvent(field('Hours, Minimum'), 'accessibilityAction', { nativeEvent: { actionName } });

test.each([
  ['hours that are put back', 'Update', /^Edit: Week/, [move('increment'), move('decrement')], undefined],
  [
    'a price that is put back',
    'Update',
    /^Edit: \$/,
    [type('Monthly price in dollars', '200'), type('Monthly price in dollars', '179')],
    undefined,
  ],
  ['a new note', 'Save', /^Edit: No note/, [type('Note', 'Bring your own balls.')], 'WEEKDAY'],
] as const)('%s: no renewal ends', async (_, save, row, edits, paused) => {
  const { expectNoChange } = await open('PassSetupConfirmation', weekday, paused);
  // Each edit is saved by itself: the price goes from 179 to 200, is saved, and goes back to 179
  // in a second round.
  for (const edit of edits) {
    await press(buttons(row)[0]);
    await settleAfter(edit);
    await press(buttons(save).at(-1));
  }
  expect(screen.queryByText(/^(Save changes|Confirm your changes)$/)).toBeNull();
  expectNoChange();
});

const vip = { listingId: POOL, passType: 'VIP_ACCESS' };
test.each([
  ['a newer pass on sale', 'Save', 'PoolPassesEdit', vip, undefined],
  ['a paused pass', 'Save', 'PoolPassesEdit', vip, 'VIP_ACCESS'],
  ['a paused pass', 'Unpause pass', 'PoolPassesEdit', vip, 'VIP_ACCESS'],
  ['bundles of hours', 'Save changes', 'MembershipManagement', { listingID: TUB }, undefined],
] as const)('in the form of %s, "%s" alone ends no renewal', async (_, save, name, params, paused) => {
  const { expectNoChange } = await open(name, params, paused);
  await press(buttons(save).at(-1));
  expectNoChange();
});
