/*
 * Lays out the host's home as one scrolling page, with a header and banner given by the caller and
 * the bookings and listing taken from `home`. Until the first load of the reservations has ended,
 * a skeleton stands in for everything below the unfinished listings; after that the lower part
 * stays. Pulling the page down runs the refresh of `home`. A press on contact support, from a
 * reservation card or from the resources, is kept as state here and draws the support piece
 * outside the scroll view.
 */
import { useScrollToTop } from '@react-navigation/native';
import { Card, colors, presets, Text, Touchable } from 'korvane';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { lazyPiece } from '@/components/lazyPiece';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { Loader } from '@/components/loader/modal/Loader';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useManageListingCard } from '@/domain/hosting/listing-cards/useManageListingCard';
import { useFreshMyPools } from '@/domain/hosting/my-listings/useFreshMyPools';
import { ReservationStatusCard } from '@/domain/hosting/reservation-card/ReservationStatusCard';
import { EmptyListCard } from '@/domain/hosting/reservations/EmptyListCard';
import { findPartnership } from '@/domain/hosting/reservations/findPartnership';
import { LoadingListCard } from '@/domain/hosting/reservations/LoadingListCard';
import { ReservationStatusTabs } from '@/domain/hosting/reservations/ReservationStatusTabs';
import { hasOnlyIncompleteManageListings } from '@/domain/hosting/selected-listing/manageTabSelection';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { findIncompleteListings } from '@/domain/listings/ListingStatus';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import type { ContactSupportProps } from './ContactSupport';
import { HostHomeSkeleton } from './HostHomeSkeleton';
import { HostResources } from './HostResources';
import { HostOnLoadSheetsResolver } from './on-load/HostOnLoadSheetsResolver';
import { ThingsToDoToday } from './ThingsToDoToday';
import { HostToDo } from './to-dos/HostToDo';
import type { HostHome } from './useHostHome';

/**
 * The `require` sits inside a function, so importing this page does not by itself run the support
 * module. The import of its props above is of a type only and leaves nothing at run time.
 */
const ContactSupport = lazyPiece<ContactSupportProps>(() => require('./ContactSupport').ContactSupport);

type Props = {
  /**
   * Passed in and not created here, so that the caller's header can go by the same data.
   */
  home: HostHome;
  /**
   * Drawn inside the scroll view as its first child, so it scrolls away with the page.
   */
  header: ReactNode;
  /** Above the reservations, with margins of its own. */
  banner?: ReactNode;
  testID: string;
};

/** The host's home. Its generations differ in what stands on top, and in how much they show. */
export function HostHomePage({ home, header, banner, testID }: Props) {
  const { top } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);
  // A press on the tab that is already open scrolls the page back to its top, through this ref.
  useScrollToTop(page);
  // Has a flag of its own, apart from `reservations.loading`, so the spinner at the top answers to
  // the host's pull and not to each load, such as one after a change of status.
  const { isRefreshing, refresh } = useRefresh(home.refresh);
  // Undefined until the first press, so support is not drawn before somebody asks for it.
  const [contactAsked, setContactAsked] = useState<object>();
  // A new object each time, because ContactSupport opens again when the identity of `asked`
  // changes. With `true` in its place, a second press would set the same value and nothing would
  // happen.
  const contactSupport = () => setContactAsked({});
  // Goes from false to true once and never back. On a first load the skeleton shows; when the host
  // later changes the tab and `loading` is true again, the section stays and only its list shows a
  // loading card.
  const [isOpen, setIsOpen] = useState(false);
  // Set while rendering, so React renders again at once, without first showing a skeleton that is
  // no longer needed. The check of `isOpen` is what keeps this from looping.
  if (!isOpen && !home.reservations.loading) setIsOpen(true);

  // The app can open on this screen, so it lifts the launch screen, before it asks the server for anything.
  useLayoutEffect(() => hideSplashAfterPaint({ isDrawn: true }), []);

  // The strip under the clock, the support piece and the sheets are siblings of the scroll view,
  // so they do not move with it. The strip comes after it in order to lie on top.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <ScrollView
        ref={page}
        testID={testID}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            colors={[colors['accent-500']]}
            progressViewOffset={top}
          />
        }
      >
        {header}
        <HostToDo />
        {banner}
        <UnfinishedListings />
        {isOpen ? (
          <>
            <HomeReservations home={home} onContactSupport={contactSupport} />
            <View style={styles.divider} />
            {home.listing && <ThingsToDoToday listing={home.listing} />}
            <HostResources onContactSupport={contactSupport} />
          </>
        ) : (
          <HostHomeSkeleton />
        )}
      </ScrollView>
      {/* Behind the phone's clock, which stays light when the header has scrolled away. */}
      <View style={[styles.underClock, { height: top }]} />
      {contactAsked && <ContactSupport asked={contactAsked} />}
      <HostOnLoadSheetsResolver />
    </View>
  );
}

