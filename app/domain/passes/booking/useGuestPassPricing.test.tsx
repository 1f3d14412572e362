/*
 * Runs useGuestPassPricing against a sandbox server and checks both what it sends and what it
 * makes of the answer. Rerendering with a changed request shows when an earlier answer stands in,
 * and when it must not. The sandbox records its requests, which proves that a skipped query sent
 * nothing.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useGuestPassPricing } from './useGuestPassPricing';

type Request = Parameters<typeof useGuestPassPricing>[0];

const bookingConfig = { selectedDate: '2031-07-04', startTime: 9, endTime: 11.5, adults: 3, pets: 1 };
const request: Request = {
  bookingConfig,
  amenities: [
    { id: '4', price_type: 'Flat' },
    { id: '5', price_type: 'PerGuest' },
    { id: '6', price_type: 'PerHour' },
  ],
  guestPassId: '31',
  listingTimezone: 'Australia/Sydney',
};
/**
 * The null matters: guests count as covered only when isOverMaxGuest is exactly false, so this
 * answer leaves them uncovered.
 */
const partly = {
  __typename: 'GetGuestPassPricingResponse',
  pricingStatus: 'PartiallyCovered',
  isOverMaxGuest: null,
  isIneligibleDay: false,
  includedMinutes: 90,
};

async function price(initialProps: Request, answer: object = partly) {
  const { client, marketplace } = await connectToSandbox({ answers: { guestPassPricing: answer } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  return { marketplace, ...renderHook(useGuestPassPricing, { initialProps, wrapper }) };
}

// Sydney is ten hours ahead of UTC in July, so 9:00 there is 23:00 UTC on the day before, and
// 11.5, or 11:30, is 01:30 UTC.
test("asks by the listing's clocks, and the last answer stands in while there is nothing to ask", async () => {
  const { result, rerender, marketplace } = await price(request);
  expect(result.current).toMatchObject({ loading: true, coverage: undefined });

  const coverage = {
    status: 'PartiallyCovered',
    isGuestsCovered: false,
    isDayCovered: true,
    includedMinutes: 90,
  };
  await waitFor(() => expect(result.current).toMatchObject({ coverage }));
  const [asked] = marketplace.requests.map(({ variables }) => variables.input as Record<string, string>);
  const { from, to, ...input } = asked ?? {};
  expect([from, to].map((time) => new Date(`${time}`).toISOString())).toEqual([
    '2031-07-03T23:00:00.000Z',
    '2031-07-04T01:30:00.000Z',
  ]);
  // The amenity per guest goes with the flat ones. Fields that are undefined, such as the
  // children, do not count in toEqual.
  expect(input).toEqual({
    guestPassId: '31',
    adultGuests: 3,
    petGuests: 1,
    flatPremiumAmenityIds: ['4', '5'],
    hourlyPremiumAmenityIds: ['6'],
  });

  // An end of 0 means that none is chosen, so the query is skipped and the stored answer shows
  // without loading.
  rerender({ ...request, bookingConfig: { ...bookingConfig, endTime: 0 } });
  expect(result.current).toMatchObject({ coverage, loading: false });
  // The stored answer belongs to pass 31 and must not speak for another.
  rerender({ ...request, bookingConfig: { ...bookingConfig, endTime: 0 }, guestPassId: '32' });
  expect(result.current.coverage).toBeUndefined();
  expect(marketplace.requests).toHaveLength(1);
});

// An error from the server arrives as data and not as a failed request, so it is read as coverage
// with the status NotCovered.
test('a refusal does not count as covered', async () => {
  const { result } = await price(request, { __typename: 'PassNotFound', message: 'Gone.' });
  await waitFor(() => expect(result.current.coverage?.status).toBe('NotCovered'));
});

test('what was said of a former visit ends with the failure that leaves the next one open', async () => {
  const { result, rerender, marketplace } = await price(request);
  await waitFor(() => expect(result.current.coverage).toBeDefined());
  // Set only after the first answer has arrived, so that there is one in the store for the failure
  // to overrule.
  marketplace.faults.fail({ operation: 'guestPassPricing' });
  rerender({ ...request, bookingConfig: { ...bookingConfig, endTime: 13 } });
  // While the new end time is being asked about, the 90 minutes of the former visit still stand
  // in.
  expect(result.current).toMatchObject({ loading: true, coverage: { includedMinutes: 90 } });
  await waitFor(() => expect(result.current).toMatchObject({ hasFailed: true, coverage: undefined }));
});
