/*
 * Translates guest passes, host passes, listing rows and bookings into the flat attributes of
 * analytics events. Each source has its own builder, and they share the maps to the plan's enums
 * and the helpers for dates and page addresses. Throughout, passId leaves as a number and
 * listingId as text, whichever form they came in. A kind of pass that the plan doesn't know
 * becomes undefined and doesn't stop the event.
 */
import { findCover } from '@/components/image/findCover';
import { readIso } from '@/components/utils/time/readTime';
import {
  BookingWithPass,
  PassDiscountType,
  PassholderStatus,
  PassState,
  PassType,
} from '@/core/analytics/plan/enums';
import {
  GuestPassAutoRenewState,
  GuestPassState,
  type PassesType,
  type PassType as SoldPassType,
} from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import { userStore } from '@/core/stores/userStore';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { listingPassTitle } from '@/domain/passes/listingPassTitle';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import {
  listingPassMonthlyPriceNoFees,
  listingPassMonthlyPriceWithFees,
} from '@/domain/passes/prices/listingPassPrices';

// How every event that concerns a pass describes it.

/** The plan knows the three oldest kinds only. */
const TRACKED_TYPES: Partial<Record<SoldPassType | PassesType, PassType>> = {
  ALL_ACCESS: PassType.AllAccess,
  ANYTIME: PassType.AllAccess,
  EARLY_BIRD: PassType.EarlyBird,
  WEEKDAY: PassType.Weekday,
};

/**
 * For host passes, which have a state of their own. A row of the listing page has just an active
 * flag and chooses between Active and Inactive itself.
 */
const TRACKED_STATES = {
  ACTIVE: PassState.Active,
  DRAFT: PassState.Draft,
  INACTIVE: PassState.Inactive,
} as const;

const TRACKED_DISCOUNTS = { FIXED: PassDiscountType.Fixed, PERCENTAGE: PassDiscountType.Percentage } as const;

/**
 * An absent type and one without an entry in the map both give undefined.
 */
export const mapPassTypeToTracking = (type?: SoldPassType | PassesType | null) =>
  type ? TRACKED_TYPES[type] : undefined;

/**
 * toISOString throws on an invalid date, so a text that can't be read is caught first, as NaN.
 * "2031-07-04 10:00:00" becomes "2031-07-04T10:00:00.000Z".
 */
function utcText(date: string) {
  const instant = readIso(date);
  return Number.isNaN(instant) ? undefined : new Date(instant).toISOString();
}

/**
 * The path is joined straight on, so webUrl has to end with a slash.
 */
const pageAddress = (listingId: string | number) =>
  `${Localization().getValuesFromRegion().webUrl}pooldetails/${listingId}`;

/**
 * A pass handed in replaces the nested one for passId, type and listing together; everything else
 * comes from the guest pass. The passholder status follows isActive while canceled follows state,
 * so neither can be worked out from the other.
 */
export function getGuestPassTrackingAttributes(guestPass: GuestPass, pass?: HostPassV2 | null) {
  const { listingId, type } = pass ?? guestPass.pass;
  return {
    end: guestPass.end,
    start: guestPass.start,
    isLegacy: guestPass.isLegacy,
    passholderStatus: guestPass.isActive ? PassholderStatus.Active : PassholderStatus.Expired,
    passholderUserId: guestPass.userId,
    passId: Number(pass?.id ?? guestPass.passId),
    passType: mapPassTypeToTracking(type),
    userPassId: Number(guestPass.id),
    canceled: guestPass.state === GuestPassState.CANCELED,
    canceledReason: guestPass.cancelReason ?? undefined,
    createdAt: utcText(guestPass.createdAt),
    id: guestPass.id,
    listingId: String(listingId),
    hasAutorenewOn: guestPass.autoRenewState === GuestPassAutoRenewState.ENABLED,
  };
}

/**
 * Just the fields read below, so listings of different shapes fit. country_code decides the
 * currency: AU gives AUD.
 */
type SellingListing = {
  id: string;
  title?: string | null;
  country_code?: string | null;
  images?: readonly { url?: string | null; cover?: boolean | null }[] | null;
};

