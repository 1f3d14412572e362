/*
 * Runs the checkout's pass section against the sandbox marketplace, first for changing the plan
 * and then for the money that moves. Section takes the passes from the listing's context and
 * Priced adds the price from the checkout's own hook. Each test renders, writes the visit into
 * checkoutStore and lets the sheets settle before it reads any text. The second test then books
 * the same visit by a mutation and compares the ledger with the sums on screen.
 */
import { renderInListing } from '@testing/renderInListing';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { useCheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { ask } from '../../../../../sandbox/engine/ask';
import { MembershipCheckoutInfo } from './MembershipCheckoutInfo';

// The clock is fixed so that expected dates such as July 6, 2031 hold on whatever day the tests
// run. queueMicrotask and nextTick stay real, so awaited work can finish without the timers being
// advanced.
beforeEach(() =>
  jest.useFakeTimers({ now: new Date('2031-07-04T18:00Z'), doNotFake: ['queueMicrotask', 'nextTick'] }),
);
afterEach(() => jest.useRealTimers());

/**
 * Shared by both tests and not cleared here, so the check that it was not called has to come
 * before the first save.
 */
const onChange = jest.fn();
const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 16, adults: 2 };

/**
 * Renders nothing until the listing, both lists of passes and the named pass are there, so that
 * Priced starts with ids that exist.
 */
function Section() {
  const { listing, availablePasses, availablePassesV2 } = ListingDetailContext.useListingDetailContext();
  const hostPass = availablePasses?.find(({ name }) => name === 'Family & Friends');
  if (!listing?.id || !availablePasses || !availablePassesV2?.length || !hostPass) return null;
  const passPricing = availablePassesV2.find(({ id }) => id === hostPass.id);
  const upsellPassInfo = {
    hostPass,
    hostPasses: availablePasses,
    passPricing,
    allPassesPricing: availablePassesV2,
  };
  return <Priced listing={listing} upsellPassInfo={upsellPassInfo} />;
}

/**
 * Kept apart from Section because a hook can't be called after an early return.
 */
function Priced(props: Pick<Parameters<typeof MembershipCheckoutInfo>[0], 'listing' | 'upsellPassInfo'>) {
  const { summary } = useCheckoutPrice({
    listing: props.listing,
    upsellPassId: props.upsellPassInfo.hostPass.id,
  });
  return (
    <MembershipCheckoutInfo
      {...props}
      pricingSummaryWithUpsell={summary}
      checkoutDate={visit.selectedDate}
      onChange={onChange}
    />
  );
}

const press = async (role: 'button' | 'radio', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }), { nativeEvent: {} });
  await settleSheets();
};

test('the plan is changed by saving it, and the figures are those of the checkout', async () => {
  await renderInListing(<Section />, { as: 'guest', now: () => new Date() });
  act(() => checkoutStore.getState().updateBookingConfig(visit));
  await settleSheets();
  expect(screen.getByText(/discounted base price \(\$118\.80\) today/)).toBeOnTheScreen();
  expect(screen.getByText(/remaining \$277\.20 on July 6, 2031/)).toBeOnTheScreen();

  await press('button', /Edit plan/);
  await press('radio', /VIP/);
  // The footer joins today's sum and the later terms into one string, which is why the pattern is
  // anchored at its start.
  expect(screen.getByText(/^\$99 today\. Continues at \$660 a month/)).toBeOnTheScreen();
  await press('button', 'Close');
  expect(onChange).not.toHaveBeenCalled();

  await press('button', /Edit plan/);
  // VIP was tapped but not saved, so the reopened sheet has to start from the pass in the props
  // again.
  expect(screen.getByRole('radio', { name: /Family/ })).toBeChecked();
  await press('radio', /VIP/);
  await press('button', 'Save trial plan');
  expect(onChange).toHaveBeenCalledWith(expect.objectContaining({ name: 'VIP' }));
  expect(screen.queryByRole('button', { name: 'Save trial plan' })).toBeNull();

  // The visit grows from three hours to eight, which leaves a single plan to choose.
  act(() => checkoutStore.getState().updateBookingConfig({ ...visit, startTime: 9, endTime: 17 }));
  await press('button', /Edit plan/);
  // The others have no more hours than that.
  expect(screen.getAllByRole('radio', { name: /hours/ })).toHaveLength(1);
});

test('the sums of the trial are those that are charged and held, also where credits pay for some of it', async () => {
  const { marketplace } = await renderInListing(<Section />, { as: 'guest', now: () => new Date() });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  guest.credit = 2500;
  const send = (query: string) => ask(marketplace, query, { token: marketplace.signIn('guest') });
  // Amounts are in cents, so the credit of 2500 reads as 25 here. Releases of holds are left out
  // of the comparison.
  const movements = () =>
    ledgerOf(world)
      .filter(({ userId, kind }) => userId === guest.id && kind !== 'release')
      .map(({ kind, purpose, amount }) => `${kind} ${purpose} ${amount / 100}`);

  act(() => {
    checkoutStore.getState().updateBookingConfig(visit);
    checkoutStore.getState().setApplyCredits(true);
  });
  await settleSheets();
  // The credit lowers only what is paid today: 118.80 - 25 = 93.80. The 277.20 due later stays as
  // it was in the first test.
  expect(screen.getByText(/discounted base price \(\$93\.80\) today/)).toBeOnTheScreen();
  expect(
    screen.getByText(/only charge the \$79\.20 you saved.*hold on your card for \$79\.20/),
  ).toBeOnTheScreen();
  expect(screen.getByText(/remaining \$277\.20 on July 6, 2031/)).toBeOnTheScreen();

  await send(`mutation { bookPool(data: { pool_id: 1, date: "2031-07-05", from: "13:00", to: "16:00", adult_guests: 2,
    upsell_pass_id: "2", useAward: true, payment_source_id: "${guest.cards[0]?.id}" }) { status } }`);
  // Setting the time runs no timers, so a request is sent after the jump past July 6 and before
  // the ledger is read.
  jest.setSystemTime(new Date('2031-07-08T18:00Z'));
  await send('{ meQuery { id } }');
  expect(movements()).toEqual([
    'credit booking -25',
    'charge booking 93.8',
    'hold pass 79.2',
    'charge pass 277.2',
  ]);
});
