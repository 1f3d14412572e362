/*
 * Checks from which day a listing can be booked, first with plain data and then against a sandbox
 * marketplace. The table tests feed eight made-up days to readDaysAvailability, which needs no
 * client. The last two render the hook inside a provider for a connected client and look at the
 * requests that the sandbox has recorded. Fake timers and the simulated time zone would outlast a
 * test, so the tests that set them also put them back.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useQuery } from '@/core/graphql/hooks';
import { simulator } from '@/platform/simulator';
import { dayListingAvailabilityDetail } from './dayAvailabilityDocuments';
import { getListingTzOffset, getListingTzOffsetOn } from './getListingTzOffset';
import { spanSlots } from './spanSlots';
import { readDaysAvailability, useDaysAvailability } from './useDaysAvailability';

const provide =
  (client: GraphQLClient) =>
  ({ children }: { children: ReactNode }) => <GraphQLProvider client={client}>{children}</GraphQLProvider>;

const LOS_ANGELES = 'America/Los_Angeles';

const day = (date: number) => `2025-03-${String(date).padStart(2, '0')}`;
/** From the 1st to the 8th. */
const daysFreeOn = (...free: number[]) =>
  [1, 2, 3, 4, 5, 6, 7, 8].map((date) => ({ day: day(date), hasTimeSlots: free.includes(date) }));

// With 4, 5, 7 and 8 free and the 4th named, the slice starts at index 3 and leaves five days, the
// full 6th among them. A named day outside the list leaves all eight, yet the next day is still
// the first free one. Disabled days are gathered before the slice, so those cut off still count.
test.each([
  ['begin with the next available day', [4, 5, 7, 8], day(4), day(4), 5],
  ['begin with the first free one when the named day is full', [6], day(4), day(6), 3],
  ['are all there when none is free', [], day(4), undefined, 8],
  ['are all there when no day is named', [4, 5], undefined, undefined, 8],
  ['are all there when the named day lies beyond them', [5], day(20), day(5), 8],
])('the days %s', (_, free, named, next, length) => {
  const { days, nextAvailableDay, disabledDays } = readDaysAvailability(daysFreeOn(...free), named);
  expect(nextAvailableDay).toBe(next);
  expect(days).toHaveLength(length);
  expect(Object.keys(disabledDays)).toHaveLength(8 - free.length);
});

test.each([
  [day(3), true],
  [day(4), false],
  [undefined, false],
])('the next available day, the 4th, is later than %s: %s', (incoming, isLater) => {
  expect(readDaysAvailability(daysFreeOn(4), day(4), incoming).availableDayIsLater).toBe(isLater);
});

// Los Angeles puts its clocks forward on 9 March 2025, so the 8th and the 9th differ by an hour
// while the present stays the 1st. Brisbane has no summer time, and an empty day still yields its
// offset.
test('an offset is that of the moment, or of a day beyond the change of the clocks', () => {
  jest.useFakeTimers({ now: new Date('2025-03-01T12:00:00Z') });
  expect(getListingTzOffset(LOS_ANGELES)).toBe('-08:00');
  expect(getListingTzOffsetOn(LOS_ANGELES, day(8))).toBe('-08:00');
  expect(getListingTzOffsetOn(LOS_ANGELES, day(9))).toBe('-07:00');
  expect(getListingTzOffsetOn('Australia/Brisbane', '')).toBe('+10:00');
  jest.useRealTimers();
});

test('the days begin with the listing’s own today', async () => {
  // These zones lie 25 hours apart, at UTC+14 and UTC-11, so their calendar days differ at any
  // moment. A range begun with the device's day could not pass by chance.
  const [ahead, behind] = ['Pacific/Kiritimati', 'Pacific/Pago_Pago'];
  simulator.set({ timeZone: ahead });
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  renderHook(() => useDaysAvailability({ listing: { id: 1, time_zone: behind } }), {
    wrapper: provide(client),
  });
  const findAsked = () =>
    marketplace.requests.find(({ operationName }) => operationName === 'dailyListingAvailabilitySummary');
  await waitFor(() => expect(findAsked()).toBeDefined());
  simulator.set({ timeZone: undefined });
  expect(findAsked()?.variables.input).toMatchObject({ from: toDayInZone(Date.now(), behind) });
});

test('a listing’s next free day has time for its shortest booking', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  const { result, rerender } = renderHook(
    () => {
      const listing = { id: 1, time_zone: LOS_ANGELES, availability_window: 20 };
      const { days, nextAvailableDay = '' } = useDaysAvailability({ listing });
      const offset = getListingTzOffsetOn(LOS_ANGELES, nextAvailableDay);
      const { data } = useQuery(dayListingAvailabilityDetail, {
        variables: { input: { listingId: 1, day: nextAvailableDay, offset } },
        skip: !nextAvailableDay,
      });
      const answer = data?.dailyListingAvailabilityDetail;
      return { days, nextAvailableDay, slots: answer && 'timeSlots' in answer ? answer.timeSlots : [] };
    },
    { wrapper: provide(client) },
  );
  // The detail query is skipped until the summary names a day, so the slots stay empty through
  // both round trips.
  await waitFor(() => expect(spanSlots(result.current.slots, 1).length).toBeGreaterThan(0));
  rerender({});

  expect(result.current.days[0]).toMatchObject({ day: result.current.nextAvailableDay, hasTimeSlots: true });
  // The listing is a new object on each render. One summary and one detail request after the
  // rerender show that this asks nothing again.
  expect(marketplace.requests.filter(({ operationName }) => operationName?.startsWith('daily'))).toHaveLength(
    2,
  );
});
