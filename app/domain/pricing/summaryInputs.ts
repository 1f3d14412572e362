import { convertDateTimeToIso } from '@/components/utils/time/convertDateTimeToIso';
import type { PricingSummaryInput, PricingSummaryPublicInput } from '@/core/graphql/generated';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

type Id = string | number;

/** What is to be priced: a booking being put together, one as booked, or one with its pending change. */
export type SummaryRequest = {
  bookingConfig?: Partial<BookingConfig>;
  listingId?: Id;
  listingTimezone?: string | null;
  /**
   * Takes the place of the configuration's day and hours where those don't tell: the clocks repeat an hour in
   * autumn, and the hour 0 stands for none.
   */
  period?: { start: number; end: number };
  bookingId?: Id;
  /** The booking as it was made. */
  forDisplayOnly?: boolean;
  includePendingChanges?: boolean;
  isEdit?: boolean;
  /** The breakdown is the host's. */
  isHost?: boolean;
  /** Only a host can do without them. */
  displayFees?: boolean;
  includeDisplaySections?: boolean;
  amenityIds?: readonly string[];
  promoCodeId?: Id;
  useCredits?: boolean;
  usingKlarna?: boolean;
  guestPassId?: number;
  /** The pass that is offered with the booking. */
  upsellPassId?: number;
  hostDiscount?: number;
  /** The price of the host's special offer. */
  customPrice?: number;
  skip?: boolean;
};

const toNumber = (id: Id | undefined) => (id === undefined ? undefined : Number(id));

function partOf(request: SummaryRequest, isInAllIn: boolean) {
  const { isHost = false, displayFees = true, includeDisplaySections = true } = request;
  return {
    include_display_sections: includeDisplaySections,
    display_fees: isInAllIn || !isHost || displayFees,
    display_for_host: isHost,
    is_editing_booking: request.isEdit,
  };
}

function newBookingOf({ bookingConfig, amenityIds = [], hostDiscount = 0, upsellPassId }: SummaryRequest) {
  return {
    pool_premium_amenity_ids: [...amenityIds],
    adult_guests: bookingConfig?.adults ?? 0,
    child_guests: bookingConfig?.children ?? 0,
    infant_guests: bookingConfig?.infants ?? 0,
    pet_guests: bookingConfig?.pets ?? 0,
    host_discount: hostDiscount,
    upsell_pass_id: upsellPassId,
  };
}

function timesOf({ bookingConfig, listingTimezone, period }: SummaryRequest) {
  if (period) {
    const [start, end] = [period.start, period.end].map((instant) => new Date(instant).toISOString());
    return { start_datetime: start, end_datetime: end };
  }
  const { selectedDate, startTime, endTime } = bookingConfig ?? {};
  const write = (hours?: number) =>
    selectedDate && hours ? convertDateTimeToIso(selectedDate, hours, listingTimezone) : undefined;
  return { start_datetime: write(startTime), end_datetime: write(endTime) };
}

/** For somebody who is not signed in. Nothing while the booking lacks its listing, day or times. */
export function toPublicInput(
  request: SummaryRequest,
  isInAllIn: boolean,
): PricingSummaryPublicInput | undefined {
  const { start_datetime, end_datetime } = timesOf(request);
  if (request.skip || !request.listingId || !start_datetime || !end_datetime) return undefined;
  return {
    pool_id: Number(request.listingId),
    ...partOf(request, isInAllIn),
    ...newBookingOf(request),
    start_datetime,
    end_datetime,
  };
}

export function toPrivateInput(request: SummaryRequest, isInAllIn: boolean): PricingSummaryInput | undefined {
  const { isHost = false, forDisplayOnly, includePendingChanges, customPrice } = request;
  const [bookingId, listingId] = [toNumber(request.bookingId), toNumber(request.listingId)];
  const shown = partOf(request, isInAllIn);
  const times = timesOf(request);
  const isComplete = !!(listingId && times.start_datetime && times.end_datetime);
  if (request.skip) return undefined;

  if (forDisplayOnly && bookingId) {
    return {
      ...shown,
      booking_id: bookingId,
      upsell_pass_id: request.upsellPassId,
      include_lifeguard_in_calculations: !isHost,
      include_monitor_in_calculations: isHost,
      special_offer_price: customPrice,
    };
  }
  if (!isComplete && !includePendingChanges && !forDisplayOnly) return undefined;
  if (!bookingId && !listingId) return undefined;
  if (includePendingChanges) {
    return {
      ...shown,
      booking_id: bookingId,
      include_pending_change: true,
      host_discount: request.hostDiscount ?? 0,
      special_offer_price: customPrice,
    };
  }
  return {
    ...shown,
    ...newBookingOf(request),
    ...times,
    pool_id: listingId,
    booking_id: bookingId,
    include_pending_change: includePendingChanges,
    use_credits: request.useCredits,
    use_klarna: request.usingKlarna,
    promo_code_id: request.promoCodeId,
    guest_pass_id: request.guestPassId,
    special_offer_price: customPrice,
  };
}
