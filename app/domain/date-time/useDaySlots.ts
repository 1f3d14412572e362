import { useQuery } from '@/core/graphql/hooks';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import {
  dayBookingAvailabilityDetail,
  dayListingAvailabilityDetail,
} from '@/domain/availability/dayAvailabilityDocuments';
import { getListingTzOffsetOn } from '@/domain/availability/getListingTzOffset';
import type { TimeSlot } from '@/domain/availability/spanSlots';
import { isPaying } from '@/domain/payments/paymentLock';
import type { PickerListing } from './PickerListing';

type Options = {
  listing: PickerListing;
  /** A booking that is being changed, or an inquiry that is being answered: where it could move or extend. */
  bookingId?: string | number;
  /** "yyyy-MM-dd". */
  day?: string;
  skip?: boolean;
};

const NO_SLOTS: readonly TimeSlot[] = [];

const live = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  // The picker tells a failure itself.
  context: { skipGenericErrorHandler: true },
} as const;

/** The free half hours of a day, as they are now. */
export function useDaySlots({ listing: { id, time_zone }, bookingId, day = '', skip = false }: Options) {
  const isAsked = !skip && !!day && !!(bookingId || id);
  const ofBooking = useQuery(dayBookingAvailabilityDetail, {
    ...live,
    variables: { input: { bookingId: String(bookingId ?? ''), day } },
    skip: !isAsked || !bookingId,
  });
  const ofListing = useQuery(dayListingAvailabilityDetail, {
    ...live,
    variables: { input: { listingId: id ?? '', day, offset: getListingTzOffsetOn(time_zone, day) } },
    skip: !isAsked || !!bookingId,
  });

  const { loading, reload } = bookingId ? ofBooking : ofListing;
  // Somebody else may have booked meanwhile.
  useOnReturn(() => isAsked && !isPaying() && reload());
  const answer = bookingId
    ? ofBooking.data?.dailyBookingAvailabilityDetail
    : ofListing.data?.dailyListingAvailabilityDetail;
  // The last answer for this day stays in sight while it is asked for anew.
  const isAnswered = answer?.__typename === 'GetDailyListingAvailabilityDetailResponse';
  return {
    timeSlots: isAnswered ? answer.timeSlots : NO_SLOTS,
    loading: loading && !isAnswered,
    isAnswered,
    /** The listing is gone. */
    isMissing: !loading && !bookingId && answer?.__typename === 'ListingNotFoundError',
    hasFailed: !loading && !isAnswered && (!!answer || !!(bookingId ? ofBooking : ofListing).error),
    retry: reload,
  };
}