/**
 * Wraps a load with the flag that RefreshControl needs.
 */
function useRefresh(load: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function refresh() {
    setIsRefreshing(true);
    // The spinner stays for as long as this promise is open, so `load` must resolve only when the
    // new data is there.
    await load();
    setIsRefreshing(false);
  }
  return { isRefreshing, refresh };
}

/** For somebody who has left their first listing half way. Who has finished one finds the rest in their profile. */
function UnfinishedListings() {
  // The hook returns a component, which is why the name has a capital and is used as a tag below.
  const ListingCard = useManageListingCard();
  const { resume, isResuming } = useResumeListing();
  // Until the pools have come, the list counts as empty, and the section draws nothing.
  const { data: all = [] } = useFreshMyPools();
  const listings = findIncompleteListings(all);
  // Both checks are needed: with two unfinished listings and a finished one, the first lets the
  // section through and the second hides it. The return stands below the hooks, which have to run
  // on every render.
  if (listings.length === 0 || !hasOnlyIncompleteManageListings(all)) return null;

  // One loader serves all the cards, since `isResuming` does not say which listing is being
  // opened.
  return (
    <View style={styles.section}>
      <Text role="heading" preset="title-3" weight="bold">
        {listings.length === 1 ? 'Finish your listing' : 'Finish your listings'}
      </Text>
      {listings.map((listing) => (
        <Card key={listing.id}>
          <ListingCard listing={listing} onPress={resume} />
        </Card>
      ))}
      <Loader loading={isResuming} transparent />
    </View>
  );
}

type HomeReservationsProps = { home: HostHome; onContactSupport(): void };

/** The next few bookings, or the latest ones, with the way to all of them. */
function HomeReservations({ home, onContactSupport }: HomeReservationsProps) {
  // `refresh` is the same function that pulling the page down runs, here without the spinner at
  // the top.
  const { status, setStatus, reservations, refresh } = home;
  const navigation = useAppNavigation();
  const { partnerships } = useActivePartnerships();

  // Gives exactly one of four results, tested in this order: loading, failed, empty, bookings.
  // Were emptiness tested before failure, a failed load with no rows would pass for a host without
  // bookings.
  function drawList() {
    if (reservations.loading) return <LoadingListCard />;
    if (reservations.hasFailed) {
      return <LoadFailure message="We couldn't load your reservations." onRetry={refresh} />;
    }
    if (reservations.data.length === 0) return <EmptyListCard status={status} />;
    // The partnership is looked up anew for each booking on each render, so cards drawn before the
    // partnerships have come are matched once they arrive.
    return reservations.data.map((reservation) => (
      <ReservationStatusCard
        key={reservation.id}
        reservation={reservation}
        navigation={navigation}
        refetch={refresh}
        partnership={findPartnership(partnerships, reservation)}
        onContactSupport={onContactSupport}
      />
    ));
  }

  // The link hands the current status to the full list, so that it can open on the tab the host
  // was looking at.
  return (
    <View style={styles.reservations}>
      <Text role="heading" preset="title-3" weight="bold">
        Reservations
      </Text>
      <ReservationStatusTabs status={status} setStatus={setStatus} />
      <View style={styles.reservationCards}>{drawList()}</View>
      <Touchable
        role="link"
        onPress={() => navigation.navigate('HostAllReservationsScreen', { status })}
        style={styles.viewAll}
      >
        <Text weight="semibold" color="secondary" style={styles.viewAllReservationsText}>
          View all reservations
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * `underClock` has no height here, because it depends on the phone's top inset and is added where
 * the strip is drawn. `reservations` has padding below as well as above, unlike `section`, since
 * the divider follows it directly.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  divider: { height: 10, backgroundColor: colors['background-tertiary'] },
  underClock: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors['background-accent'],
  },
  section: {
    gap: presets[3],
    paddingTop: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  reservations: {
    gap: presets[2],
    paddingVertical: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  reservationCards: { gap: presets[3], marginTop: presets[1] },
  viewAll: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  viewAllReservationsText: { textDecorationLine: 'underline' },
});
