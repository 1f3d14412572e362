import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  horizontalSpacing,
  ListNotice,
  LoadFailure,
  LongList,
  ScreenLayout,
  verticalSpacing,
} from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import { useAnnouncement } from '@/components/useAnnouncement';
import { openView } from '@/core/links/linkNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { whereabouts } from '@/core/navigation/whereabouts';
import { ReservationCard } from '@/domain/reservation-card/ReservationCard';
import { ReservationCardLoading } from '@/domain/reservation-card/ReservationCardLoading';
import {
  ReservationStatusPills,
  type ReservationsTab,
} from '@/domain/reservation-card/ReservationStatusPills';
import { type NextPage, useGuestBookings } from './useGuestBookings';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Dips:
      | {
          /** The tab to open: "today", "upcoming" or "past". */
          status?: string;
          /** New for every link. */
          linkHandlingID?: number;
          /** Opens this booking on top of the list. It goes before `successfulBookingId`, which was just made. */
          bookingId?: string | number | null;
          successfulBookingId?: string | number | null;
          /** Handed on to the booking's page. */
          openRequestRefundModal?: boolean | null;
        }
      | undefined;
  }
}

/** After a change from a card the server needs a moment until its lists tell of it. */
const CHANGE_SETTLES_MS = 1000;

/** The guest's bookings. */
export function DipsScreen(props: ScreenProps<'Dips'>) {
  const { navigation, route } = props;
  const { bottom } = useSafeAreaInsets();
  const { status, linkHandlingID } = route.params ?? {};
  const opening = `${status} ${linkHandlingID}`;
  const [openedWith, setOpenedWith] = useState(opening);
  const [tab, setTab] = useState(asTab(status));
  // A link can open another tab while the list is there, also the one that it opened with.
  if (opening !== openedWith) {
    setOpenedWith(opening);
    setTab(asTab(status));
  }

  useOpenBooking(props);
  const { bookings, nextPage, hasFailed, refreshing, refresh, retry, loadMore } = useGuestBookings(tab);

  /** Home, also after a booking. Whatever a link has opened this list over stays open. */
  function goBack() {
    navigation.setParams(NO_BOOKING);
    if (whereabouts.liesOnTabs(linkHandlingID ? [] : ['PoolDetailsLong']))
      openView('guest', { screen: 'TodayTab' });
    else navigation.goBack();
  }

  return (
    <ScreenLayout preset="fixed" title="Bookings" onLeftPress={goBack} safeAreaProps={underBottomBar}>
      <View style={styles.pills}>
        <ReservationStatusPills key={openedWith} incomingInitialTab={tab} onStateChange={setTab} />
      </View>
      <LongList
        key={tab}
        data={bookings}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ReservationCard
            reservation={item}
            onFinishEditBooking={() => setTimeout(refresh, CHANGE_SETTLES_MS)}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={
          hasFailed ? (
            <ListNotice
              picture="ErrorNetwork"
              title="We couldn't load your bookings"
              action="Try again"
              onPress={retry}
            />
          ) : bookings ? (
            <ListNotice
              picture="PickDate"
              title="You don't have any reservations here yet"
              action="Explore Lagunex"
              onPress={() => openView('guest', { screen: 'ExploreTab' })}
            />
          ) : (
            <Placeholders />
          )
        }
        ListFooterComponent={<BookingsListFooter nextPage={nextPage} onRetry={retry} />}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + verticalSpacing.large }]}
        showsVerticalScrollIndicator={false}
        refreshing={refreshing}
        onRefresh={refresh}
        onEndReached={loadMore}
        onEndReachedThreshold={10}
      />
    </ScreenLayout>
  );
}

const asTab = (status?: string): ReservationsTab =>
  status === 'upcoming' || status === 'past' ? status : 'today';

const Gap = () => <View style={styles.gap} />;

const Placeholders = () => (
  <View role="progressbar" aria-label="Loading your bookings">
    <ReservationCardLoading />
    <Gap />
    <ReservationCardLoading />
    <Gap />
    <ReservationCardLoading />
  </View>
);

const NO_BOOKING = { bookingId: null, successfulBookingId: null, openRequestRefundModal: null };

/**
 * Goes on to the booking that the list was opened for, before the list is seen. The booking is then forgotten, so that
 * the way back leads to the list.
 */
function useOpenBooking({ navigation, route }: ScreenProps<'Dips'>) {
  const { bookingId, successfulBookingId, openRequestRefundModal } = route.params ?? {};
  const id = Number(bookingId ?? successfulBookingId) || 0;
  const isFocused = useIsScreenFocused();

  const open = useEffectEvent(() => {
    navigation.setParams(NO_BOOKING);
    navigation.navigate(
      'ReservationDetails',
      {
        bookingId: id,
        isHost: false,
        openRequestRefundModal: openRequestRefundModal ?? undefined,
        // Whoever follows a link wants to see the booking, which offers one, too.
        offersLifeguard: bookingId == null,
      },
      // A page of its own: one that lies further down is of another booking.
      { pop: false },
    );
  });
  useLayoutEffect(() => {
    if (id && isFocused) open();
  }, [id, isFocused]);
}

const PAGE_FAILED = "We couldn't load more bookings.";

function BookingsListFooter({ nextPage, onRetry }: { nextPage: NextPage; onRetry(): void }) {
  useAnnouncement(nextPage === 'failed' ? PAGE_FAILED : undefined);
  if (nextPage === 'none') return null;

  return (
    <View style={{ paddingTop: verticalSpacing.large }}>
      {nextPage === 'failed' ? (
        <LoadFailure message={PAGE_FAILED} onRetry={onRetry} />
      ) : (
        <ReservationCardLoading />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: verticalSpacing.small },
  list: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: verticalSpacing.small },
  gap: { height: verticalSpacing.large },
});
