/*
 * Decides whether a confirmed stay that is not over shows a service panel, and which one. An outer
 * component for each role owns the press, while a keyed inner one runs the availability query, so
 * new hours restart the query without losing a press under way. `useService` joins three sources:
 * the booking's own record, the context's note of a fresh booking, and the query. A press asks for
 * the latest offer again, then opens a screen for the guest or a sheet for the host.
 */
import { useEffect, useRef, useState } from 'react';
import { type SheetHandle, useSubmit } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { isPaying } from '@/domain/payments/paymentLock';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { findOffer, readOffer, SERVICE_CHECKS, type ServiceKind } from './latestOffer';
import { RequestMonitorSheet } from './RequestMonitorSheet';
import { ReservationDetailsLifeguard } from './ReservationDetailsLifeguard';
import { ReservationDetailsMonitor } from './ReservationDetailsMonitor';
import type { ServiceInfo } from './readFirstName';

type Props = { reservation: Reservation };

/** Who looks after a coming stay: a lifeguard for its guest, a monitor for its host. */
export function ReservationServices({ reservation }: Props) {
  // Both hooks come before the early returns, since React needs the same hooks in the same order
  // on each render.
  const { isHost } = useReservationContext();
  const { isPrime } = usePostBookingInvite({ reservation });
  // The end counts here, but the start counts in `useService`: a stay under way still introduces
  // whoever is booked, though nobody new is offered.
  const isOver = readSql(reservation.end_datetime_utc) < Date.now();
  if (reservation.status !== BookingStatuses.Confirmed || isOver) return null;
  if (isHost) return <HostsMonitor reservation={reservation} />;
  return isPrime ? <GuestsLifeguard reservation={reservation} /> : null;
}

/** As a key it asks anew: the hours make the price, and while others wait for an answer, nobody can be had. */
const timesOf = ({ booking_update_request, start_datetime_utc, end_datetime_utc }: Reservation) =>
  [booking_update_request?.id, start_datetime_utc, end_datetime_utc].join();

type ServiceProps = Props & { onRequest(): void; isRequesting: boolean };

function GuestsLifeguard({ reservation }: Props) {
  const client = useApolloClient();
  const navigation = useAppNavigation();
  const bookingId = Number(reservation.id);
  const [onRequest, isRequesting] = useSubmit(async (isInFront) => {
    const lifeguardAvailabilityData = await findOffer(client, 'lifeguard', bookingId);
    // `findOffer` has already dealt with the case of no offer, so there is nothing to add. A guest
    // who has moved on meanwhile is not pulled to another screen.
    if (!lifeguardAvailabilityData || !isInFront()) return;
    const params = { bookingId, lifeguardAvailabilityData, isAddedLater: true };
    // A page of its own: this one stays beneath.
    navigation.navigate('LifeguardBookingScreen', params, { pop: false });
  });
  return <Lifeguard key={timesOf(reservation)} {...{ reservation, onRequest, isRequesting }} />;
}

function Lifeguard({ reservation, ...request }: ServiceProps) {
  const { isShown, isBooked, info } = useService(reservation, 'lifeguard');
  if (!isShown) return null;
  const listingType = reservation.poolPrivate.listingType.name;
  return <ReservationDetailsLifeguard lifeguardInfo={info} {...{ isBooked, listingType }} {...request} />;
}

function HostsMonitor({ reservation }: Props) {
  const client = useApolloClient();
  const sheet = useRef<SheetHandle>(null);
  const bookingId = Number(reservation.id);
  const [offer, setOffer] = useState<ServiceAvailability>();
  const [onRequest, isRequesting] = useSubmit(async (isInFront) => {
    const latest = await findOffer(client, 'monitor', bookingId);
    if (!latest || !isInFront()) return;
    // The sheet reads its price from `offer`, so the fresh one is stored before it opens.
    // `onNewPrice` writes to the same state if the price changes later.
    setOffer(latest);
    sheet.current?.present();
  });

  return (
    <>
      <Monitor key={timesOf(reservation)} {...{ reservation, onRequest, isRequesting }} />
      {/* It outlives the offer: whoever has asked for somebody learns how that ends. */}
      <RequestMonitorSheet sheetRef={sheet} monitorData={offer} onNewPrice={setOffer} bookingId={bookingId} />
    </>
  );
}

function Monitor({ reservation, ...request }: ServiceProps) {
  const { isShown, isBooked, info } = useService(reservation, 'monitor');
  return isShown ? <ReservationDetailsMonitor monitorInfo={info} isBooked={isBooked} {...request} /> : null;
}

/** Whether somebody comes, and who. Nobody is looked for unless they can still be had. */
function useService(reservation: Reservation, kind: ServiceKind) {
  const { bookedLifeguardOrMonitor, lifeguardOrMonitorServiceData, setBookedLifeguardOrMonitor } =
    useReservationContext();
  const record = reservation[kind];
  const isNamed = !!record;
  // Right after a booking the reservation may not carry the record yet, so the context's flag
  // counts as well.
  const isBooked = isNamed || bookedLifeguardOrMonitor;
  // The flag is cleared only once the record is there, so `isBooked` stays true throughout and the
  // panel does not flicker back to an offer.
  const hasArrived = isNamed && bookedLifeguardOrMonitor;
  // From here on the booking alone tells: who was booked may be gone once it is moved.
  useEffect(() => {
    if (hasArrived) setBookedLifeguardOrMonitor(false);
  }, [hasArrived, setBookedLifeguardOrMonitor]);

  const hasBegun = readSql(reservation.start_datetime_utc) < Date.now();
  // Only the part before the first space is kept: "First Last" becomes "First". Until the record
  // arrives, the data left in the context fills in.
  const bookedInfo: ServiceInfo | undefined = record
    ? { service: { providerFirstName: record.provider_name?.split(' ')[0] } }
    : lifeguardOrMonitorServiceData;

  const isAsked = !isBooked && !hasBegun;
  // Nobody pressed anything to start this check, so the generic error handler is told to leave its
  // failures alone.
  const { data, reload } = useQuery(SERVICE_CHECKS[kind], {
    variables: { input: { bookingId: Number(reservation.id) } },
    skip: !isAsked,
    // What was just offered stays in its place.
    fetchPolicy: 'cache-and-network',
    context: { skipGenericErrorHandler: true },
  });
  // Coming back to the screen asks again, but not once somebody is booked, the stay has begun or a
  // payment is under way.
  useOnReturn(() => isAsked && !isPaying() && reload());
  const latest = readOffer(data);

  // Before a first answer `latest` is undefined, so an unbooked stay shows no panel until somebody
  // is known to be available.
  return {
    isShown: isBooked || !!latest?.available,
    isBooked,
    info: isBooked ? bookedInfo : latest,
  };
}
