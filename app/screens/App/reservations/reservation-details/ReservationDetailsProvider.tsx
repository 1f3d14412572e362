import { type ReactNode, useState } from 'react';
import type { RootRoutes } from '@/core/navigation/routes';
import { useUserStore } from '@/core/stores/userStore';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { ReservationDetailsContext } from './ReservationDetailsContext';
import { useReadGuide } from './useReadGuide';

type Props = { params: RootRoutes['ReservationDetails']; children: ReactNode };

export function ReservationDetailsProvider({ params, children }: Props) {
  const { bookingId, afterChange } = params;
  const userId = useUserStore((state) => state.user?.id);
  const [reservation, setReservation] = useState<Reservation>();
  const [guestPass, setGuestPass] = useState<GuestPass>();
  const [reservationChanged, setChanged] = useState(false);
  const [lifeguardOrMonitorServiceData, setServiceData] = useState(params.lifeguardOrMonitorServiceData);
  const [bookedLifeguardOrMonitor, setBooked] = useState(!!params.bookedLifeguardOrMonitor);

  // A link knows no role, but the booking does.
  const isHost = params.isHost ?? (!!userId && reservation?.poolPrivate.user?.id === userId);
  const guide = useReadGuide(bookingId, isHost);

  return (
    <ReservationDetailsContext
      value={{
        isHost,
        bookingId: Number(bookingId),
        afterChange,
        ...guide,
        guestPass,
        setGuestPass,
        reservation,
        setReservation,
        reservationChanged,
        setReservationChanged(changed) {
          if (!changed) return;
          setChanged(true);
          afterChange?.();
        },
        lifeguardOrMonitorServiceData,
        setLifeguardOrMonitorServiceData: setServiceData,
        bookedLifeguardOrMonitor,
        setBookedLifeguardOrMonitor: setBooked,
      }}
    >
      {children}
    </ReservationDetailsContext>
  );
}
