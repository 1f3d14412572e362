/*
 * Checks what a pass checkout sends to analytics, and that a failed send does no harm. Only
 * SegmentService.track and the logger are replaced, so prices, region and payment platform pass
 * through the real code on their way to the event.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import type { PassLineItems } from '@/domain/passes/guestPassDocuments';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { trackPassCheckoutResult } from './trackPassCheckoutResult';

const line = { is_discount: false, is_subtotal: false, is_total: false, subtitle: null };
/**
 * Holds two notations: the numbers are cents, while the lines carry written amounts with a
 * currency, a thousands comma or a minus sign to be parsed.
 */
const pricingSummary = {
  totalPrice: { amount: 10850, currencyCode: 'AUD' },
  guestFee: 850,
  hostFee: 1200,
  displaySections: [
    {
      lines: [
        { ...line, title: 'Subtotal', amount: 'AUD $1,120.50', is_subtotal: true },
        { ...line, title: 'Offer', amount: '-$20', is_discount: true },
      ],
    },
  ],
} as PassLineItems;

const listing = { id: '12', title: 'Bondi Lagoon', country_code: 'AU', state: 'NSW', city: 'Bondi Beach' };

// Keeps one test's replaced methods from leaking into the next.
afterEach(() => jest.restoreAllMocks());

test('a purchase is tracked in the main unit of its region', async () => {
  const track = jest.spyOn(SegmentService, 'track').mockResolvedValue();
  const purchase = { isSuccessfullySubmitted: true, listing, pricingSummary };
  await trackPassCheckoutResult({
    ...purchase,
    type: 'success',
    selectedPaymentMethod: { id: GOOGLE_PAY_ID },
  });

  // 10850 cents become 108.5, and the fees (850 + 1200) / 100 = 20.5. The discount "-$20" is
  // expected without its sign.
  const amounts = { totalPrice: 108.5, subtotal: 1120.5, discount: 20, totalFeesToBeCollected: 20.5 };
  expect(track.mock.calls).toEqual([
    [
      'UserBookingSubmittedSuccess',
      expect.objectContaining({
        ...amounts,
        af_revenue: 108.5,
        currency: 'AUD',
        listingCityMetaFormat: 'bondibeach',
        paymentMethodDetails: expect.objectContaining({ paymentPlatformType: 'GooglePay' }),
        products: [expect.objectContaining({ url: `${config.WEB_URL_AU}pooldetails/12` })],
      }),
    ],
  ]);
});

test('a failure to track stays quiet', async () => {
  jest.spyOn(SegmentService, 'track').mockRejectedValue(new Error('offline'));
  const report = jest.spyOn(Logger, 'ddReport').mockReturnValue();
  // track rejects here, yet this await must resolve; a rejection would fail the test.
  await trackPassCheckoutResult({ type: 'failure', isSuccessfullySubmitted: false, listing });
  expect(report).toHaveBeenCalledTimes(1);
});
