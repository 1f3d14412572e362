/*
 * Renders the whole checkout against a sandbox marketplace and checks that no booking goes out
 * while something is still open: the sum of a pending pass, or the note of a large party. A test
 * sets the sandbox's answers, changes the checkout's store as a guest's choices would, presses the
 * button, and then counts the `bookPool` requests. The stories run once for each way to pay,
 * because each way brings a button of its own.
 */
import {
  type CheckoutApp,
  chooseGooglePay,
  findButton,
  findCommit,
  pinClock,
  renderCheckout,
  visit,
} from '@testing/renderCheckout';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import { demoUser } from '../../../../sandbox/data/lookups';
import { DAY, shifted } from '../../../../sandbox/data/time';
import { addGuestPass } from '../../../../sandbox/passes/addGuestPass';
import type { CheckoutParams } from './CheckoutParams';

// The tests step the time by hand, so the clock is pinned before each of them, and real timers
// come back afterwards for whatever runs next.
beforeEach(pinClock);
afterEach(() => jest.useRealTimers());

const useKlarna = async () => act(() => checkoutStore.getState().setIsUsingKlarna(true));
/**
 * Does nothing, as the checkout starts out with a card. It keeps the rows below in one shape.
 */
const useCard = async () => {};

/**
 * Name, how it is chosen, and the label its button then bears. A card has three labels, depending
 * on whether the booking is instant, a request, or not known to be either.
 */
const WAYS: [string, () => Promise<void>, RegExp][] = [
  ['a card', useCard, /^(Confirm and pay|Send request|Book) •/],
  ['Google Pay', chooseGooglePay, /^Pay with Google Pay/],
  ['Klarna', useKlarna, /^Confirm and pay with Klarna/],
];

