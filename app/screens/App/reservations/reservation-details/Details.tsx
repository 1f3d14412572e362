import { presets, radius } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import {
  Button,
  ListNotice,
  ScreenLayout,
  type ScreenScrollHandle,
  SkeletonLoader,
  useSubmit,
} from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { guestPassQuery } from '@/domain/booking-changes/editBookingDocuments';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import { useBookingNews } from '@/domain/reservations/useBookingNews';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { LoadedReservation } from './LoadedReservation';
import { useReservationContext } from './ReservationDetailsContext';
import type { DetailsProps } from './ReservationRoutes';
import { hasRequests, type VisitRequests } from './VisitRequests';

type Props = DetailsProps & {
  visit: VisitRequests & { onBack?: () => void };
  endRequests(): void;
  /** Another screen may take this one's place at any moment, so there is nothing to read yet. */
  mayBeReplaced: boolean;
};

/** The first screen of a reservation. The others are steps on it. */
export function Details({ navigation, route, visit, endRequests, mayBeReplaced }: Props) {
  const { goBack } = useAppNavigation();
  const { reservation, arrival, error, isLoading, refresh } = useReservation();
  const scroll = useRef<ScreenScrollHandle>(null);

  // The phone's own button leads back too.
  const tellLeft = useEffectEvent((action: string) => {
    if (action === 'GO_BACK' || action === 'POP') visit.onBack?.();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => tellLeft(data.action.type)),
    [navigation],
  );

  // A step that lies here would hide what the opener asks for.
  const isAsked = hasRequests(visit);
  useEffect(() => {
    if (isAsked && navigation.getState().index > 0) navigation.popTo('Details');
  }, [isAsked, navigation]);

  const mustRefresh = !!route.params?.refresh;
  const reload = useEffectEvent(refresh);
  useEffect(() => {
    if (!mustRefresh) return;
    reload();
    navigation.setParams({ refresh: false });
  }, [mustRefresh, navigation]);

  return (
    <ScreenLayout scrollViewRef={scroll} addHorizontalSpacing>
      {reservation && !mayBeReplaced ? (
        <LoadedReservation
          reservation={reservation}
          arrival={arrival}
          refresh={refresh}
          scroll={scroll}
          visit={visit}
          endRequests={endRequests}
        />
      ) : reservation || isLoading ? (
        <ReservationSkeleton />
      ) : (
        <ReservationProblem error={error} onRetry={refresh} onLeave={goBack} />
      )}
    </ScreenLayout>
  );
}

const { Pending, PaymentProcessing, Confirmed } = BookingStatuses;

/** The other side can still answer, change it or call it off. */
const OPEN: readonly number[] = [Pending, PaymentProcessing, Confirmed];

const quietly = { skipGenericErrorHandler: true };

/**
 * The booking and the pass that pays for it, for this screen and, through the context, for the steps that lie on it.
 * It loads anew at each return to the screen. Meanwhile, and should that fail, the last record stands. Whoever was
 * invited loses it when the server refuses: they may have been taken off the guest list. The others may be standing at
 * the door, and a refusal can be a fault of the server. What was loaded at an earlier visit is there for whoever gets no
 * answer at all.
 */
function useReservation() {
  const { bookingId, isHost, setReservation, setGuestPass } = useReservationContext();
  const variables = { bookingId, bookingID: String(bookingId) };
  const { data, previousData, error, loading, refetch, client } = useQuery(reservationDetails, {
    variables,
    skip: !Number.isInteger(bookingId),
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: quietly,
  });
  const loaded = data ?? previousData;

  // Without a signal, the record of an earlier visit has the address. It holds until there is an answer: each further
  // question has neither data nor an error at first.
  const [remembered, setRemembered] = useState<typeof data | null>();
  if (error && !loaded && remembered === undefined && !isServerRefusal(error))
    setRemembered(client.readQuery({ query: reservationDetails, variables }));
  const last = loaded ?? remembered ?? undefined;
  const { isAttendee } = usePostBookingInvite({ reservation: last?.reservationDetails, isHost });
  // A listing that is gone names no host, who then looks like a friend.
  const isInvited = isAttendee && !!last?.reservationDetails?.poolPrivate.user.id;

  // It holds until there is an answer: meanwhile the client gives the last record again, without the error.
  const [refusal, setRefusal] = useState<unknown>();
  const latestRefusal = (isInvited || !last) && isServerRefusal(error) ? error : undefined;
  const isAnswered = !loading && !error;
  if (refusal !== latestRefusal && (latestRefusal || isAnswered)) setRefusal(latestRefusal);
  const answer = refusal ? undefined : last;
  // Whatever else is loaded would bring it back from there.
  useEffect(() => {
    if (refusal)
      client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'reservationDetails', args: { id: bookingId } });
  }, [refusal, client, bookingId]);

  const reservation = answer?.reservationDetails ?? undefined;
  const listing = answer?.listingDetailsByBooking;
  const passId = reservation?.guest_pass_id;

  const { data: passAnswer } = useQuery(guestPassQuery, {
    variables: { guestPassId: Number(passId) },
    skip: !passId,
    context: quietly,
  });
  const guestPass = passAnswer?.guestPass ?? undefined;

  useEffect(() => setReservation(reservation), [reservation, setReservation]);
  useEffect(() => setGuestPass(guestPass), [guestPass, setGuestPass]);

  /** Gives the booking as it is now, if it came. */
  const refresh = (): Promise<Reservation | undefined> =>
    refetch().then(
      ({ data: latest }) => latest?.reservationDetails ?? undefined,
      () => undefined,
    );
  useUpToDate(refresh, !!reservation && OPEN.includes(reservation.status));

  return {
    reservation,
    arrival: listing?.__typename === 'GetListingDetailsResponse' ? listing.listing : undefined,
    error: refusal ?? error,
    isLoading: loading && !refusal,
    refresh,
  };
}

