/*
 * Runs the hook in a GraphQL provider against a sandbox server, and looks at two things: what the
 * hook returns and which requests have reached the server. `check` connects a new sandbox for its
 * caller and renders the hook at once, so a test changes the booking with `rerender` and counts
 * `marketplace.requests` afterwards.
 */
import { comeToFront } from '@testing/comeToFront';
import { connectToSandbox, type SandboxOptions } from '@testing/connectToSandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { usePreBookingChecks } from './usePreBookingChecks';

type Booking = Parameters<typeof usePreBookingChecks>[0];

/**
 * Hours are decimal: 13.5 is 13:30, and 24 is the midnight at the day's end, so it falls on June
 * 2nd.
 */
const booking: Booking = {
  poolId: '7',
  selectedDate: '2031-06-01',
  startTime: 13.5,
  endTime: 24,
  adults: 4,
  children: 2,
  timeZone: 'America/New_York',
};

const NOT_KNOWN = { isInstant: undefined, isReservation: undefined, loading: false };

async function check(initialProps: Booking, options?: SandboxOptions) {
  const { client, marketplace } = await connectToSandbox(options);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  return { marketplace, ...renderHook(usePreBookingChecks, { initialProps, wrapper }) };
}

test('a booking is instant when the server says so, asked anew for each party', async () => {
  // The answer hangs on the party, so an answer kept from the party before would show up as a
  // wrong value.
  const answers = {
    preBookingChecks: ({ data }: { data: { pet_guests: number } }) => ({ is_instant: data.pet_guests === 0 }),
  };
  const { result, rerender, marketplace } = await check(booking, { answers });
  await waitFor(() => expect(result.current).toMatchObject({ isInstant: true, isReservation: false }));

  rerender({ ...booking, pets: 1 });
  await waitFor(() => expect(result.current).toMatchObject({ isInstant: false, isReservation: true }));
  // The first party again. `network-only` sends a third request, though the same question has been
  // answered before.
  rerender({ ...booking });
  await waitFor(() => expect(result.current.isInstant).toBe(true));

  expect(marketplace.requests).toHaveLength(3);
  expect(marketplace.requests[1]?.variables.data).toEqual({
    pool_id: 7,
    start_datetime: '2031-06-01T13:30:00-04:00',
    // The midnight that ends the day.
    end_datetime: '2031-06-02T00:00:00-04:00',
    adult_guests: 4,
    child_guests: 2,
    infant_guests: 0,
    pet_guests: 1,
  });

  // What is known stays until the next answer comes.
  marketplace.faults.stall();
  // Coming back to the app makes the hook reload. The server is stalled, so the fourth request
  // stays open while the old answer is still shown and `loading` stays false.
  await comeToFront();
  await waitFor(() => expect(marketplace.requests).toHaveLength(4));
  expect(result.current).toMatchObject({ isInstant: true, loading: false });
});

test.each([
  ['fails', undefined],
  ['says nothing', { preBookingChecks: { is_instant: null } }],
])('a check that %s is no "no", and can be repeated', async (_what, answers) => {
  // Begins skipped, as `check` renders before a fault can be set; the first request goes out at
  // `rerender`.
  const { result, rerender, marketplace } = await check({ ...booking, skip: true }, { answers });
  if (!answers) marketplace.faults.fail({ message: 'Not now.' });
  rerender(booking);
  await waitFor(() => expect(marketplace.requests).toHaveLength(1));
  await waitFor(() => expect(result.current).toMatchObject(NOT_KNOWN));

  // `retry` asks since `isInstant` is still undefined: a null from the server is turned into
  // undefined, just like a failed request.
  result.current.retry();
  await waitFor(() => expect(marketplace.requests).toHaveLength(2));
});

// Each change is enough by itself to skip the query. A start at 0 counts as no start.
test.each([
  { startTime: 0 },
  { timeZone: undefined },
  { selectedDate: '' },
  { poolId: undefined },
  { skip: true },
])('nothing is asked with %j', async (change) => {
  const { result, marketplace } = await check({ ...booking, ...change });
  expect(result.current).toMatchObject(NOT_KNOWN);
  // Skipping holds for `retry` too, not just for the first render.
  result.current.retry();
  expect(marketplace.requests).toHaveLength(0);
});
