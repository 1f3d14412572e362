import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { checkLifeguardAvailability, checkMonitorAvailability } from '@/domain/reservations/serviceDocuments';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { RequestMonitorSheet } from './RequestMonitorSheet';
import { ReservationDetailsLifeguard } from './ReservationDetailsLifeguard';
import { ReservationDetailsMonitor } from './ReservationDetailsMonitor';
import type { ServiceInfo } from './readFirstName';

type Props = { reservation: Reservation };

/** Who looks after a coming stay: a lifeguard for its guest, a monitor for its host. */
export function ReservationServices({ reservation }: Props) {
  const { isHost } = useReservationContext();
  const { isPrime } = usePostBookingInvite({ reservation });
  const isOver = readSql(reservation.end_datetime_utc) < Date.now();
  if (reservation.status !== BookingStatuses.Confirmed || isOver) return null;
  if (isHost) return <HostsMonitor reservation={reservation} />;
  return isPrime ? <GuestsLifeguard reservation={reservation} /> : null;
}

function GuestsLifeguard({ reservation }: Props) {
  const navigation = useAppNavigation();
  const { isBooked, info, query } = useService(reservation, reservation.lifeguard);
  const { data } = useQuery(checkLifeguardAvailability, query);
  const offer = data?.checkLifeguardAvailability;
  if (!isBooked && !offer?.available) return null;

  return (
    <ReservationDetailsLifeguard
      lifeguardInfo={info ?? offer}
      isBooked={isBooked}
      listingType={reservation.poolPrivate.listingType.name}
      onRequest={() => {
        if (!offer) return;
        const params = { bookingId: Number(reservation.id), lifeguardAvailabilityData: offer };
        // A page of its own: this one stays beneath.
        navigation.navigate('LifeguardBookingScreen', { ...params, isAddedLater: true }, { pop: false });
      }}
    />
  );
}

function HostsMonitor({ reservation }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { isBooked, info, query } = useService(reservation, reservation.monitor);
  const { data } = useQuery(checkMonitorAvailability, query);
  const offer = data?.checkMonitorAvailability;
  if (!isBooked && !offer?.available) return null;

  return (
    <>
      <ReservationDetailsMonitor
        monitorInfo={info ?? offer}
        isBooked={isBooked}
        onRequest={() => sheet.current?.present()}
      />
      <RequestMonitorSheet sheetRef={sheet} monitorData={offer} bookingId={Number(reservation.id)} />
    </>
  );
}

/** Whether somebody comes, and who. Nobody is looked for unless they can still be had. */
function useService(reservation: Reservation, record: Reservation['lifeguard']) {
  const { bookedLifeguardOrMonitor, lifeguardOrMonitorServiceData, setBookedLifeguardOrMonitor } =
    useReservationContext();
  const isNamed = !!record;
  const isBooked = isNamed || bookedLifeguardOrMonitor;
  const hasArrived = isNamed && bookedLifeguardOrMonitor;
  // From here on the booking alone tells: who was booked may be gone once it is moved.
  useEffect(() => {
    if (hasArrived) setBookedLifeguardOrMonitor(false);
  }, [hasArrived, setBookedLifeguardOrMonitor]);

  const hasBegun = readSql(reservation.start_datetime_utc) < Date.now();
  const info: ServiceInfo | undefined = record
    ? { service: { providerFirstName: record.provider_name?.split(' ')[0] } }
    : lifeguardOrMonitorServiceData;

  return {
    isBooked,
    info: isBooked ? info : undefined,
    query: {
      variables: { input: { bookingId: Number(reservation.id) } },
      skip: isBooked || hasBegun,
      // What was just offered stays in its place.
      fetchPolicy: 'cache-and-network',
      context: { skipGenericErrorHandler: true },
    } as const,
  };
}
