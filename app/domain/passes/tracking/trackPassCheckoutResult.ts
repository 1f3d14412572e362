import { metaFormatters } from '@/components/utils/address/metaFormatters';
import { ContentType, PaymentPlatformType, Type } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';
import type { PassLineItems } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { mapPassTypeToTracking } from './passAttributes';
import type { TrackedPassListing } from './TrackedPassListing';

type Purchase = {
  type: 'success' | 'failure';
  isSuccessfullySubmitted: boolean;
  unSuccessfullySubmittedReasons?: string[];
  /** The pass bought. */
  guestPass?: GuestPass | null;
  selectedPaymentMethod?: CheckoutPaymentMethod | null;
  listing: TrackedPassListing;
  pricingSummary?: PassLineItems | null;
  searchId?: string;
};

const WALLETS: Record<string, string> = {
  [APPLE_PAY_ID]: PaymentPlatformType.ApplePay,
  [GOOGLE_PAY_ID]: PaymentPlatformType.GooglePay,
};

const fromCents = (amount?: number | null) => (amount ?? 0) / 100;

/** The lines' own amounts are texts in the main unit, as the guest reads them. */
function readPrices({ listing, pricingSummary }: Purchase) {
  const { parseCurrency } = Localization(listing.country_code);
  const lines = pricingSummary?.displaySections[0]?.lines ?? [];
  const price = fromCents(pricingSummary?.totalPrice.amount);
  const [guestFee, hostFee] = [pricingSummary?.guestFee ?? 0, pricingSummary?.hostFee ?? 0];
  return {
    price,
    subtotal: parseCurrency(lines.find((line) => line.is_subtotal)?.amount),
    discount: parseCurrency(lines.find((line) => line.is_discount)?.amount),
    hostFee: fromCents(hostFee),
    guestFee: fromCents(guestFee),
    totalFeesToBeCollected: fromCents(guestFee + hostFee),
  };
}

async function describePurchase(purchase: Purchase) {
  const { listing, selectedPaymentMethod: method } = purchase;
  const region = Localization(listing.country_code);
  const currency = region.getCurrency();
  const category = listing.listingType?.name ?? '';
  const { price, ...amounts } = readPrices(purchase);

  return {
    affiliation: 'Lagunex',
    category,
    checkoutId: await getCheckoutId(),
    currency,
    isSuccessfullySubmitted: purchase.isSuccessfullySubmitted,
    listingId: listing.id,
    name: listing.title,
    paymentMethodDetails: {
      isNewPaymentId: false,
      paymentId: method && String(method.id),
      paymentPlatformType: method && (WALLETS[method.id] ?? method.type),
    },
    products: [
      {
        coupon: '',
        imageUrl: listing.images?.[0]?.url,
        name: listing.title,
        price,
        productId: listing.id,
        quantity: 1,
        url: `${region.getValuesFromRegion().webUrl}pooldetails/${listing.id}`,
        category,
        currency,
      },
    ],
    searchId: purchase.searchId,
    shipping: 0,
    tax: 0,
    timeToResultSeconds: 0,
    total: price,
    totalPrice: price,
    value: price,
    ...amounts,
    isMultiDip: false,
    bookingId: '',
    purchaseType: Type.Pass,
  };
}

const describeFailure = ({ listing, unSuccessfullySubmittedReasons }: Purchase) => ({
  listingCoverPhotoURL: listing.images?.[0]?.url,
  listingCity: listing.city,
  listingState: listing.state,
  listingTitle: listing.title,
  globalListingType: mapListingTypeToTrackingProperty(listing.listingType?.name),
  unSuccessfullySubmittedReasons,
});

function describeSuccess(purchase: Purchase) {
  const { listing, selectedPaymentMethod, guestPass } = purchase;
  const { country_code: country, city, state } = listing;
  const { price } = readPrices(purchase);
  const postalCode = selectedPaymentMethod?.postalCode ?? '';
  return {
    revenue: price,
    af_revenue: price,
    af_currency: Localization(country).getCurrency(),
    city,
    country: countryCodeToCountryName(country),
    region: state,
    content_ids: Number(listing.id),
    content_type: ContentType.Destination,
    listingCountryCode: metaFormatters.getCountryCode(country),
    listingStateMetaFormat: metaFormatters.getState(state),
    listingCityMetaFormat: metaFormatters.getCity(city),
    billingZipCode: postalCode,
    billingZipCodeMetaFormat: metaFormatters.getPostalCode(postalCode, country),
    passId: guestPass ? Number(guestPass.pass.id) : undefined,
    passType: mapPassTypeToTracking(guestPass?.pass.type),
    userPassId: guestPass?.userId,
  };
}

const EVENTS = {
  success: { name: 'UserBookingSubmittedSuccess', describe: describeSuccess },
  failure: { name: 'UserBookingSubmittedFailure', describe: describeFailure },
};

/** Nobody waits for it, and a failure is only reported. */
export async function trackPassCheckoutResult(purchase: Purchase) {
  try {
    const { name, describe } = EVENTS[purchase.type];
    await SegmentService.track(name, { ...(await describePurchase(purchase)), ...describe(purchase) });
    await SegmentService.client?.flush();
  } catch (error) {
    Logger.ddReport(error);
  }
}
