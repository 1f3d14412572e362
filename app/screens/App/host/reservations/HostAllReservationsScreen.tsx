/*
 * Shows the host's bookings for one status tab, with sorting, refresh by pull, further pages and a
 * way to reach support. The route's `status` seeds local state, that state goes into
 * `useMyReservations`, and the hook's result drives the list, its footer and its empty state. The
 * cards, the event hook and the retry button share one `fetch`, while a pull goes through
 * `restart`. The sort sheet is opened from the header through a ref and hands its choice to
 * `setSortBy`. Status and order together form the list's key, so a change of either mounts a new
 * list.
 */
import { colors, presets } from 'korvane';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  horizontalSpacing,
  ListNotice,
  LoadFailure,
  LongList,
  ScreenLayout,
  type SheetHandle,
  verticalSpacing,
} from '@/components';
import { HeaderSortButton } from '@/components/frames/HeaderSortButton';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import type { HostBookingsInputStatus } from '@/core/graphql/generated';
import type { ScreenProps } from '@/core/navigation/routes';
import { ReservationStatusCard } from '@/domain/hosting/reservation-card/ReservationStatusCard';
import { EmptyListCard } from '@/domain/hosting/reservations/EmptyListCard';
import { findPartnership } from '@/domain/hosting/reservations/findPartnership';
import { LoadingListCard } from '@/domain/hosting/reservations/LoadingListCard';
import { ReservationStatusTabs } from '@/domain/hosting/reservations/ReservationStatusTabs';
import { useHostBookingEvents } from '@/domain/hosting/reservations/useHostBookingEvents';
import { useMyReservations } from '@/domain/hosting/reservations/useMyReservations';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { GetInTouch } from '@/screens/App/support/GetInTouch';
import { useGetInTouchModal } from '@/screens/App/support/useGetInTouchModal';
import { HostReservationsSort } from './HostReservationsSort';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /** `status` is the tab to open. */
    HostAllReservationsScreen: { status: HostBookingsInputStatus };
  }
}

