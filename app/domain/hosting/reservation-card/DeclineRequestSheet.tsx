import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { HostCancelRequest } from '@/domain/hosting/decline/HostCancelRequest';
import { toHostCancelRequestReservation } from '@/domain/hosting/decline/toHostCancelRequestReservation';
import { holdLists } from '@/domain/hosting/reservations/holdLists';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { useHostBookingEvents } from '@/domain/hosting/reservations/useHostBookingEvents';
import { fetchReservation } from '@/domain/reservations/fetchReservation';

export type DeclineRequestSheetProps = {
  reservation: ListedReservation;
  refetch(): unknown;
  onApproveInstead(): void;
  /** The sheet has gone, and takes up no more room in its card. */
  onClosed(): void;
};

/** Opens as soon as it is drawn. */
export function DeclineRequestSheet(props: DeclineRequestSheetProps) {
  const { reservation, refetch, onApproveInstead, onClosed } = props;
  const client = useApolloClient();
  const sheet = useRef<SheetHandle>(null);
  const [status, setStatus] = useState(reservation.status);

  useEffect(() => {
    sheet.current?.present();
    return holdLists();
  }, []);

  /** The list under the sheet stands still, so it can't tell that the request is gone. */
  async function readStatus() {
    const latest = await fetchReservation(client, Number(reservation.id));
    if (latest) setStatus(latest.status);
  }
  useHostBookingEvents(readStatus);

  return (
    <HostCancelRequest
      forwardRef={sheet}
      reservation={toHostCancelRequestReservation({ ...reservation, status })}
      onApproveInstead={onApproveInstead}
      refresh={() => {
        void refetch();
        void readStatus();
      }}
      onClosed={onClosed}
    />
  );
}
