import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import {
  checkLifeguardAvailability,
  checkMonitorAvailability,
  type ServiceAvailability,
} from '@/domain/reservations/serviceDocuments';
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
  return isPrime ? <GuestsLifeguard key={changeOf(reservation)} reservation={reservation} /> : null;
}

/** As a key it asks anew: while another time waits for an answer, nobody knows when to come. */
const changeOf = ({ booking_update_request }: Reservation) => booking_update_request?.id;

function GuestsLifeguard({ reservation }: Props) {
  const navigation = useAppNavigation();
  const { isBooked, info, query } = useService(reservation, reservation.lifeguard);
  const { data, loading } = useQuery(checkLifeguardAvailability, query);
  const offer = data?.checkLifeguardAvailability;
  if (!isBooked && !offer?.available) return null;

  function request(lifeguardAvailabilityData: ServiceAvailability) {
    const params = { bookingId: Number(reservation.id), lifeguardAvailabilityData, isAddedLater: true };
    // A page of its own: this one stays beneath.
    navigation.navigate('LifeguardBookingScreen', params, { pop: false });
  }

  return (
    <ReservationDetailsLifeguard
      lifeguardInfo={info ?? offer}
      isBooked={isBooked}
      listingType={reservation.poolPrivate.listingType.name}
      onRequest={offer && !loading ? () => request(offer) : undefined}
    />
  );
}

function HostsMonitor({ reservation }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const [wanted, setWanted] = useState<ServiceAvailability>();

  return (
    <>
      <MonitorOffer
        key={changeOf(reservation)}
        reservation={reservation}
        onRequest={(offer) => {
          setWanted(offer);
          sheet.current?.present();
        }}
      />
      {/* It outlives the offer: whoever has asked for somebody learns how that ends. */}
      <RequestMonitorSheet sheetRef={sheet} monitorData={wanted} bookingId={Number(reservation.id)} />
    </>
  );
}

function MonitorOffer({ reservation, onRequest }: Props & { onRequest(offer: ServiceAvailability): void }) {
  const { isBooked, info, query } = useService(reservation, reservation.monitor);
  const { data, loading } = useQuery(checkMonitorAvailability, query);
  const offer = data?.checkMonitorAvailability;
  if (!isBooked && !offer?.available) return null;

  return (
    <ReservationDetailsMonitor
      monitorInfo={info ?? offer}
      isBooked={isBooked}
      onRequest={offer && !loading ? () => onRequest(offer) : undefined}
    />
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
      // What was just offered stays in its place, but can't be asked for until it is sure to hold.
      fetchPolicy: 'cache-and-network',
      context: { skipGenericErrorHandler: true },
    } as const,
  };
}
