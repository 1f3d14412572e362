import { createContext, useContext } from 'react';
import { ReadGuide } from '@/domain/bookings/reservationGuide';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { ServiceInfo } from '@/screens/App/reservations/services/readFirstName';

export type ReservationDetailsValue = {
  /** The viewer acts as the listing's host. */
  isHost: boolean;
  bookingId: number;
  /** Reloads whatever opened the reservation. */
  afterChange?: () => void;
  readGuideStatus: ReadGuide;
  updateReadGuide(status: ReadGuide): void;
  /** The pass that pays for the booking. */
  guestPass?: GuestPass;
  setGuestPass(guestPass?: GuestPass): void;
  reservation?: Reservation;
  setReservation(reservation?: Reservation): void;
  setReservationChanged(changed: boolean): void;
  lifeguardOrMonitorServiceData?: ServiceInfo;
  setLifeguardOrMonitorServiceData(info?: ServiceInfo): void;
  bookedLifeguardOrMonitor: boolean;
  setBookedLifeguardOrMonitor(isBooked: boolean): void;
};

const nothing = () => {};

/** What the screens of one visit to a reservation share. */
export const ReservationDetailsContext = createContext<ReservationDetailsValue>({
  isHost: false,
  bookingId: 0,
  readGuideStatus: ReadGuide.Hidden,
  updateReadGuide: nothing,
  setGuestPass: nothing,
  setReservation: nothing,
  setReservationChanged: nothing,
  setLifeguardOrMonitorServiceData: nothing,
  bookedLifeguardOrMonitor: false,
  setBookedLifeguardOrMonitor: nothing,
});

export const useReservationContext = () => useContext(ReservationDetailsContext);
