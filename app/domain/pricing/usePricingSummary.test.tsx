/*
 * Mounts the price hook against a sandbox marketplace and checks which query it sends, with what
 * input, and how it reads the answer. `price` connects, renders the hook and hands back the
 * request log, and tests then change props through `rerender` and wait for the result to settle
 * before they judge it. The later tables skip the hook and call the two input builders directly,
 * since an undefined input is what makes the hook skip its query.
 */
import { connectToSandbox, type SandboxOptions } from '@testing/connectToSandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { formatISO } from 'date-fns/formatISO';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { listingById } from '../../../sandbox/data/lookups';
import { toPrivateInput, toPublicInput } from './summaryInputs';
import { usePricingSummary } from './usePricingSummary';

type Options = Parameters<typeof usePricingSummary>[0];

/**
 * Hours are decimal: 9.5 is 09:30, and 24 is the midnight that ends the day, so `common` expects
 * an end at 00:00 on 2 June.
 */
const visit = { selectedDate: '2031-06-01', startTime: 9.5, endTime: 24, adults: 4, children: 2, pets: 1 };
/**
 * Holds the user-only fields even for the visitor test, which can thus show that they are left
 * out.
 */
const booking: Options = {
  listingId: '1',
  listingTimezone: 'America/New_York',
  bookingConfig: visit,
  amenityIds: ['8'],
  promoCodeId: '3',
  usingKlarna: true,
  useCredits: true,
  guestPassId: 5,
  customPrice: 120,
  displayFees: false,
};

async function price(initialProps: Options, options?: SandboxOptions) {
  const { client, marketplace } = await connectToSandbox(options);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  // The pattern has no end anchor, so it counts both `pricingSummary` and `pricingSummaryPublic`.
  // It filters anew at each call, so requests sent later are seen.
  const asked = () =>
    marketplace.requests.filter(({ operationName }) => /^pricingSummary/.test(operationName ?? ''));
  // A second mount shares the first one's client, and so any cache that client keeps.
  const open = () => renderHook(usePricingSummary, { initialProps, wrapper });
  return { marketplace, asked, openAgain: open, ...open() };
}

/** The app writes an instant with the device's offset, and the test runs anywhere. */
const at = (instant: string) => formatISO(new Date(instant));

/**
 * What both queries must send for `booking`. Fees are shown although `displayFees` is false,
 * because that wish counts only for a host.
 */
const common = {
  pool_id: 1,
  include_display_sections: true,
  pool_premium_amenity_ids: ['8'],
  adult_guests: 4,
  child_guests: 2,
  infant_guests: 0,
  pet_guests: 1,
  host_discount: 0,
  display_fees: true,
  display_for_host: false,
  start_datetime: at('2031-06-01T09:30-04:00'),
  end_datetime: at('2031-06-02T00:00-04:00'),
};

test('a visitor asks without what only a user has', async () => {
  const { result, asked, rerender } = await price(booking);
  await waitFor(() => expect(result.current.subtotal).toBeGreaterThan(0));
  expect(result.current.sections.length).toBeGreaterThan(0);

  // An equal copy of `visit` must not ask again; the new `refreshKey` must. That makes two
  // requests in all.
  rerender({ ...booking, bookingConfig: { ...visit } });
  rerender({ ...booking, refreshKey: 1 });
  await waitFor(() => expect(asked()).toHaveLength(2));
  await waitFor(() => expect(result.current.loading).toBe(false));

  expect(asked()[0]?.operationName).toBe('pricingSummaryPublic');
  // `toEqual` fails on an extra field that has a value, so a promo code or credits sent for a
  // visitor would show up here.
  expect(asked()[0]?.variables.data).toEqual(common);
});

