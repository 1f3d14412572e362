/*
 * Asks for a note to the host and a reason before the checkout. The text itself is written by
 * BookingReason into the checkout store; this screen only watches whether there is any, to decide
 * if Continue is open. The route's params travel on to the next step, and openBookingStep may lead
 * to the choice of a time instead when the visit has begun.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, UserAvatar } from '@/components';
import { PageTitle } from '@/components/text/PageTitle';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { askForNote, isTooLargeToBeSilent } from '@/domain/booking-entry/noteToHost';
import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { openBookingStep } from '@/screens/App/booking/openBookingStep';
import { StepButton } from '@/screens/App/booking/StepButton';
import { BookingReason } from './BookingReason';

/**
 * Merges this route into the app's shared list, which gives ScreenProps the type of its params.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SendMessageToHost: BookingFlowParams;
  }
}

/** The last step before the checkout where the host must accept the booking first. */
export function SendMessageToHost({ route: { params } }: ScreenProps<'SendMessageToHost'>) {
  // Yields a boolean and not the text, so typing re-renders the screen only when the note turns
  // from blank to filled or back. It stands above the early return because hooks must run in the
  // same order each time.
  const hasMessage = useCheckoutStore(({ messageForHost }) => !!messageForHost?.trim());
  // pool wins when the params carry both.
  const listing = params.pool ?? params.listing;
  if (!listing) return <MissingListing title="Say hi to your host" />;

  // A copy, in which only fromScreen changes. The day, the hours and the party go on as they came.
  const next = { ...params, fromScreen: 'SendMessageToHost' };
  // A party of 11 has to write something, one of 10 need not.
  const isMessageMissing = !hasMessage && isTooLargeToBeSilent(params);
  const { user: host, listingType } = listing;
  const place = arenaForListingType(listingType.name);
  // Fits between the host's name and the place: it begins with the mark that closes "Hi Ana" and
  // ends with "Your ", so its punctuation and last space matter.
  const greeting = wordForSpace(
    '! Looking forward to a relaxing swim with a few friends. Your ',
    listingType.name,
  );

  return (
    <ScreenLayout
      headerPreset="largeBold"
      addHorizontalSpacing
      footer={
        <StepButton
          text="Continue"
          disabled={isMessageMissing}
          hint={isMessageMissing ? askForNote(host.firstname) : undefined}
          onPress={() => openBookingStep({ screen: 'BookingDetailsScreen', params: next }, listing)}
        />
      }
      testID="SendMessageToHost"
    >
      <View style={styles.words}>
        <View style={styles.title}>
          <View style={styles.greeting}>
            <PageTitle>Say hi to your host</PageTitle>
          </View>
          <UserAvatar user={host} size="m" />
        </View>
        <Text color="secondary">
          A quick note helps {host.firstname} know what you’re planning and makes it easier for them to
          approve your booking quicker.
        </Text>
      </View>
      <BookingReason
        onlyReasons
        listingId={listing.id}
        bookingConfig={toBookingConfig(params)}
        placeholder={`Hi ${host.firstname}${greeting}${place} looks great—thanks for hosting!`}
      />
      <ListingPoolPassPurchaseSuccessOverlay />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  words: { gap: presets[2], marginBottom: presets[4] },
  title: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  greeting: { flex: 1 },
});
