/*
 * Runs the guests step against a sandbox marketplace, from counting the party to the step that
 * follows. The listing is picked by its rules, so that `limit` guests are confirmed at once and
 * one more needs the host. `show` renders the step with `limit` adults, and some tests then stall
 * or fail its requests to see whether the footer waits, goes on or stays. The outcome is read from
 * the screen, the next route, the checkout store and the tracked events.
 */
import { renderBookingStep } from '@testing/renderBookingStep';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { ScreenProps } from '@/core/navigation/routes';
import { OuterFocusContext } from '@/core/navigation/useIsScreenFocused';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { SelectGuestsScreen } from './SelectGuestsScreen';

/** It confirms small parties at once, and asks its host about larger ones. */
const listing = createMarketplace().world.listings.find(
  ({ instantUpTo, maxGuests, pricing }) =>
    instantUpTo > 2 && instantUpTo < maxGuests && pricing.scheme === 'TIERED',
);
/**
 * The search asks for more than 2, so `limit - 1` is still at least two adults.
 */
const limit = listing?.instantUpTo ?? 0;
const params = { selectedDate: '2031-07-05', startTime: 13, endTime: 15, fromScreen: 'SelectDateTimeScreen' };

/** Another screen can be opened on top. */
function Covered(props: ScreenProps<'SelectGuestsScreen'>) {
  // Covering only turns the focus context to false. The step stays mounted, as it would beneath a
  // screen opened on top.
  const [isCovered, setCovered] = useState(false);
  return (
    <OuterFocusContext value={!isCovered}>
      <Text onPress={() => setCovered(true)}>Cover</Text>
      <SelectGuestsScreen {...props} />
    </OuterFocusContext>
  );
}

/**
 * `options` is spread last, so a test can replace the party, the edit flag or the screen it came
 * from. `failing` names an operation that fails, such as `pricingSummary`.
 */
const show = (options: object = {}, failing?: string, step = SelectGuestsScreen) =>
  renderBookingStep(step, {
    listingId: listing?.id,
    params: { ...params, adults: limit, ...options },
    failing,
    // The day before the visit, so the chosen times still lie ahead.
    now: () => new Date('2031-07-04T18:00Z'),
  });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
afterEach(() => jest.restoreAllMocks());

test('one guest more, and the host is asked first', async () => {
  const track = watchEvents();
  const { next } = await show();
  expect(await screen.findByText('Subtotal')).toBeOnTheScreen();
  // The display event has to be out before the party changes. Only then does the count at the end
  // show that a second check sends no second event.
  await waitFor(() => expect(track).toHaveBeenCalledWith('userAddGuestsDisplayed', expect.anything()));
  expect(screen.getByText('Confirmed right away')).toBeOnTheScreen();

  press('Increase Adults');
  expect(await screen.findByText('The host is asked first')).toBeOnTheScreen();
  press('Continue');
  expect(next()?.params).toMatchObject({ adults: limit + 1, startTime: 13, isReservation: true });
  expect(checkoutStore.getState()).toMatchObject({ totalGuests: limit + 1, bookingConfig: { endTime: 15 } });
  await waitFor(() =>
    expect(track).toHaveBeenCalledWith(
      'userAddGuestsConfirmed',
      expect.objectContaining({
        totalGuests: limit + 1,
        enteredFromPLP: true,
        isInstantBookingEligible: false,
      }),
    ),
  );
  expect(track.mock.calls.filter(([name]) => name === 'userAddGuestsDisplayed')).toHaveLength(1);
});

test.each([
  ['the answer leads on', true, undefined],
  ['without one, nobody knows', undefined, { operation: 'preBookingChecks', message: 'Not now.' }],
])('a party in a hurry waits for the word on its last guest: %s', async (_, isReservation, failure) => {
  const { marketplace, next } = await show({ adults: limit - 1 });
  await screen.findByText('Confirmed right away');
  await screen.findByText('See details');
  // The delay is set after the first answer is on screen, so it holds up only the answers about
  // the changed party.
  marketplace.faults.stall({ operation: 'preBookingChecks', ms: 100 });
  if (failure) marketplace.faults.fail(failure);

  // Two more guests take the party from `limit - 1` to `limit + 1`, past the limit. The answer
  // still on screen belongs to the smaller party and must not be used.
  for (const name of ['Increase Adults', 'Increase Adults', 'Continue']) press(name);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeBusy();
  expect(next()).toBeUndefined();
  await waitFor(() => expect(next()?.params).toMatchObject({ adults: limit + 1, isReservation }));
  expect(screen.getByRole('button', { name: 'Continue' })).not.toBeBusy();
});

test('whoever has left meanwhile is not led on', async () => {
  const { marketplace, next } = await show({}, undefined, Covered);
  await screen.findByText('Confirmed right away');
  // The answer is held back until `clear`, by which time the step is covered.
  marketplace.faults.stall({ operation: 'preBookingChecks' });
  for (const name of ['Increase Adults', 'Continue']) press(name);
  fireEvent.press(screen.getByText('Cover'));
  marketplace.faults.clear();
  // Without waiting for the new answer, the next expectation would pass merely because nothing had
  // arrived yet.
  await screen.findByText('The host is asked first');
  expect(next()).toBeUndefined();
});

test('a party that is changed goes back to where it was asked for, and leaves the booking alone', async () => {
  const { next } = await show({ isEdit: true, fromScreen: 'ContactHost' });
  // These times differ from the 13 and 15 in the parameters, so a write to the booking by the edit
  // would show.
  checkoutStore.getState().updateBookingConfig({ adults: 2, startTime: 9, endTime: 12 });
  press('Decrease Adults');
  press('Save');
  expect(next()).toMatchObject({
    name: 'ContactHost',
    merge: true,
    params: { adults: limit - 1, poolDetails: { id: String(listing?.id) } },
  });
  expect(checkoutStore.getState().bookingConfig).toMatchObject({ adults: 2, startTime: 9, endTime: 12 });
  await screen.findByText('See details');
});

test('a party whose price did not load is not "$0", and can go on', async () => {
  const { next } = await show({}, 'pricingSummary');
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  expect(screen.queryByText('$0')).toBeNull();
  press('Continue');
  // Only the price fails here. The check still answers, which is why this is false and not
  // undefined.
  expect(next()?.params).toMatchObject({ adults: limit, isReservation: false });
});
