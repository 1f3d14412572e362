import { type ReactNode, useEffect, useState } from 'react';
import { RoleEnum } from '@/core/enums/account';
import type { RootRoutes } from '@/core/navigation/routes';
import { useUserStore } from '@/core/stores/userStore';
import { ReadGuide, Storage } from '@/domain/bookings/reservationGuide';
import type { GuestPass } from '@/domain/passes/passFragments';
import { isHostOf } from '@/domain/reservations/isHostOf';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { storage } from '@/platform/storage';
import { ReservationDetailsContext } from './ReservationDetailsContext';

type Props = { params: RootRoutes['ReservationDetails']; children: ReactNode };

/** The host of a listing that is gone can't be told from a friend who came along, unless there is none. */
const isSurelyHost = (reservation: Reservation, userId?: string) =>
  isHostOf(reservation, userId) &&
  (!!reservation.poolPrivate.user.id || !reservation.bookingInvites.some(({ acceptedAt }) => acceptedAt));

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
  const isHost = params.isHost ?? (!!reservation && isSurelyHost(reservation, userId));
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

const isReadGuide = (text: string | null): text is ReadGuide => !!text && text in ReadGuide;

/** Whether the guide of this booking was read, which the device keeps for its guest and its host apart. */
function useReadGuide(bookingId: string | number, isHost: boolean) {
  const key = `${Storage.ReadGuide}${bookingId}${isHost ? RoleEnum.Host : RoleEnum.Swimmer}`;
  const [known, setKnown] = useState<{ key: string; status: ReadGuide }>();

  useEffect(() => {
    const getGuideStatus = async () => {
      const stored = await storage.getItem(key);
      const status = isReadGuide(stored) ? stored : ReadGuide.ReadGuide;
      // What was set while this was read is newer.
      setKnown((current) => (current?.key === key ? current : { key, status }));
    };
    getGuideStatus().catch(() => {});
  }, [key]);

  return {
    readGuideStatus: known?.key === key ? known.status : ReadGuide.Hidden,
    updateReadGuide(status: ReadGuide) {
      setKnown({ key, status });
      storage.setItem(key, status).catch(() => {});
    },
  };
}
