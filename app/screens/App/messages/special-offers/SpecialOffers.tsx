/*
 * Decides between showing an open offer and making a new one, and renders the open one itself. Its
 * terms are converted from the offer to the checkout form, and the price hook and the rows both
 * work from them. No handlers go to the rows, so the terms are read-only here: changing opens the
 * same route again for a replacement, and withdrawing goes on to the message screen with the
 * prices.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { writeDeadline } from '@/components/utils/time/writeTime';
import type { SpecialOfferFragment } from '@/core/graphql/generated';
import { specialOfferToCheckout } from '@/screens/App/messages/booking/chatHeaders';
import { MakeOffer } from './MakeOffer';
import { OfferedListing } from './OfferedListing';
import { OfferFrame } from './OfferFrame';
import { OfferPriceRow } from './OfferPriceRow';
import type { OfferParams, SpecialOffersNavigation, SpecialOffersRoutes } from './OfferRoutes';
import { OfferRows } from './OfferRows';
import { openOfferOf } from './startOffer';
import { useOfferPrice } from './useOfferPrice';

/** The offer that waits for its guest's answer, or else a new one. */
export function SpecialOffers() {
  const { params } = useRoute<RouteProp<SpecialOffersRoutes, 'SpecialOffer'>>();
  // Worked out once, when the screen mounts, so a later change of the params does not swap the
  // offer on show.
  const [offer] = useState(() => openOfferOf(params));
  return offer && !params.isReplacement ? <OpenOffer {...params} offer={offer} /> : <MakeOffer {...params} />;
}

/** The offer that the guest has not answered yet. Its host can still change it or take it back. */
function OpenOffer({ offer, ...params }: OfferParams & { offer: SpecialOfferFragment }) {
  const { otherParticipant: guest, listing, bookingId, isInquiry } = params;
  const navigation = useNavigation<SpecialOffersNavigation>();
  const deviceZone = useTimeZone();
  const terms = specialOfferToCheckout(offer, { poolPrivate: listing });
  const { premiumAmenities: amenities, customPrice } = terms;
  // The booking goes along for an inquiry alone; otherwise the price is asked for without one, as
  // the offer then has a booking of its own.
  const price = useOfferPrice(listing, {
    bookingConfig: terms,
    amenityIds: amenities.map(({ id }) => id),
    customPrice,
    bookingId: isInquiry ? bookingId : undefined,
  });
  // `||` also covers an empty first name.
  const name = guest?.firstName || 'Your guest';

  function withdraw() {
    // The booking is taken out because the message route's params do not include it; the rest
    // travels on.
    const { booking, ...rest } = params;
    navigation.navigate('SpecialOfferMessage', {
      ...rest,
      isWithdraw: true,
      timeZone: listing.time_zone,
      listingId: listing.id,
      originalPrice: price.usual.subtotal,
      specialOfferPrice: customPrice,
    });
  }

  // Changing uses `push` because this screen has the same route name: `navigate` would hand the
  // new params to this screen instead of stacking a second one above it.
  return (
    <OfferFrame
      guest={guest}
      title={'Your\nspecial offer'}
      leftType="close"
      footer={
        <>
          <Button
            text="Change offer"
            onPress={() => navigation.push('SpecialOffer', { ...params, isReplacement: true })}
          />
          <Button
            preset="fullWidthGhost"
            text="Withdraw offer"
            textStyle={styles.withdraw}
            onPress={withdraw}
          />
        </>
      }
    >
      <View style={styles.state}>
        <Text weight="semibold">{`${name} can accept until`}</Text>
        <Text preset="subheadline" color="secondary">
          {writeDeadline(
            offer.expiration_datetime_utc,
            'Thursday, July 4 at 9:05 AM',
            listing.time_zone,
            deviceZone,
          )}
        </Text>
      </View>
      <OfferPriceRow noBorder listing={listing} price={price} customPrice={customPrice} guestName={name} />
      <OfferedListing listing={listing} />
      <View>
        <OfferRows bookingConfig={terms} amenities={amenities} />
      </View>
      {!!offer.note && (
        <View style={styles.note}>
          <Text preset="subheadline" weight="semibold">
            Your note
          </Text>
          <Text preset="subheadline" color="secondary">
            {offer.note}
          </Text>
        </View>
      )}
    </OfferFrame>
  );
}

const styles = StyleSheet.create({
  state: { gap: 2, padding: presets[3], borderRadius: radius.md, backgroundColor: colors['accent-100'] },
  note: { gap: presets[1], padding: presets[3], borderRadius: radius.md, backgroundColor: colors['gray-3'] },
  withdraw: { color: colors['text-danger'] },
});
