import type { AvatarUser } from '@/components';
import { userStore } from '@/core/stores/userStore';

/** One that is gone has no id. */
type Listing = {
  id?: string | number | null;
  country_code?: string | null;
  user?: AvatarUser | null;
};

/** What a refund needs of its booking. Where it comes from a change, the listing is called `pool`. */
export type RefundReservation = {
  id: string | number;
  status?: number;
  status_name?: string | null;
  user?: AvatarUser | null;
  pool?: Listing | null;
  poolPrivate?: Listing | null;
};

/** The booking's guest asks for a refund; anybody else gives one. */
export function isOwnBooking({ user }: RefundReservation) {
  const viewerId = userStore.getState().user?.id;
  return viewerId != null && String(user?.id) === String(viewerId);
}

export const hostOf = ({ pool, poolPrivate }: RefundReservation) => (pool ?? poolPrivate)?.user;

const toNumber = (id: string | number | null | undefined) => Number(id) || 0;

export function getRefundEvent(reservation: RefundReservation) {
  const { id, status_name: bookingStatus, user } = reservation;
  const event = { bookingId: toNumber(id), bookingStatus };
  return isOwnBooking(reservation)
    ? { ...event, hostId: toNumber(hostOf(reservation)?.id) }
    : { ...event, guestId: toNumber(user?.id) };
}
