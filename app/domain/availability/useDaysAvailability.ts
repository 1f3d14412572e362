import { useToday } from '@/components/utils/time/deviceClock';
import { dayAfter } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';
import type {
  DailyListingAvailabilitySummaryQuery,
  DailyListingAvailabilitySummaryQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { isPaying } from '@/domain/payments/paymentLock';
import { getListingTzOffset } from './getListingTzOffset';

export const dailyListingAvailabilitySummary: TypedDocumentNode<
  DailyListingAvailabilitySummaryQuery,
  DailyListingAvailabilitySummaryQueryVariables
> = gql`
  query dailyListingAvailabilitySummary($input: GetDailyListingAvailabilitySummaryInput!) {
    dailyListingAvailabilitySummary(input: $input) {
      ... on GetDailyListingAvailabilitySummaryResponse {
        summaries { day hasTimeSlots }
        nextAvailableDay
      }
    }
  }
`;

export type DaySummary = { day: string; hasTimeSlots: boolean };

type Options = {
  listing?: { id?: string | number | null; time_zone?: Zone; availability_window?: number | null } | null;
  /** A booking that is being changed: its own hours count as free. */
  bookingId?: string | number;
  incomingSelectedDate?: string | null;
  skip?: boolean;
  /** Asks for a month instead of all that the listing offers. */
  usePagination?: boolean;
};

const PAGE_DAYS = 30;
const YEAR_DAYS = 365;
const DISABLED = { disabled: true, inactive: true, disableTouchEvent: true } as const;

type Availability = {
  /** From the next available day on. Later days without free time stay among them. */
  days: DaySummary[];
  /** The days without free time, in the form that the month calendar takes. */
  disabledDays: Record<string, typeof DISABLED>;
  nextAvailableDay?: string;
  /** The first available day is later than the one that the caller asked for. */
  availableDayIsLater: boolean;
};

const NOTHING_KNOWN: Availability = { days: [], disabledDays: {}, availableDayIsLater: false };

export function readDaysAvailability(
  days: DaySummary[],
  nextAvailableDay?: string | null,
  incomingSelectedDate?: string | null,
): Availability {
  const blocked = days.filter(({ hasTimeSlots }) => !hasTimeSlots);
  const disabledDays = Object.fromEntries(blocked.map(({ day }) => [day, DISABLED]));
  if (!nextAvailableDay) return { days, disabledDays, availableDayIsLater: false };

  const named = days.find(({ day }) => day === nextAvailableDay);
  const first = named?.hasTimeSlots ? named : days.find(({ hasTimeSlots }) => hasTimeSlots);
  return {
    days: named && first ? days.slice(days.indexOf(first)) : days,
    disabledDays,
    nextAvailableDay: first?.day,
    availableDayIsLater: !!incomingSelectedDate && nextAvailableDay > incomingSelectedDate,
  };
}

/** The days on which a listing has free time. */
export function useDaysAvailability({
  listing,
  bookingId,
  incomingSelectedDate,
  skip,
  usePagination,
}: Options) {
  const from = useToday(listing?.time_zone);
  const length = usePagination ? PAGE_DAYS : (listing?.availability_window ?? YEAR_DAYS);
  const listingId = String(listing?.id ?? '');

  const isAsked = !skip && !!listingId && listingId !== '0';
  const { data, loading, error, reload } = useQuery(dailyListingAvailabilitySummary, {
    variables: {
      input: {
        from,
        to: dayAfter(from, length),
        listingId,
        offset: getListingTzOffset(listing?.time_zone),
        ignoreBookingId: bookingId,
      },
    },
    fetchPolicy: 'network-only',
    skip: !isAsked,
    notifyOnNetworkStatusChange: true,
    // Callers tell a failure themselves, or do without the days.
    context: { skipGenericErrorHandler: true },
  });
  // Somebody else may have booked meanwhile.
  useOnReturn(() => isAsked && !isPaying() && reload());

  const answer = data?.dailyListingAvailabilitySummary;
  const isAnswered = answer?.__typename === 'GetDailyListingAvailabilitySummaryResponse';
  const request = {
    isAnswered,
    hasFailed: !loading && !isAnswered && (!!error || !!answer),
    retry: reload,
  };
  if (!isAnswered) return { ...NOTHING_KNOWN, ...request, loading: false };
  return {
    ...readDaysAvailability(answer.summaries, answer.nextAvailableDay, incomingSelectedDate),
    ...request,
    loading,
  };
}
