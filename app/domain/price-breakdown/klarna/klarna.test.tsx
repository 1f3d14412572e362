/*
 * Renders a whole PriceSummary and then changes the total in the checkout store, so it covers the
 * way from the store through the row and its link to the sheet and the event.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CheckoutPricing } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';

const listing = { id: '12', title: 'Palm court', user: { id: '34' } };
const report = { hostId: 34, listingId: 12, listingTitle: 'Palm court' };

test('the checkout speaks of Klarna above 500, and explains it', async () => {
  // These two stay real, so that asynchronous work that leans on them goes on while the timers
  // stand still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const track = watchEvents();
  // This wording has no part in the decision: the row goes by guestTotal in the store.
  const line = {
    title: 'Total',
    amount: '$500',
    subtitle: null,
    is_discount: false,
    is_total: true,
    is_subtotal: false,
  };
  const price = (guestTotal: number) =>
    act(async () => checkoutStore.setState({ pricing: { guestTotal } as CheckoutPricing }));
  await renderWithApp(
    <PriceSummary isCondensedWithoutBold listing={listing} sections={[{ lines: [line] }]} />,
  );

  await price(500);
  expect(screen.queryByText('Pay over time with')).toBeNull();
  await price(500.01);
  fireEvent.press(screen.getByRole('button', { name: 'Learn more about Klarna' }));
  await settleSheets();
  expect(screen.getByRole('heading', { name: 'Pay over time with Klarna' })).toBeOnTheScreen();
  // The list must hold exactly this one call. The ids were strings in the listing and arrive as
  // numbers; further fields of the report, such as guestId, are tolerated.
  expect(track.mock.calls).toMatchObject([['userPressedKlarnaMoreInfo', { ...report, totalPrice: 500.01 }]]);
  jest.useRealTimers();
});
