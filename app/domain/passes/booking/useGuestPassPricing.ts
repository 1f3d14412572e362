import { convertDateTimeToIso } from '@/components/utils/time/convertDateTimeToIso';
import { PriceTypeEnum } from '@/core/enums/listing';
import { GuestPassPricingAvailableTimeStatus, PassPricingStatus } from '@/core/enums/passes';
import type { GetGuestPassPricingInput } from '@/core/graphql/generated';
import { type FetchPolicy, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { type GuestPassPricing, guestPassPricing } from './guestPassPricingQuery';
import { useGuestPassPricingStore } from './guestPassPricingStore';

type PaidAmenity = { id: string; price_type?: string | null };

type Options = {
  bookingConfig?: BookingConfig;
  /** The chosen amenities that cost something. */
  amenities: readonly PaidAmenity[];
  guestPassId?: string | number;
  fetchPolicy?: FetchPolicy;
  /** Keeps the answer from standing in for a later one. */
  skipStore?: boolean;
  /** Of the booking that is being changed. */
  bookingId?: string | number;
  listingTimezone?: string | null;
};

/** How far a guest's pass covers the booking that is being put together. */
export function useGuestPassPricing({
  bookingConfig,
  amenities,
  guestPassId,
  fetchPolicy = 'cache-first',
  skipStore = false,
  bookingId,
  listingTimezone,
}: Options) {
  const stored = useGuestPassPricingStore((state) => state.getGuestPassPricing(guestPassId));
  const store = useGuestPassPricingStore((state) => state.setGuestPassPricing);

  const { selectedDate, startTime, endTime } = bookingConfig ?? {};
  // Without an end, a start of 0 stands for none, and else for midnight.
  const toIso = (hours?: number) =>
    selectedDate && endTime && hours !== undefined
      ? convertDateTimeToIso(selectedDate, hours, listingTimezone)
      : undefined;
  const isHourly = ({ price_type }: PaidAmenity) => price_type === PriceTypeEnum.PerHour;
  const idsOf = (chosen: readonly PaidAmenity[]) => chosen.map(({ id }) => id);

  const input: Omit<GetGuestPassPricingInput, 'guestPassId'> = {
    adultGuests: bookingConfig?.adults,
    childGuests: bookingConfig?.children,
    infantGuests: bookingConfig?.infants,
    petGuests: bookingConfig?.pets,
    // Those per guest, too: left out, they would count as paid for.
    flatPremiumAmenityIds: idsOf(amenities.filter((each) => !isHourly(each))),
    hourlyPremiumAmenityIds: idsOf(amenities.filter(isHourly)),
    from: toIso(startTime),
    to: toIso(endTime),
    bookingId,
  };
  const {
    data: answer,
    loading,
    error,
    refetch,
  } = useQuery(guestPassPricing, {
    variables: { input: { guestPassId: guestPassId ?? '', ...input } },
    skip: !guestPassId || !input.from || !input.to,
    fetchPolicy,
    context: ownErrors.context,
    onCompleted(data) {
      if (!skipStore && guestPassId) store(guestPassId, data.guestPassPricing);
    },
  });

  // After a failure, what was said of a former visit holds no longer.
  const pricing = error ? undefined : (answer?.guestPassPricing ?? stored);
  return {
    loading,
    /** The answer is about this very booking, and not a former one that stands in. */
    isCurrent: !!answer,
    hasFailed: !!error,
    /** Undefined while it is not known. */
    coverage: pricing && readCoverage(pricing),
    retry: () =>
      refetch().then(
        () => {},
        () => {},
      ),
  };
}

export type PassCoverage = ReturnType<typeof readCoverage>;

const NO_IDS: string[] = [];

/** Gives no reason that a screen could name. */
const REFUSED = {
  status: PassPricingStatus.NotCovered as PassPricingStatus,
  alreadyUsed: false,
  availableTimeStatus: GuestPassPricingAvailableTimeStatus.FULLY_COVERED,
  guestPassDateStatus: GuestPassPricingAvailableTimeStatus.FULLY_COVERED,
  isGuestsCovered: true,
  isDayCovered: true,
  isUnderDurationLimit: true,
  includedMinutes: 0,
  bookingMinutes: 0,
  excludedPaidPremiumAmenityIds: NO_IDS,
  includedPaidPremiumAmenityIds: NO_IDS,
  hostPass: undefined,
  isOverMaxBookings: false,
};

function readCoverage(pricing: GuestPassPricing) {
  if (pricing.__typename !== 'GetGuestPassPricingResponse') return REFUSED;
  // The server speaks of a part where a pass only lacks the hours.
  const isUnused = pricing.includedMinutes === 0;
  return {
    status: isUnused ? PassPricingStatus.NotCovered : pricing.pricingStatus,
    alreadyUsed: pricing.alreadyUsedThatDay ?? false,
    availableTimeStatus: pricing.availableTimeStatus,
    guestPassDateStatus: pricing.guestPassDateRangeStatus,
    isGuestsCovered: pricing.isOverMaxGuest === false,
    isDayCovered: pricing.isIneligibleDay === false,
    isUnderDurationLimit: pricing.isOverMaxDurationMinutes === false,
    includedMinutes: pricing.includedMinutes ?? 0,
    bookingMinutes: pricing.bookingMinutes ?? 0,
    excludedPaidPremiumAmenityIds: pricing.excludedPaidPremiumAmenityIds ?? NO_IDS,
    includedPaidPremiumAmenityIds: pricing.includedPaidPremiumAmenityIds ?? NO_IDS,
    hostPass: pricing.pass ?? undefined,
    isOverMaxBookings: pricing.isOverMaxBookings ?? false,
  };
}