/** Of a row of the listing page, as its guest sees it. */
export function getListingPassGuestTrackingAttributes(pass: ListingPass, listing: SellingListing) {
  const { images } = listing;
  // With || a price of 0 falls through too, not only a missing one.
  const price = listingPassMonthlyPriceWithFees(pass) || listingPassMonthlyPriceNoFees(pass);
  // What a row doesn't carry is sent as null, undefined or empty, so the keys stay the same as for
  // a host's pass. The price goes out in cents and needs the rounding: 100 * 19.99 is
  // 1998.9999999999998, sent as "1999".
  return {
    listingId: String(listing.id),
    listingTitle: listing.title,
    listingURL: pageAddress(listing.id),
    coverImageURL: findCover(images)?.url ?? '',
    passAvailableTimes: [],
    passBlackoutDays: null,
    passCreatedAt: new Date().toISOString(),
    passCurrencyCode: Localization(listing.country_code).getCurrency(),
    passCurrent: !!pass.active,
    passDescription: undefined,
    passDiscount: pass.discount,
    passDiscountType: null,
    passEligibleDays: null,
    passId: Number(pass.id),
    passMaxActivePasses: 0,
    passMaxDailyBookings: null,
    passMaxDuration: null,
    passMaxGuests: pass.maxGuestCount ?? null,
    passPremiumAmenities: null,
    passPrice: String(Math.round(100 * price)),
    passState: pass.active ? PassState.Active : PassState.Inactive,
    passType: mapPassTypeToTracking(pass.type),
    passName: listingPassTitle(pass),
    passTotalPrice: '',
  };
}

/**
 * The amount is sent as the record holds it, without the conversion to cents that a listing row
 * needs. Without a price, passPrice is an empty text and the currency falls back to that of
 * Localization().
 */
export function getHostPassTrackingAttributes(pass: HostPassV2) {
  return {
    listingId: String(pass.listingId),
    listingTitle: pass.listing?.title,
    listingURL: pageAddress(pass.listingId),
    coverImageURL: pass.listing?.coverImageUrl,
    passAvailableTimes: pass.availableTimes ?? [],
    passBlackoutDays: pass.blackoutDays,
    passCreatedAt: utcText(pass.createdAt),
    passCurrencyCode: pass.price?.currencyCode ?? Localization().getCurrency(),
    passCurrent: pass.state === 'ACTIVE',
    passDescription: pass.description,
    passDiscount: pass.discount,
    passDiscountType: pass.discountType ? TRACKED_DISCOUNTS[pass.discountType] : undefined,
    passEligibleDays: pass.eligibleDays,
    passId: Number(pass.id),
    passMaxActivePasses: pass.maxActivePasses,
    passMaxDailyBookings: pass.maxDailyBookings,
    passMaxDuration: pass.maxDurationMinutes,
    passMaxGuests: pass.maxGuests,
    passPremiumAmenities: pass.passAmenities,
    passPrice: String(pass.price?.amount ?? ''),
    passState: TRACKED_STATES[pass.state],
    passType: mapPassTypeToTracking(pass.type),
    passName: pass.name ?? '',
    passTotalPrice: '',
  };
}

/**
 * The store is read at each call, so the name is that of the user at that moment, or undefined
 * without one.
 */
export const getHostPassTrackingAttributesForCurrentHost = (pass: HostPassV2) => ({
  hostFirstName: userStore.getState().user?.firstname,
  ...getHostPassTrackingAttributes(pass),
});

type TrackedBooking = { guest_pass_id?: number | string | null; reservation_price_total?: number | null };

/**
 * A booking without a pass id is False whatever it cost. With one, 12.5 still to pay makes it
 * Partial, while 0 or a missing total makes it True.
 */
function passShare(booking?: TrackedBooking | null) {
  if (!booking?.guest_pass_id) return BookingWithPass.False;
  return (booking.reservation_price_total ?? 0) > 0 ? BookingWithPass.Partial : BookingWithPass.True;
}

/**
 * passId and passType come from the guest pass but userPassId from the booking, so one side can be
 * undefined while the other is set.
 */
export const getBookingPassTrackingAttributes = (
  booking?: TrackedBooking | null,
  guestPass?: GuestPass | null,
) => ({
  bookingWithPass: passShare(booking),
  passId: guestPass ? Number(guestPass.passId) : undefined,
  passType: mapPassTypeToTracking(guestPass?.pass.type),
  userPassId: booking?.guest_pass_id,
});
