import type { BookingGuestPassFragment } from '@/core/graphql/generated';

export type UpsoldReservation = {
  id: string;
  guestPassName?: string | null;
  guestPass?: Pick<BookingGuestPassFragment, 'price_no_fees'> | null;
  poolPrivate?: { country_code?: string | null } | null;
};

type Props = { reservation: UpsoldReservation; hasToAcceptChanges?: boolean };

/** For the host: the pass that was sold with a booking. */
export function MembershipUpsoldRow(_props: Props) {
  return null;
}
