/*
 * Checks what is reported of the promo code and the listing's own deal when a booking succeeds.
 * The booking uses a 20 percent code whose name varies, while the listing features SPLASH20 with a
 * varying end date.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { trackBookingSubmitted } from './trackBookingSubmitted';

const promoCode = { id: '4', discountType: 'percent', discountValue: null, discountPercent: 20 } as const;

// The first row reads a time without a zone as UTC. The second cannot be read as a date, yet the
// deal still counts and just loses its expiry. The third has another code, so there is no deal.
test.each([
  [
    'SPLASH20',
    '2031-07-04 10:00:00',
    { hasDeal: true, amountOff: '20', expireDate: '2031-07-04T10:00:00.000Z' },
  ],
  ['SPLASH20', 'soon', { hasDeal: true, expireDate: undefined }],
  ['OTHER', '2031-07-04 10:00:00', { hasDeal: false }],
])(
  'a booking with the code %s, while the listing has one until %s, is reported',
  async (name, redeem_by, deal) => {
    const track = jest.spyOn(SegmentService, 'track');
    const featured_promo_code = { promo_code: 'SPLASH20', percent_off: 20, redeem_by };
    const submission = {
      listing: { id: '12', country_code: 'US', featured_promo_code } as BookedListing,
      choices: { ...checkoutStore.getInitialState(), promoCode: { ...promoCode, name } },
      isWallet: false,
      startedAt: Date.now(),
    };
    const outcome = { isSuccessfullySubmitted: true, bookingId: 77, type: 'success' } as const;
    await trackBookingSubmitted(submission, outcome, { isNewPayment: false });
    expect(track).toHaveBeenLastCalledWith(
      'UserBookingSubmittedSuccess',
      expect.objectContaining({ order_id: '77', coupon: name, discount: 20, ...deal }),
    );
  },
);