/** All bookings of the host's listings. */
export function HostAllReservationsScreen({ navigation, route }: ScreenProps<'HostAllReservationsScreen'>) {
  const { bottom } = useSafeAreaInsets();
  // The params object that was last acted on. It is compared by identity, not by content. If the
  // screen opened on Upcoming, the host moved to Past and a link asks for Upcoming again, the new
  // params object still differs from this one and the tab goes back to Upcoming.
  const [openedWith, setOpenedWith] = useState(route.params);
  // Only the starting tab comes from here. Taps on the tabs change `status` and leave the route
  // params as they were.
  const [status, setStatus] = useState(openedWith.status);
  // A link can ask for a tab while the screen is open, also for the one that it opened with.
  if (route.params !== openedWith) {
    // Setting state while rendering makes React render again at once, before the children are
    // drawn for the old tab. This line must stay with the next one: without it the comparison
    // would be true on each render and the rendering would loop.
    setOpenedWith(route.params);
    setStatus(route.params.status);
  }

  const reservations = useMyReservations({ asHost: true, status });
  // `reservations` is also kept whole, since `restart` and the flags for the empty state are read
  // from it further down.
  const { data, sortBy, setSortBy, fetch, loadMore, loadingMore, hasMoreFailed } = reservations;
  useHostBookingEvents(fetch);
  // The list's refresh spinner follows this flag alone, so a load that a tab, a new order or an
  // event starts doesn't show it.
  const [isPulled, setPulled] = useState(false);
  const { partnerships } = useActivePartnerships();
  // The three names taken out are wired by hand to props with other names. What remains in
  // `contact` is spread onto `GetInTouch`.
  const { openModal, closeModal, refetchContactOptions, ...contact } = useGetInTouchModal();
  const sortSheet = useRef<SheetHandle>(null);

  // The await keeps the spinner up for the length of the reload. Without it the flag would fall
  // again straight away.
  async function pull() {
    setPulled(true);
    await reservations.restart();
    setPulled(false);
  }

  // A failed page is looked at before a running one, so the retry notice wins if both flags are
  // set. Its button calls the same `loadMore` as reaching the end of the list. With neither flag
  // the footer holds nothing but its top padding.
  function drawFooter() {
    if (hasMoreFailed)
      return <LoadFailure message="We couldn't load more reservations." onRetry={loadMore} />;
    return loadingMore ? (
      <ActivityIndicator accessibilityLabel="Loading more reservations" color={colors['blackAlpha-full']} />
    ) : null;
  }

  return (
    <ScreenLayout
      preset="fixed"
      headerPreset="largeBold"
      title="Reservations"
      leftType="close"
      right={<HeaderSortButton aria-label="Sort" onPress={() => sortSheet.current?.present()} />}
      safeAreaProps={underBottomBar}
    >
      <View style={styles.tabContainer}>
        <ReservationStatusTabs status={status} setStatus={setStatus} />
      </View>
      <LongList
        // Another list begins at its top.
        key={`${status} ${sortBy}`}
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ReservationStatusCard
            reservation={item}
            navigation={navigation}
            refetch={fetch}
            partnership={findPartnership(partnerships, item)}
            onContactSupport={openModal}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={<HostReservationsEmpty status={status} reservations={reservations} />}
        ListFooterComponent={<View style={styles.footer}>{drawFooter()}</View>}
        contentContainerStyle={[styles.bookingList, { paddingBottom: bottom + verticalSpacing.large }]}
        showsVerticalScrollIndicator={false}
        refreshing={isPulled}
        onRefresh={pull}
        onEndReached={loadMore}
        onEndReachedThreshold={0.1}
      />
      <HostReservationsSort
        key={status}
        forwardRef={sortSheet}
        dismissBookingsSort={() => sortSheet.current?.dismiss()}
        sortBy={sortBy}
        onApplySort={(chosen) => {
          // A new order changes the list's key, for example from "Upcoming BookingStartAsc" to
          // "Upcoming CreatedAtDesc", and the list starts at its top. Applying the order already
          // in force leaves the key alone, so the host keeps the place in the list.
          setSortBy(chosen);
          sortSheet.current?.dismiss();
        }}
        status={status}
      />
      <GetInTouch
        {...contact}
        title="Contact us"
        onRetryFetch={refetchContactOptions}
        onDismiss={closeModal}
      />
    </ScreenLayout>
  );
}

/**
 * Defined outside the screen so that it stays one component type. Made inline, it would be a new
 * type on each render and the separators would be mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

type HostReservationsEmptyProps = {
  status: Parameters<typeof EmptyListCard>[0]['status'];
  reservations: ReturnType<typeof useMyReservations>;
};

/** Stands in for the bookings while they load, where they did not load, and where there are none. */
function HostReservationsEmpty({
  status,
  reservations: { loading, hasFailed, fetch },
}: HostReservationsEmptyProps) {
  // Failure goes before loading: while `hasFailed` is set, the notice stays even if `loading` is
  // true.
  if (hasFailed)
    return (
      <ListNotice
        picture="ErrorNetwork"
        title="We couldn't load your reservations"
        action="Try again"
        onPress={fetch}
      />
    );
  // Neither failed nor loading, so the answer is in and holds no bookings.
  if (!loading) return <EmptyListCard status={status} />;
  // Three placeholders are drawn, but the last two are hidden from screen readers, which so meet
  // one loading card and not three.
  return (
    <View style={styles.cards}>
      <LoadingListCard />
      <View aria-hidden style={styles.cards}>
        <LoadingListCard />
        <LoadingListCard />
      </View>
    </View>
  );
}

/**
 * Separator, footer and placeholders all use `presets[3]`, so cards are equally far apart while
 * loading and afterwards.
 */
const styles = StyleSheet.create({
  tabContainer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: verticalSpacing.small },
  bookingList: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: verticalSpacing.small },
  gap: { height: presets[3] },
  footer: { paddingTop: presets[3] },
  cards: { gap: presets[3] },
});
