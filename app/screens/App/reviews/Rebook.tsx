/*
 * Offers a place again to a guest who has stayed there, as a screen of its own or inside a sheet.
 * Pressing the option checks what the guest still lacks, finds their pass and sets a checkout id,
 * all at once. A guest who lacks nothing goes to the choice of date and time, with earlier choices
 * carried over; another goes to the listing's page. The listing is kept in state and replaced by a
 * fresh one when the guest returns, so the offer and the booking use the same data.
 */
import { CommonActions } from '@react-navigation/native';
import { Image } from 'expo-image';
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Helpers,
  horizontalSpacing,
  poolDefaultImage,
  ResponsiveImage,
  ScreenLayout,
  UserAvatar,
  useAppNavigation,
  useSubmit,
} from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { findCover } from '@/components/image/findCover';
import { Loader } from '@/components/loader/overlay/Loader';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingPassesForGuestQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { showError } from '@/core/toast/showError';
import { lacksNothingToBook } from '@/domain/booking-entry/admitGuest';
import { askForGuestPass } from '@/domain/booking-entry/askForGuestPass';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { earlierChoices } from '@/domain/booking-entry/earlierChoices';
import { withoutBegunVisit } from '@/domain/booking-entry/withoutBegunVisit';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { noteStepTap } from '@/domain/bookings/StepTapGuard';
import { toBookedListing } from '@/domain/listing-detail/BookedListing';
import { promoCodeStateForFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import { useCustomTypeName } from '@/domain/listings/type-names/useCustomTypeName';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';
import type { GuestPass } from '@/domain/passes/passFragments';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { CloseButton } from '@/domain/reviews/form/CloseButton';
import { describeRebook } from './describeRebook';
import { RebookOption } from './RebookOption';

/**
 * The one member of the query's union that carries passes; its other results can't be handed in.
 */
type ListingPassesForGuestOutput = Extract<
  ListingPassesForGuestQuery['listingPassesForGuestV2'],
  { __typename: 'ListingPassesForGuestOutput' }
>;

type Props = {
  reservation: Pick<Reservation, 'id' | 'poolPrivate'>;
  /** Absent where they are not known. */
  passes?: ListingPassesForGuestOutput;
  /** The passes are still to come. */
  loading: boolean;
  /** With false when the guest closes it, and with true when they have gone on to book. */
  onClose(hasContinued: boolean): void;
  /** It is a screen of its own, and stays open beneath the booking. */
  fromResDetails: boolean;
};

/** Offers a place that the guest has been to. */
export function Rebook({ reservation, passes, loading, onClose, fromResDetails }: Props) {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const client = useApolloClient();
  // Starts as the reservation's copy. Later code must read this and not the prop, which stays as
  // it was.
  const [listing, setListing] = useState(reservation.poolPrivate);
  // Whoever returns may have booked meanwhile, and used up the listing's code.
  useOnReturn(async () => {
    // A missing stay or listing leaves the present one in place.
    const latest = await fetchReservation(client, Number(reservation.id));
    if (latest?.poolPrivate.id) setListing(latest.poolPrivate);
  });
  const { title, offer, price } = describeRebook(listing, useCustomTypeName(listing));
  const cover = findCover(listing.images);
  // The false left by a full screen is ignored as a style; only in the sheet are the top corners
  // rounded.
  const picture = [styles.picture, !fromResDetails && styles.inSheet];

  // Reads the checkout id that book has tried to set before, so it must not run ahead of it. A
  // rating of 0 is sent as 5, while 4.2 stays 4.2.
  async function track() {
    const checkoutId = await Helpers.getCheckoutId();
    SegmentService.client?.userPressedContinueRebookScreen({
      bookingId: Number(reservation.id),
      checkoutId,
      listingId: Number(listing.id),
      rating: listing.rating > 0 ? listing.rating : 5,
      price,
      priceType: pricingSchemeUtils.mapPricingSchemeToShortTrackingType(
        listing.currentPoolPrice?.pricing_scheme,
      ),
    });
  }

  // Nothing navigates until the three answers are in, and the last steps depend on where the offer
  // is shown.
  const [book, isBusy] = useSubmit(async (isInFront) => {
    // Known passes settle the guest pass without a request, even when it is null; the server is
    // asked only where passes is absent. Starting the id inside then lets the catch take an error
    // thrown at once as well as a rejection.
    const [isReady, guestPass] = await Promise.all([
      lacksNothingToBook(listing),
      passes ? (passes.guestPass ?? null) : askForGuestPass(client, listing.id),
      // The id only ties events together: the guest goes on without one.
      Promise.resolve()
        .then(Helpers.setCheckoutId)
        .catch(() => {}),
    ]);
    // The guest may have left during the wait, and must not be pulled into a booking then.
    if (!isInFront()) return;
    // There are three answers: undefined means that the profile is not known, true that booking
    // can begin, and false that something is still lacking. Testing for undefined first keeps it
    // from being taken as false.
    if (isReady === undefined) return showError('Your profile did not load. Please try again.');
    if (isReady) beginBooking(guestPass);
    // That page's button asks for the rest.
    else navigation.navigate('PoolDetailsLong', { poolId: listing.id, isSearched: false });
    // Not awaited, and its errors are dropped, so tracking neither delays nor stops the booking.
    void track().catch(() => {});
    // A sheet closes with true, as the guest has gone on. The screen stays open, and useOnReturn
    // refreshes it later.
    if (!fromResDetails) onClose(true);
  });

  // Keeps a strict order: read the earlier choices, navigate, then fetch the store again and
  // prepare it.
  function beginBooking(guestPass?: GuestPass | null) {
    noteStepTap();
    // Has to be read before the dispatch, since the store fetched after it is the new booking's.
    const earlier = earlierChoices(checkoutStore.getState(), listing);
    // The earlier choices are spread last, so they win over the values above them. Without any,
    // the date stays undefined and the guest chooses afresh.
    const params: BookingFlowParams = {
      pool: toBookedListing(listing),
      selectedDate: undefined,
      promoInfo: promoCodeStateForFeaturedPromo(listing),
      guestPass,
      fromScreen: 'Reviews',
      availablePasses: getAvailableMemberships(passes?.availablePasses, guestPass),
      ...earlier,
    };
    navigation.dispatch(
      CommonActions.navigate('SelectDateTimeScreen', withoutBegunVisit(params, listing.time_zone)),
    );
    // Only now, this is the store of the booking.
    const checkout = checkoutStore.getState();
    // Carried-over choices keep the booking's state apart from its reason; otherwise the booking
    // begins anew.
    if (earlier) checkout.resetReason();
    else checkout.beginBooking();
  }

  // The loader comes after the body and covers it while busy or while passes load, but the close
  // button is kept above, so the guest can always leave.
  return (
    <ScreenLayout preset="fixed" hideHeader safeAreaProps={{ edges: ['bottom'] }} testID="Rebook">
      {cover ? (
        <ResponsiveImage source={cover.url} containerStyle={picture} />
      ) : (
        <Image aria-hidden source={poolDefaultImage} contentFit="cover" style={picture} />
      )}
      <ScrollBody bounces={false} contentContainerStyle={styles.body}>
        <View style={styles.header}>
          <Text role="heading" preset="title-2" style={styles.title}>
            {title}
          </Text>
          <UserAvatar user={listing.user} />
        </View>
        <Text color="secondary">Rebook this space and save time</Text>
        <RebookOption
          icon="PiggyBank"
          title={offer}
          description="Places are booking up fast - avoid the scheduling hassle and reserve your local escape."
          action={book}
        />
      </ScrollBody>
      {(isBusy || loading) && <Loader loading transparent />}
      <View style={[styles.close, { top: fromResDetails ? insets.top + presets[2] : presets[3] }]}>
        <CloseButton onClose={() => onClose(false)} />
      </View>
    </ScreenLayout>
  );
}

/**
 * The title's limit leaves room for the host's avatar in the same row.
 */
const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: '30%',
  },
  inSheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' },
  body: { gap: presets[3], padding: horizontalSpacing.midLarge, paddingTop: presets[4] },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { maxWidth: '75%' },
  // Above the veil, which blocks the rest.
  close: { position: 'absolute', left: horizontalSpacing.midLarge, zIndex: 10_000 },
});
