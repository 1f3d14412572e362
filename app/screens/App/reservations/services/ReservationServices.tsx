import { useEffect, useRef, useState } from 'react';
import { type SheetHandle, useSubmit } from '@/components';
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
import { tellUndone } from '@/core/toast/tellRefusal';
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
  const { isShown, info, isBooked, onRequest, isRequesting } = useService(
    reservation,
    'lifeguard',
    (offer) => {
      const params = {
        bookingId: Number(reservation.id),
        lifeguardAvailabilityData: offer,
        isAddedLater: true,
      };
      // A page of its own: this one stays beneath.
      navigation.navigate('LifeguardBookingScreen', params, { pop: false });
    },
  );
  if (!isShown) return null;

  return (
    <ReservationDetailsLifeguard
      lifeguardInfo={info}
      listingType={reservation.poolPrivate.listingType.name}
      {...{ isBooked, onRequest, isRequesting }}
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
        present={() => sheet.current?.present()}
      />
      {/* It outlives the offer: whoever has asked for somebody learns how that ends. */}
      <RequestMonitorSheet sheetRef={sheet} monitorData={offer} bookingId={Number(reservation.id)} />
    </>
  );
}

type MonitorOfferProps = Props & { setOffer(offer?: ServiceAvailability): void; present(): void };

function MonitorOffer({ reservation, setOffer, present }: MonitorOfferProps) {
  const { isShown, offer, info, isBooked, onRequest, isRequesting } = useService(
    reservation,
    'monitor',
    present,
  );
  // The sheet may be open by now, and names the price.
  useEffect(() => setOffer(offer), [offer, setOffer]);
  if (!isShown) return null;

  return <ReservationDetailsMonitor monitorInfo={info} {...{ isBooked, onRequest, isRequesting }} />;
}

type Checks = Partial<CheckLifeguardAvailabilityQuery & CheckMonitorAvailabilityQuery>;

const CHECKS: Record<
  'lifeguard' | 'monitor',
  TypedDocumentNode<Checks, CheckLifeguardAvailabilityQueryVariables>
> = { lifeguard: checkLifeguardAvailability, monitor: checkMonitorAvailability };

const readOffer = (data?: Checks) => data?.checkLifeguardAvailability ?? data?.checkMonitorAvailability;

/** Whether somebody comes, and who. Nobody is looked for unless they can still be had. */
function useService(
  reservation: Reservation,
  kind: keyof typeof CHECKS,
  open: (offer: ServiceAvailability) => void,
) {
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
  const { data, loading, error, reload, refetch } = useQuery(CHECKS[kind], {
    variables: { input: { bookingId: Number(reservation.id) } },
    skip: !isAsked,
    // What was just offered stays in its place.
    fetchPolicy: 'cache-and-network',
    context: { skipGenericErrorHandler: true },
  });
  useOnReturn(() => isAsked && !isPaying() && reload());
  const latest = readOffer(data);

  // Asked once more, since the hours may have changed, and the price with them.
  const [onRequest, isRequesting] = useSubmit(async (isInFront) => {
    const answer = await refetch().catch(() => undefined);
    const offer = readOffer(answer?.data);
    if (isInFront() && !tellUndone({ done: !!offer }) && offer?.available) open(offer);
  });

  return {
    isShown: isBooked || !!latest?.available,
    isBooked,
    info: isBooked ? bookedInfo : latest,
    /** Absent unless it is sure to hold. */
    offer: latest?.available && !loading && !error ? latest : undefined,
    onRequest,
    isRequesting,
  };
}
