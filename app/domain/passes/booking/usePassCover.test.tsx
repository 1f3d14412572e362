/*
 * Checks what usePassCover returns when the server cannot be asked: an estimate at first, and
 * after the failure only an estimate of 0 hours.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { usePassCover } from './usePassCover';

const weekdays = {
  enabledForWeekends: false,
  enabledForHolidays: true,
  eligibleDays: ['WEDNESDAY' as const],
};
const guestPass = { id: '31', hoursLeft: 5, end: '2031-08-01T10:00:00Z', pass: weekdays };

// July 9, 2031 is a Wednesday, so the estimate of 2 hours is withdrawn once the request fails. The
// Saturday is ruled out by the pass itself, so its 0 stays.
test.each([
  ['a Wednesday, on which it may be used up', '2031-07-09', 2, undefined],
  ['a Saturday, which it is never for', '2031-07-12', 0, { hours: 0, reasons: [] }],
])('without an answer, a pass promises no hours on %s', async (_, selectedDate, hours, expected) => {
  const { client, marketplace } = await connectToSandbox();
  marketplace.faults.fail({ operation: 'guestPassPricing' });
  const bookingConfig = { selectedDate, startTime: 10, endTime: 12 };
  const { result } = renderHook(
    () => usePassCover({ guestPass, bookingConfig, listingTimezone: 'Australia/Sydney' }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <GraphQLProvider client={client}>{children}</GraphQLProvider>
      ),
    },
  );
  expect(result.current).toEqual({ hours, reasons: [] });
  // For the Saturday the result is the same before and after, so without this wait the case could
  // pass before anything was asked.
  await waitFor(() => expect(marketplace.requests.length).toBeGreaterThan(0));
  await waitFor(() => expect(result.current).toEqual(expected));
});