const ASK_AGAIN_MS = 30_000;

/**
 * Reloads a reservation whenever somebody comes back to it, and when something has happened to it. Not every build and
 * server tells of that, so as long as the other side can do something, the screen asks for it, too.
 */
function useUpToDate(refresh: () => unknown, isOpen: boolean) {
  useRealtimeResync(refresh);
  useBookingNews(refresh);

  const isFocused = useIsScreenFocused();
  const reload = useEffectEvent(() => {
    if (AppState.currentState !== 'background') refresh();
  });
  useEffect(() => {
    if (!isFocused) return;
    const returning = AppState.addEventListener('change', () => reload());
    const asking = isOpen ? setInterval(() => reload(), ASK_AGAIN_MS) : undefined;
    return () => {
      returning.remove();
      clearInterval(asking);
    };
  }, [isFocused, isOpen]);
}

/** A reservation's first screenful, each shape in the middle of the line that comes in its place. */
const ReservationSkeleton = () => (
  <View accessible role="progressbar" aria-label="Loading" style={styles.page}>
    <View style={styles.words}>
      <SkeletonLoader width="65%" height={14} style={styles.line} />
      <SkeletonLoader width="75%" height={24} style={styles.line} />
    </View>
    <SkeletonLoader width="100%" height={215} style={styles.panel} />
    <View style={styles.words}>
      <SkeletonLoader width="80%" height={24} style={styles.line} />
      <SkeletonLoader width="30%" height={16} style={styles.line} />
    </View>
    <SkeletonLoader width="100%" height={82} style={styles.panel} />
    <View style={[styles.words, styles.facts]}>
      <SkeletonLoader width="40%" height={16} style={styles.line} />
      <SkeletonLoader width="50%" height={14} style={styles.line} />
      <SkeletonLoader width="45%" height={14} style={styles.line} />
    </View>
  </View>
);

type ReservationProblemProps = { error: unknown; onRetry(): Promise<unknown>; onLeave(): void };

/** Why there is no reservation to show, and the ways on. */
function ReservationProblem({ error, onRetry, onLeave }: ReservationProblemProps) {
  const isGone = !error || isServerRefusal(error);
  const [retry, isRetrying] = useSubmit(onRetry);

  return (
    <View style={styles.problem}>
      <ListNotice picture={isGone ? 'Error404' : 'ErrorNetwork'} {...describeProblem(error)} />
      {!!error && <Button preset="fullWidthPrimary" text="Try again" loading={isRetrying} onPress={retry} />}
      <Button preset={error ? 'fullWidthGhost' : 'fullWidthPrimary'} text="Go back" onPress={onLeave} />
    </View>
  );
}

function describeProblem(error: unknown) {
  // To anybody but its guest and its host, a booking does not exist.
  if (!error) return { title: 'Reservation unavailable', message: "We couldn't find this reservation." };
  if (isServerRefusal(error)) return { title: 'Reservation unavailable', message: getErrorMessage(error) };
  // An outage has its banner.
  return { title: "We couldn't load this reservation" };
}

const styles = StyleSheet.create({
  page: { gap: presets[3] },
  words: { gap: presets[1] },
  line: { marginVertical: 4, borderRadius: radius.sm },
  panel: { borderRadius: radius.lg },
  facts: { marginTop: presets[5] },
  problem: { flexGrow: 1, gap: presets[2] },
});
