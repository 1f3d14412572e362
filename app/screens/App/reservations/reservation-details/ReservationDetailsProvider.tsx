import { type ReactNode, useState } from 'react';
import type { RootRoutes } from '@/core/navigation/routes';
import { useUserStore } from '@/core/stores/userStore';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { ReservationDetailsContext } from './ReservationDetailsContext';
import { useReadGuide } from './useReadGuide';

type Props = { params: RootRoutes['ReservationDetails']; children: ReactNode };

export function ReservationDetailsProvider({ params, children }: Props) {
  const { afterChange } = params;
  const bookingId = Number(params.bookingId);
  const userId = useUserStore((state) => state.user?.id);
  const [reservation, setReservation] = useState<Reservation>();
  const [guestPass, setGuestPass] = useState<GuestPass>();
  const [lifeguardOrMonitorServiceData, setServiceData] = useState(params.lifeguardOrMonitorServiceData);
  const [bookedLifeguardOrMonitor, setBooked] = useState(!!params.bookedLifeguardOrMonitor);

  const [openedFor, setOpenedFor] = useState(bookingId);
  if (openedFor !== bookingId) {
    setOpenedFor(bookingId);
    setReservation(undefined);
    setGuestPass(undefined);
    setServiceData(params.lifeguardOrMonitorServiceData);
    setBooked(!!params.bookedLifeguardOrMonitor);
  }

  // A link knows no role, but the booking does.
  const isHost = params.isHost ?? (!!userId && reservation?.poolPrivate.user?.id === userId);
  const guide = useReadGuide(params.bookingId, isHost);

  return (
    <ReservationDetailsContext
      value={{
        isHost,
        bookingId,
        afterChange,
        ...guide,
        guestPass,
        setGuestPass,
        reservation,
        setReservation,
        setReservationChanged(changed) {
          if (changed) afterChange?.();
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