test('a guest asks with their code, credits, pass and way to pay', async () => {
  // The two amounts differ so that the source of `subtotal` can be told: with `display_full_price`
  // a guest sees 95.5, and a host still sees 80.
  const answers = {
    pricingSummary: () => ({ ...emptySummary, subtotal: 80, guest_price: 95.5, display_full_price: true }),
  };
  const { result, asked, rerender } = await price(booking, { as: 'guest', answers });
  await waitFor(() => expect(result.current).toMatchObject({ subtotal: 95.5, guestTotal: 95.5 }));
  expect(asked()[0]).toMatchObject({
    operationName: 'pricingSummary',
    variables: {
      data: {
        ...common,
        promo_code_id: '3',
        use_credits: true,
        use_klarna: true,
        guest_pass_id: 5,
        special_offer_price: 120,
      },
    },
  });

  rerender({ ...booking, isHost: true });
  await waitFor(() => expect(result.current).toMatchObject({ subtotal: 80, loading: false }));
});

test('whoever opens a price again sees what the host has changed', async () => {
  const { result, marketplace, unmount, openAgain } = await price(booking);
  await waitFor(() => expect(result.current.isPriced).toBe(true));
  const former = result.current.guestTotal;
  unmount();
  // Changed between the two mounts, so a total kept from the first one would equal `former` and
  // fail the last check.
  listingById(marketplace.world, 1).dayPrices = { [visit.selectedDate]: 50 };
  const { result: later } = openAgain();
  await waitFor(() => expect(later.current.isPriced).toBe(true));
  expect(later.current.guestTotal).toBeGreaterThan(former);
});

test('a failure leaves no price', async () => {
  // Starts skipped, so that the fault is in place before the first request goes out.
  const { result, marketplace, rerender } = await price({ ...booking, skip: true });
  marketplace.faults.fail({ message: 'Not now.' });
  rerender(booking);
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, subtotal: 0, sections: [] }));
});

// A start of 0 counts as none. Each row spoils one thing in an otherwise complete booking.
test.each<[string, Partial<Options>]>([
  ['no start', { bookingConfig: { ...visit, startTime: 0 } }],
  ['no day', { bookingConfig: { ...visit, selectedDate: '' } }],
  ['no listing', { listingId: undefined }],
  ['no wish', { skip: true }],
])('with %s there is nothing to ask', (_, change) => {
  expect(toPublicInput({ ...booking, ...change }, false)).toBeUndefined();
  expect(toPrivateInput({ ...booking, ...change }, false)).toBeUndefined();
});

const guests = { include_lifeguard_in_calculations: true, include_monitor_in_calculations: false };
const hosts = { include_lifeguard_in_calculations: false, include_monitor_in_calculations: true };

test.each([
  ['as it was booked, for the guest', { forDisplayOnly: true }, { booking_id: 9, ...guests }],
  ['as it was booked, for the host', { forDisplayOnly: true, isHost: true }, { booking_id: 9, ...hosts }],
  ['as it would change', { includePendingChanges: true }, { booking_id: 9, include_pending_change: true }],
])('a booking %s is priced without a day', (_, change, expected) => {
  // Only `bookingId` is given, and its text '9' becomes the number 9. `toMatchObject` overlooks
  // further fields, hence the separate check that no start is sent.
  const input = toPrivateInput({ bookingId: '9', ...change }, false);
  expect(input).toMatchObject(expected);
  expect(input).not.toHaveProperty('start_datetime');
});

// Fees are hidden in one case only: a host with `displayFees` false and no all-in prices. The last
// row leaves `displayFees` undefined, which shows them.
test.each([
  [{ isHost: false, displayFees: false }, false, true],
  [{ isHost: true, displayFees: false }, false, false],
  [{ isHost: true, displayFees: false }, true, true],
  [{ isHost: true }, false, true],
])('%j with all-in prices %p: fees are shown %p', (change, isInAllIn, shown) => {
  expect(toPrivateInput({ ...booking, displayFees: undefined, ...change }, isInAllIn)?.display_fees).toBe(
    shown,
  );
});

/**
 * Declared below its use, which works because the answer function runs only after the module has
 * loaded.
 */
const emptySummary = {
  host_earnings: 0,
  display_sections: [],
  reservation_discounts: [],
  klarna_eligible: false,
};