/** Presses whatever pays, also where it should not. */
async function tryToPay(button: RegExp) {
  // The first second lets the page settle. The second one gives a wrongly sent booking time to
  // show up before the test counts.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByRole('button', { name: button }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

describe('a pass that is still being bought', () => {
  const info = { __typename: 'GuestPassChargeInfo', activationChargeAmount: 264, cancelEligible: true };
  const SUM = /^You will additionally be charged \$264\.00 when this booking is confirmed/;

  /** It pays for a part of the visit, or all of it. */
  async function applyPass({ client, marketplace: { world } }: CheckoutApp, hoursLeft: number) {
    // The pass is made in the sandbox's world and then fetched through the client, so the store
    // gets it in the shape that the app itself reads.
    const { id: guestId, cards } = demoUser(world, 'guest');
    const start = shifted(new Date(), -DAY);
    const held = { guestId, hoursLeft, start, paid: 0, paymentSourceId: cards[0]?.id ?? null };
    // The visit must fit into the pass, hence a pass of listing 1 that allows at least 2.5 hours.
    const sold = world.passes.find(({ listingId, maxVisitHours }) => listingId === 1 && maxVisitHours >= 2.5);
    const { id } = addGuestPass(world, { ...held, passId: sold?.id ?? 0 });
    const pass = await fetchGuestPass(client, String(id));
    if (!pass) throw new Error('The guest has no pass.');
    // Overrides the state it was fetched with, since a pending pass is what brings up the
    // additional charge.
    act(() => checkoutStore.getState().setSelectedPass({ ...pass, state: 'PENDING' }));
  }

  // Half an hour left on the pass leaves a rest to pay, so each way gets its turn. Eight hours
  // cover the visit, and the button reads $0.00, yet the pass itself still costs $264.00.
  test.each([
    ...WAYS.map(([way, choose, button]) => [way, 0.5, choose, button] as const),
    ['nothing, as the visit is free', 8, useCard, /^Confirm and pay • \$0\.00/] as const,
  ])('is paid with %s only after its sum could be read', async (_way, hoursLeft, choose, button) => {
    const app = await renderCheckout({}, { answers: { guestPassChargeInfoV2: info } });
    // Has to be in place before the pass is applied, or the sum could be read at the first try.
    app.marketplace.faults.fail({ operation: 'guestPassChargeInfoV2' });
    await applyPass(app, hoursLeft);
    await choose();
    await screen.findByText(/^We couldn't load what you will be charged/);
    await tryToPay(button);
    expect(app.sent('bookPool')).toEqual([]);

    app.marketplace.faults.clear();
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(await screen.findByText(SUM)).toBeOnTheScreen();
    expect(screen.getByText('+ $264.00 for your Pass')).toBeOnTheScreen();
    fireEvent.press(await findButton(button));
    expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  });

  test('waits for another look if its sum has changed, and for nothing once it is taken off', async () => {
    // The answer is a function that reads this variable at each request, so a later assignment
    // changes what the next look finds.
    let activationChargeAmount = 198;
    const answers = { guestPassChargeInfoV2: () => ({ ...info, activationChargeAmount }) };
    const app = await renderCheckout({}, { answers });
    await applyPass(app, 8);
    await screen.findByText(/charged \$198\.00 when/);
    // The screen still says $198.00 when the button is pressed. The press finds $264.00 instead,
    // shows the new sum and books nothing.
    activationChargeAmount = 264;
    fireEvent.press(await findCommit());
    expect(await screen.findByText(/is now \$264\.00\. Please take a look/)).toBeOnTheScreen();
    expect(await screen.findByText(SUM)).toBeOnTheScreen();
    expect(app.sent('bookPool')).toEqual([]);

    act(() => checkoutStore.getState().setSelectedPass(undefined));
    await findButton(/\$165\.00/);
    expect(screen.queryByText(SUM)).toBeNull();
  });
});

describe('a party of more than ten', () => {
  const ASKED = /^Tell Daniel a little about such a large group/;
  const note = () => screen.queryByLabelText('Message to the host');
  // Children are set to 0 so that the adults alone make up the party: 11 means eleven people, and
  // 10 stays at the limit.
  const grow = (adults: number) =>
    act(() => {
      const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
      updateBookingConfig({ ...bookingConfig, adults, children: 0 });
    });

  test.each(WAYS)('introduces itself before it pays with %s', async (_way, choose, button) => {
    const app = await renderCheckout(
      { fromScreen: 'SendMessageToHost' },
      { answers: { preBookingChecks: { is_instant: false } } },
    );
    expect(note()).toBeNull();
    await choose();
    await grow(11);
    await screen.findByText(ASKED);
    expect(screen.queryByText('(Optional)')).toBeNull();
    await tryToPay(button);
    expect(app.sent('bookPool')).toEqual([]);

    fireEvent.press(screen.getByRole('button', { name: 'Write a note' }));
    fireEvent.changeText(screen.getByLabelText('Message to the host'), 'A reunion');
    fireEvent.press(await findButton(button));
    await waitFor(() => expect(app.sent('bookPool')).toHaveLength(1));
    expect(app.sent('bookPool')[0]?.variables.data).toMatchObject({
      adult_guests: 11,
      host_message: 'A reunion',
    });
  });

  // Columns: the case, route params, whether the booking is instant, adults, and whether a note is
  // demanded. Eleven adults need one unless the booking is instant, the override names the very
  // day of the visit, or it is a paid partnership. An unknown answer (null) counts as one that may
  // have to wait.
  test.each<[string, Partial<CheckoutParams>, boolean | null, number, boolean]>([
    ['nobody knows whether the host is asked', {}, null, 11, true],
    ['they are ten', {}, false, 10, false],
    ['it is confirmed at once', {}, true, 11, false],
    ['the host has said yes', { instantOverride: visit.selectedDate }, false, 11, false],
    ['the host has said yes to another day', { instantOverride: '2027-06-30' }, false, 11, true],
    ["it is for a partner's evening", { isPaidPartnership: true }, false, 11, false],
  ])('has to where it may wait for an answer: %s', async (_case, params, is_instant, adults, isAsked) => {
    await renderCheckout(params, { answers: { preBookingChecks: { is_instant } } });
    await grow(adults);
    // Waiting for the button in the other cases makes sure that the page has loaded before the
    // absence of the demand is checked.
    if (isAsked) await screen.findByText(ASKED);
    else await findCommit();
    expect(screen.queryAllByText(ASKED)).toHaveLength(isAsked ? 1 : 0);
    // A note that may be left out is marked as optional. The mark goes once the note is demanded,
    // and a partnership shows none at all.
    expect(screen.queryAllByText('(Optional)')).toHaveLength(isAsked || params.isPaidPartnership ? 0 : 1);
  });
});
