/*
 * Renders the upsell card as a guest at a fixed time and follows two paths: a purchase from the
 * card through to payment, and a booking too incomplete to ask about.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { fireEvent, screen } from '@testing-library/react-native';
import type { PricingSummaryInput } from '@/core/graphql/generated';
import { LagunexPremiumUpsellCard } from './LagunexPremiumUpsellCard';

/**
 * The booking below starts 7 days and 22 hours after this and lasts two and a half hours, so it is
 * still ahead.
 */
const NOW = new Date('2027-06-21T19:00:00Z');
const booking: PricingSummaryInput = {
  pool_id: 1,
  adult_guests: 2,
  start_datetime: '2027-06-29T17:00:00Z',
  end_datetime: '2027-06-29T19:30:00Z',
};
/**
 * Anchored at the start alone, as the button's name may go on after these words.
 */
const CARD = /^Save \$15 and earn \$15/;

async function show(input: PricingSummaryInput) {
  const refresh = jest.fn();
  const app = await renderWithApp(
    <LagunexPremiumUpsellCard
      loading={false}
      handlePricingRefresh={refresh}
      pricingSummaryInputVariables={input}
    />,
    { as: 'guest', now: () => NOW },
  );
  await settleSheets();
  return { ...app, refresh };
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
  await settleSheets();
}

// Promises still need the real queueMicrotask and nextTick to move on while the clock is faked.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a guest joins for this booking, whose price is then asked for again', async () => {
  const { refresh } = await show(booking);
  await press(CARD);
  await press(/^Join for/);
  await press('Confirm and pay');
  expect(refresh).toHaveBeenCalled();
  // The card outlives the purchase, but a member can no longer press it.
  expect(screen.getByRole('button', { name: /^You save \$15/ })).toBeDisabled();
});

test('without an end nothing is offered or asked', async () => {
  const { marketplace } = await show({ ...booking, end_datetime: undefined });
  expect(screen.queryByRole('button')).toBeNull();
  expect(marketplace.requests.map(({ operationName }) => operationName)).not.toContain('premiumInfo');
});
