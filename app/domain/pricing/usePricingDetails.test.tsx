/*
 * Runs the pricing hooks against a sandbox that answers from the fixture below, and checks both
 * what a hook returns and which variables it sent. The cases cover a day without a full window, a
 * whole window, a missing listing, and the checkout's choice between a stored and a given
 * configuration.
 */
import { connectToSandbox, type SandboxOptions } from '@testing/connectToSandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { getPricingDatetimeParams } from './getPricingDatetimeParams';
import { useCheckoutSmartPricing } from './useCheckoutSmartPricing';
import { usePricingDetails } from './usePricingDetails';

const offer = (title: string) => ({ title, description: `${title} today` });

/** Offers by the day and by the window, so that a test can tell which one was taken. */
const details = {
  pricing_scheme: 'TIERED',
  discounts: [],
  pricing: [
    {
      title: 'Few',
      min_guests: 1,
      max_guests: 5,
      hourly_price: 50,
      full_hourly_price: 0,
      modified_price: 45.5,
    },
    {
      title: 'Many',
      min_guests: 6,
      max_guests: 9,
      hourly_price: 70,
      modified_price: 60,
      full_modified_price: 66,
    },
  ],
  // A function, since the query reads this field twice with different arguments. The window's
  // same-day offer is null while the day has one, which would expose a fallback from one to the
  // other.
  smart_pricing_display: ({ date }: { date?: string }) =>
    date
      ? { off_peak_pricing: offer('Day'), long_booking_pricing: offer('Day'), same_day_pricing: offer('Day') }
      : { long_booking_pricing: offer('Window'), same_day_pricing: null },
};

/**
 * Renders a hook inside a provider with its own sandbox, and returns the sandbox's marketplace so
 * that a test can read the requests. The options are spread last, so answers given there replace
 * the default ones entirely.
 */
async function draw<Props, Result>(
  hook: (props: Props) => Result,
  initialProps: Props,
  options?: SandboxOptions,
) {
  const { client, marketplace } = await connectToSandbox({
    answers: { pricingDetails: details },
    ...options,
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  return { marketplace, ...renderHook(hook, { initialProps, wrapper }) };
}

const zone = 'America/Los_Angeles';
/**
 * Hours are decimal: 14.5 is sent as 14:30.
 */
const evening = { selectedDate: '2031-07-04', startTime: 14.5, endTime: 17 };

test('a day has its own offers, and prices include the fee wherever it is told', async () => {
  // With a start of 0 there is no complete window, so the request carries the day alone.
  const when = getPricingDatetimeParams({ ...evening, startTime: 0 }, zone);
  const { result, marketplace } = await draw(usePricingDetails, { listingId: '1', ...when });
  await waitFor(() => expect(result.current.pricingLoading).toBe(false));

  // For Few, the full hourly price of 0 replaces 50 because 0 is not null, and 45.5 stays for want
  // of a full modified price. For Many, 66 replaces 60. The range spans the modified prices, so
  // the hourly 0 and 70 don't widen it.
  expect(result.current).toMatchObject({
    pricingScheme: 'TIERED',
    pricing: [
      { hourly_price: 0, modified_price: 45.5 },
      { hourly_price: 70, modified_price: 66 },
    ],
    priceRange: { low: 45.5, high: 66 },
    offPeakPricing: { title: 'Day' },
    longBookingPricing: { title: 'Day' },
    sameDayPricing: { title: 'Day' },
  });
  // The id was passed as the string '1' and must be sent as a number.
  expect(marketplace.requests[0]?.variables.data).toEqual({
    pool_id: 1,
    date: '2031-07-04',
    skip_service_fees: true,
  });
});

test('a window has its own offers too, and takes only the off-peak one of its day', async () => {
  const when = getPricingDatetimeParams(evening, zone);
  const { result, marketplace } = await draw(usePricingDetails, { listingId: 1, ...when });
  await waitFor(() => expect(result.current.longBookingPricing).toMatchObject({ title: 'Window' }));

  expect(result.current.offPeakPricing).toMatchObject({ title: 'Day' });
  // The window's null arrives as undefined and is not filled with the day's same-day offer.
  expect(result.current.sameDayPricing).toBeUndefined();
  // Los Angeles is seven hours behind UTC in July, hence the offset. The day is absent from this
  // input although the off-peak offer was still read for it.
  expect(marketplace.requests[0]?.variables.data).toEqual({
    pool_id: 1,
    start_datetime: '2031-07-04T14:30:00-07:00',
    end_datetime: '2031-07-04T17:00:00-07:00',
    skip_service_fees: true,
  });
});

test('without a listing nothing is asked', async () => {
  // There is nothing to wait for: with an empty id the hook must be settled on its first render.
  const { result, marketplace } = await draw(usePricingDetails, { listingId: '' });
  expect(result.current).toMatchObject({ pricing: [], discounts: [], pricingLoading: false });
  // Without prices the range is 0 to 0, whereas a bare Math.min over an empty list would give
  // Infinity.
  expect(result.current.priceRange).toEqual({ low: 0, high: 0 });
  expect(marketplace.requests).toEqual([]);
});

test.each([
  ['7', '2031-07-05'],
  ['8', '2031-07-04'],
])('the checkout of listing 7 with a stored choice for %s prices %s', async (storeListingId, day) => {
  // The two configurations differ only in their day, so the date sent tells which one was used:
  // the stored 5 July for '7', the given 4 July for '8'. The listing's id is a number here and the
  // stored one a string, so the first row also needs the conversion.
  const { marketplace } = await draw(useCheckoutSmartPricing, {
    listing: { id: 7, time_zone: zone },
    bookingConfig: evening,
    storeBookingConfig: { ...evening, selectedDate: '2031-07-05' },
    storeListingId,
  });
  await waitFor(() => expect(marketplace.requests[0]?.variables.smartPricingDate).toBe(day));
});
