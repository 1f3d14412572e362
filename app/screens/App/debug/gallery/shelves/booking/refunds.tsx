/*
 * Fills a gallery shelf with refund and cancellation pieces, as a list of exhibits whose Demo
 * draws the component in question. The option, balance and sheet demos run on fixed values and
 * cause no refund from here. The last demo differs: it lists the signed-in person's own bookings
 * from the server and opens the real cancelling screen with the one pressed. The two sheets share
 * a pattern, in which a button presents the sheet through a ref that the sheet itself fills.
 */
import { presets, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type SheetHandle } from '@/components';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CreditBalanceRow } from '@/domain/refunds/CreditBalanceRow';
import { CreditSelectionSheet } from '@/domain/refunds/CreditSelectionSheet';
import { SelectionComponent } from '@/domain/refunds/SelectionComponent';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { guestBookingsListByState, type ReservationForCard } from '@/domain/reservations/reservationForCard';
import { ConfirmCancelMembership } from '@/screens/App/cancellation/ConfirmCancelMembership';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { bookingCardHelpers } from '@/screens/App/refunds/choice/bookingCardHelpers';
import { ListingDetailsHeader } from '@/screens/App/refunds/choice/ListingDetailsHeader';

/**
 * Each string serves as key, value and title at once. The demo starts with the first one chosen
 * and gives index 0 the piggy bank and the recommendation, so a new order moves those marks while
 * the initial choice stays with its text.
 */
const OPTIONS = ['Credits refund', 'Cash refund'];

export const refunds: Exhibit[] = [
  {
    name: 'SelectionComponent',
    from: '@/domain/refunds/SelectionComponent',
    use: 'One of a few options that need explaining.',
    // WithValue keeps the choice and hands it back as `chosen`. A press sends the option through
    // `choose`, and the comparison with `chosen` then leaves exactly one option selected.
    Demo: () => (
      <WithValue initial="Credits refund">
        {(chosen, choose) => (
          <View role="radiogroup" aria-label="Refund">
            {OPTIONS.map((option, index) => (
              <SelectionComponent
                key={option}
                option={option}
                title={option}
                isSelected={option === chosen}
                onSelect={choose}
                icon={index === 0 ? 'PiggyBank' : 'Money'}
                isRecommended={index === 0}
                description={<Text preset="subheadline-small">Available immediately</Text>}
              />
            ))}
          </View>
        )}
      </WithValue>
    ),
  },
  {
    name: 'CreditBalanceRow',
    from: '@/domain/refunds/CreditBalanceRow',
    use: 'By how much the credits grow, or how much money comes back.',
    // The captions come from the names of the props: `{}` joins to an empty string and so reads
    // "by default", while the third set reads "refundScreen, isCashRefund". The amount stays at
    // 121 throughout, so any difference between the rows is due to the flags.
    Demo: () =>
      [{}, { refundScreen: true }, { refundScreen: true, isCashRefund: true }].map((props) => (
        <Specimen key={JSON.stringify(props)} caption={Object.keys(props).join(', ') || 'by default'}>
          <CreditBalanceRow incomingRefund={121} {...props} />
        </Specimen>
      )),
  },
  {
    name: 'CreditSelectionSheet',
    from: '@/domain/refunds/CreditSelectionSheet',
    use: 'Asks once more before a refund in credits.',
    Demo: CreditsSheet,
  },
  {
    name: 'ConfirmCancelMembership',
    from: '@/screens/App/cancellation/ConfirmCancelMembership',
    use: 'A cancelled booking took the pass with it that it had begun.',
    Demo: MembershipSheet,
  },
  {
    name: 'ReservationDetailsCancel',
    from: '@/screens/App/cancellation/full-screen/ReservationDetailsCancel',
    use: 'Cancelling in full-screen steps: choose one of your bookings. No screen leads here yet.',
    Demo: CancelSteps,
  },
];

/**
 * Confirming only closes the sheet again. The ref is null until the sheet has mounted, hence the
 * optional calls.
 */
function CreditsSheet() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Take the credits" onPress={() => sheet.current?.present()} />
      <CreditSelectionSheet sheetRef={sheet} onConfirm={() => sheet.current?.close()} />
    </>
  );
}

/**
 * Unlike the credits sheet, this one gets no callback, just a refund of 165 and the country to
 * show it for.
 */
function MembershipSheet() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Cancel a booking with its pass" onPress={() => sheet.current?.present()} />
      <ConfirmCancelMembership sheetRef={sheet} refund={165} countryCode="US" />
    </>
  );
}

/**
 * Goes from the list to the cancelling screen in two requests: the query brings what a card needs,
 * and a press fetches the reservation in full.
 */
function CancelSteps() {
  const navigation = useAppNavigation();
  const client = useApolloClient();
  const isSignedIn = useUserStore((state) => !!state.user);
  // Asks for at most eight upcoming bookings, the earliest first. Without a user the query is
  // skipped, and `network-only` keeps a cached list from showing a booking that has been cancelled
  // since.
  const { data } = useQuery(guestBookingsListByState, {
    variables: { input: { status: 'Upcoming', count: 8, skip: 0, sort: 'BookingStartAsc' } },
    skip: !isSignedIn,
    fetchPolicy: 'network-only',
  });
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render, signed in or not.
  if (!isSignedIn)
    return <Text color="secondary">Sign in as the demo guest, who has bookings to cancel.</Text>;

  // The screen takes the whole booking as a parameter, so navigation waits for the fetch, and
  // nothing opens when that yields nothing. A pending booking sets `isRequestInstead`; any other
  // status leaves it false.
  async function open({ id, status }: ReservationForCard) {
    const bookingData = await fetchReservation(client, Number(id));
    const isRequestInstead = status === BookingStatuses.Pending;
    if (bookingData) navigation.navigate('ReservationDetailsCancel', { bookingData, isRequestInstead });
  }

  // While the query runs `data` is undefined and the view stays empty.
  return (
    <View style={styles.bookings}>
      {data?.guestBookings.data.map((booking) => (
        <ListingDetailsHeader
          key={booking.id}
          listingInfo={bookingCardHelpers.getListingInfoFromPrivateListing(booking.poolPrivate)}
          bookingInfo={bookingCardHelpers.getBookingInfoFromReservation(booking)}
          showBookingRequests
          navigateToListing={() => void open(booking)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ bookings: { gap: presets[3] } });
