/*
 * Builds one analytics event out of a finished purchase and sends it. The type picks the event
 * name and a describer; the fields common to both outcomes come first, then the caller's details,
 * then what the describer adds. The send is awaited and followed by a flush, so the promise
 * settles after both.
 */
import { findCover } from '@/components/image/findCover';
import { metaFormatters } from '@/components/utils/address/metaFormatters';
import { ContentType, PaymentPlatformType } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from './pseudoSources';

type SoldListing = {
  id: string;
  title?: string | null;
  city?: string | null;
  state?: string | null;
  country_code?: string | null;
  images?: readonly { url?: string | null; cover?: boolean | null }[] | null;
  listingType?: { name: string } | null;
};

/**
 * The type decides which optional parts are read: the reasons go out with a failure, while method
 * and successDetails count for a success alone. Details go out with both.
 */
type Purchase = {
  type: 'success' | 'failure';
  listing: SoldListing;
  /** In the main unit of the listing's currency. */
  price: number;
  method?: CheckoutPaymentMethod | null;
  coupon?: string;
  unSuccessfullySubmittedReasons?: string[];
  /** What only this kind of purchase has to tell. */
  details: object;
  /** The same, where it succeeded. */
  successDetails: object;
};

const WALLETS: Partial<Record<string, PaymentPlatformType>> = {
  [APPLE_PAY_ID]: PaymentPlatformType.ApplePay,
  [GOOGLE_PAY_ID]: PaymentPlatformType.GooglePay,
};

/**
 * A wallet is reported as its platform, another method by its own type, and no method as
 * undefined. sendPurchase does not add this itself, so it has to come in through the details.
 */
export const getPaymentPlatform = (method?: CheckoutPaymentMethod | null) =>
  method ? (WALLETS[method.id] ?? method.type) : undefined;

/**
 * One listing is one product of quantity 1, so the price stands unchanged as total, totalPrice and
 * value: 25 gives 25 in each. Without a coupon the product carries an empty string.
 */
async function describePurchase({ listing, price, coupon = '' }: Purchase) {
  const region = Localization(listing.country_code);
  const currency = region.getCurrency();
  const category = listing.listingType?.name ?? '';
  return {
    affiliation: 'Lagunex',
    category,
    checkoutId: await getCheckoutId(),
    currency,
    listingId: listing.id,
    name: listing.title,
    products: [
      {
        coupon,
        imageUrl: findCover(listing.images)?.url,
        name: listing.title,
        price,
        productId: listing.id,
        quantity: 1,
        url: `${region.getValuesFromRegion().webUrl}pooldetails/${listing.id}`,
        category,
        currency,
      },
    ],
    shipping: 0,
    tax: 0,
    total: price,
    totalPrice: price,
    value: price,
    isMultiDip: false,
  };
}

const describeFailure = ({ listing, unSuccessfullySubmittedReasons }: Purchase) => ({
  listingCoverPhotoURL: findCover(listing.images)?.url,
  listingCity: listing.city,
  listingState: listing.state,
  listingTitle: listing.title,
  globalListingType: mapListingTypeToTrackingProperty(listing.listingType?.name),
  unSuccessfullySubmittedReasons,
});

/**
 * The location goes out twice, as the listing has it and in the form that metaFormatters gives.
 * successDetails are spread last and so replace a field of the same name.
 */
function describeSuccess({ listing, price, method, successDetails }: Purchase) {
  const { country_code: country, city, state } = listing;
  // Without a postal code both zip fields start from an empty string.
  const postalCode = method?.postalCode ?? '';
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
    ...successDetails,
  };
}

/**
 * The keys match Purchase's type, so a new kind of outcome needs its entry here.
 */
const EVENTS = {
  success: { name: 'UserBookingSubmittedSuccess', describe: describeSuccess },
  failure: { name: 'UserBookingSubmittedFailure', describe: describeFailure },
};

/** Tells analytics and the ad networks how a purchase at a listing ended, of a booking or of a pass. */
export async function sendPurchase(purchase: Purchase) {
  const { name, describe } = EVENTS[purchase.type];
  // Later spreads win: details can replace a common field, and the describer can replace both.
  await SegmentService.track(name, {
    ...(await describePurchase(purchase)),
    ...purchase.details,
    ...describe(purchase),
  });
  await SegmentService.client?.flush();
}
