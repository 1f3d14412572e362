import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import type {
  CheckLifeguardAvailabilityQuery,
  CheckLifeguardAvailabilityQueryVariables,
  CheckMonitorAvailabilityQuery,
} from '@/core/graphql/generated';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { isPaying } from '@/domain/payments/paymentLock';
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
  return isPrime ? <GuestsLifeguard key={timesOf(reservation)} reservation={reservation} /> : null;
}

/** As a key it asks anew: the hours make the price, and while others wait for an answer, nobody can be had. */
const timesOf = ({ booking_update_request, start_datetime_utc, end_datetime_utc }: Reservation) =>
  [booking_update_request?.id, start_datetime_utc, end_datetime_utc].join();

function GuestsLifeguard({ reservation }: Props) {
  const navigation = useAppNavigation();
  const { isShown, isBooked, info, offer } = useService(reservation, 'lifeguard');
  if (!isShown) return null;

  function request(lifeguardAvailabilityData: ServiceAvailability) {
    const params = { bookingId: Number(reservation.id), lifeguardAvailabilityData, isAddedLater: true };
    // A page of its own: this one stays beneath.
    navigation.navigate('LifeguardBookingScreen', params, { pop: false });
  }

  return (
    <ReservationDetailsLifeguard
      lifeguardInfo={info}
      isBooked={isBooked}
      listingType={reservation.poolPrivate.listingType.name}
      onRequest={offer && (() => request(offer))}
    />
  );
}

function HostsMonitor({ reservation }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const [offer, setOffer] = useState<ServiceAvailability>();

  return (
    <>
      <MonitorOffer
        key={timesOf(reservation)}
        reservation={reservation}
        setOffer={setOffer}
        onRequest={() => sheet.current?.present()}
      />
      {/* It outlives the offer: whoever has asked for somebody learns how that ends. */}
      <RequestMonitorSheet sheetRef={sheet} monitorData={offer} bookingId={Number(reservation.id)} />
    </>
  );
}

type MonitorOfferProps = Props & { setOffer(offer?: ServiceAvailability): void; onRequest(): void };

function MonitorOffer({ reservation, setOffer, onRequest }: MonitorOfferProps) {
  const { isShown, isBooked, info, offer } = useService(reservation, 'monitor');
  // The sheet may be open by now, and names the price.
  useEffect(() => setOffer(offer), [offer, setOffer]);
  if (!isShown) return null;

  return <ReservationDetailsMonitor monitorInfo={info} isBooked={isBooked} onRequest={offer && onRequest} />;
}

type Checks = Partial<CheckLifeguardAvailabilityQuery & CheckMonitorAvailabilityQuery>;

const CHECKS: Record<
  'lifeguard' | 'monitor',
  TypedDocumentNode<Checks, CheckLifeguardAvailabilityQueryVariables>
> = { lifeguard: checkLifeguardAvailability, monitor: checkMonitorAvailability };

const ASK_AGAIN_MS = 15_000;

/** Whether somebody comes, and who. Nobody is looked for unless they can still be had. */
function useService(reservation: Reservation, kind: keyof typeof CHECKS) {
  const { bookedLifeguardOrMonitor, lifeguardOrMonitorServiceData, setBookedLifeguardOrMonitor } =
    useReservationContext();
  const record = reservation[kind];
  const isNamed = !!record;
  const isBooked = isNamed || bookedLifeguardOrMonitor;
  const hasArrived = isNamed && bookedLifeguardOrMonitor;
  // From here on the booking alone tells: who was booked may be gone once it is moved.
  useEffect(() => {
    if (hasArrived) setBookedLifeguardOrMonitor(false);
  }, [hasArrived, setBookedLifeguardOrMonitor]);

  const hasBegun = readSql(reservation.start_datetime_utc) < Date.now();
  const bookedInfo: ServiceInfo | undefined = record
    ? { service: { providerFirstName: record.provider_name?.split(' ')[0] } }
    : lifeguardOrMonitorServiceData;

  const isAsked = !isBooked && !hasBegun;
  const { data, loading, error, reload } = useQuery(CHECKS[kind], {
    variables: { input: { bookingId: Number(reservation.id) } },
    skip: !isAsked,
    // What was just offered stays in its place, but can't be asked for until it is sure to hold.
    fetchPolicy: 'cache-and-network',
    context: { skipGenericErrorHandler: true },
  });
  const latest = data?.checkLifeguardAvailability ?? data?.checkMonitorAvailability;
  const renew = useEffectEvent(() => isAsked && !isPaying() && reload());
  useOnReturn(() => renew());
  // The offer's button waits, and nobody else would ask again.
  const isInDoubt = !!error && !!latest?.available;
  useEffect(() => {
    const timer = isInDoubt ? setInterval(() => renew(), ASK_AGAIN_MS) : undefined;
    return () => clearInterval(timer);
  }, [isInDoubt]);

  return {
    isShown: isBooked || !!latest?.available,
    isBooked,
    info: isBooked ? bookedInfo : latest,
    /** Absent unless it holds now. */
    offer: latest?.available && !loading && !error ? latest : undefined,
  };
}
