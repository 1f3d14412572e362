import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { HostCancelRequest } from '@/domain/hosting/decline/HostCancelRequest';
import { toHostCancelRequestReservation } from '@/domain/hosting/decline/toHostCancelRequestReservation';
import { holdLists } from '@/domain/hosting/reservations/holdLists';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';

export type DeclineRequestSheetProps = {
  /** Each new object counts as a press. */
  asked: object;
  reservation: ListedReservation;
  refetch(): unknown;
  onApproveInstead(): void;
};

/** Opens as soon as it is drawn. */
export function DeclineRequestSheet(props: DeclineRequestSheetProps) {
  const { asked, reservation, refetch, onApproveInstead } = props;
  const sheet = useRef<SheetHandle>(null);
  const letListsGo = useRef(() => {});

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is asked for again
  useEffect(() => {
    letListsGo.current = holdLists();
    sheet.current?.present();
    return () => letListsGo.current();
  }, [asked]);

  return (
    <HostCancelRequest
      forwardRef={sheet}
      reservation={toHostCancelRequestReservation(reservation)}
      onApproveInstead={() => {
        letListsGo.current();
        onApproveInstead();
      }}
      refresh={() => {
        letListsGo.current();
        void refetch();
      }}
    />
  );
}
