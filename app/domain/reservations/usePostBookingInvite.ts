import { useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';

type InvitingReservation = {
  status: number;
  adult_guests?: number | null;
  bookingInvites?: readonly { acceptedAt?: string | null }[] | null;
  user?: { id: string } | null;
  poolPrivate?: { user?: { id: string } | null } | null;
};

type Options = {
  reservation?: InvitingReservation | null;
  /** By default, the listing tells. One that is gone names no host. */
  isHost?: boolean;
};

/** Who looks at a reservation, and whether there is anybody who has joined it or can be invited. */
export function usePostBookingInvite({ reservation, ...known }: Options) {
  const userId = useUserStore((state) => state.user?.id);
  const isHost = known.isHost ?? (!!userId && reservation?.poolPrivate?.user?.id === userId);
  const isPrime = !!userId && reservation?.user?.id === userId;
  const isAttendee = !isHost && !isPrime;
  const adultInviteCount = Math.max((reservation?.adult_guests ?? 0) - 1, 0);
  const hasJoined = !!reservation?.bookingInvites?.some(({ acceptedAt }) => acceptedAt);
  return {
    isHost,
    /** They made the booking. */
    isPrime,
    /** They were invited to it. */
    isAttendee,
    adultInviteCount,
    showInvite:
      (isPrime || isAttendee) &&
      (adultInviteCount > 0 || hasJoined) &&
      reservation?.status === BookingStatuses.Confirmed,
  };
}
