/*
 * Checks the attributes that events carry for a guest pass, a pass on a listing and a booking. The
 * fixtures hold only some fields and are cast to the full types, and toMatchObject compares just
 * the keys named, so a change to another attribute goes unnoticed here.
 */
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import {
  getBookingPassTrackingAttributes,
  getGuestPassTrackingAttributes,
  getListingPassGuestTrackingAttributes,
  mapPassTypeToTracking,
} from './passAttributes';

/**
 * createdAt carries no zone; the first test expects it to be read as UTC.
 */
const guestPass = {
  id: '31',
  passId: '7',
  state: 'CANCELED',
  createdAt: '2031-07-04 10:00:00',
  cancelReason: null,
  autoRenewState: 'DISABLED',
  pass: { id: '7', type: 'WEEKDAY', listingId: 12 },
} as GuestPass;

test('a guest pass is described by itself, or by the pass it is given', () => {
  expect(getGuestPassTrackingAttributes(guestPass)).toMatchObject({
    passId: 7,
    userPassId: 31,
    passType: 'Weekday',
    listingId: '12',
    canceled: true,
    canceledReason: undefined,
    createdAt: '2031-07-04T10:00:00.000Z',
    hasAutorenewOn: false,
  });
  // Differs from the nested pass in id, type and listing, so each expected value shows which of
  // the two was read.
  const other = { id: '8', type: 'ALL_ACCESS', listingId: 13 } as HostPassV2;
  expect(getGuestPassTrackingAttributes(guestPass, other)).toMatchObject({
    passId: 8,
    passType: 'AllAccess',
    listingId: '13',
  });
});

test.each([
  [{ monthlyPriceWithFees: 40 }, '4000'],
  [{ monthlyPriceNoFees: 19.5 }, '1950'],
  // Times 100, this is 1998.9999999999998.
  [{ discountedMonthlyPriceWithFees: 19.99, monthlyPriceWithFees: 40 }, '1999'],
])('the price of %j is tracked as %s cents', (prices, passPrice) => {
  // VIP_ACCESS has no entry among the tracked types, hence the undefined passType below.
  const pass = { id: '5', active: true, type: 'VIP_ACCESS', ...prices } as ListingPass;
  expect(getListingPassGuestTrackingAttributes(pass, { id: '12', country_code: 'AU' })).toMatchObject({
    passPrice,
    passCurrencyCode: 'AUD',
    coverImageURL: '',
    passType: undefined,
  });
});

// Without a pass id the total plays no part: 12.5 is "Partial" in one row and "False" in the next.
test.each([
  [{ guest_pass_id: 31, reservation_price_total: 0 }, 'True'],
  [{ guest_pass_id: 31, reservation_price_total: 12.5 }, 'Partial'],
  [{ reservation_price_total: 12.5 }, 'False'],
  [undefined, 'False'],
])('the booking %j is paid with the pass: %s', (booking, bookingWithPass) => {
  expect(getBookingPassTrackingAttributes(booking, guestPass)).toMatchObject({ bookingWithPass });
});

test('the older kinds have names of their own', () => {
  expect((['ANYTIME', 'FIXED_HOURS', undefined] as const).map(mapPassTypeToTracking)).toEqual([
    'AllAccess',
    undefined,
    undefined,
  ]);
});
