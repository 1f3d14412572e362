import { useNavigation } from '@react-navigation/native';
import { presets } from 'korvane';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type SheetHandle } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { getInstantOfHour } from '@/components/utils/time/getInstantOfHour';
import { SpecialPriceSheet } from '@/domain/booking-changes/SpecialPriceSheet';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf, chosenOf } from '@/domain/bookings/chosenAmenities';
import { OfferAmenitiesSheet } from './OfferAmenitiesSheet';
import { OfferDateSheet } from './OfferDateSheet';
import { OfferFrame } from './OfferFrame';
import { OfferGuestsSheet } from './OfferGuestsSheet';
import { OfferListing } from './OfferListing';
import { OfferPriceLines } from './OfferPriceLines';
import type { OfferParams, SpecialOffersNavigation } from './OfferRoutes';
import { OfferRows } from './OfferRows';
import { type OfferStart, startOffer } from './startOffer';
import { useOfferPrice } from './useOfferPrice';

/** What is still to do before the offer can go out. */
function findMissing({ selectedDate, startTime, endTime }: BookingConfig, zone: string, price?: number) {
  if (!selectedDate || !startTime || !endTime) return 'Choose a day and time.';
  if (getInstantOfHour(selectedDate, startTime, zone) <= Date.now())
    return 'This time has already begun. Choose a later one.';
  return price ? undefined : 'Set a special price.';
}

/** A host puts an offer together. */
export function MakeOffer(params: OfferParams) {
  const { otherParticipant: guest, listing, bookingId, isInquiry, isReplacement } = params;
  const navigation = useNavigation<SpecialOffersNavigation>();
  const [start, setStart] = useState<OfferStart>();
  const begin = useEffectEvent(() => setStart(startOffer(params)));
  // Before anybody sees what an earlier booking has left in the store.
  useLayoutEffect(() => begin(), []);

  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);
  const customPrice = useCheckoutStore((state) => state.customPrice);
  const dateSheet = useRef<SheetHandle>(null);
  const guestsSheet = useRef<SheetHandle>(null);
  const amenitiesSheet = useRef<SheetHandle>(null);
  const priceSheet = useRef<SheetHandle>(null);
  const price = useOfferPrice(listing, {
    bookingConfig,
    amenityIds: chosenIdsOf(amenities),
    customPrice,
    bookingId: isInquiry ? bookingId : undefined,
  });
  if (!start) return null;

  const { usual, shown } = price;
  const missing = findMissing(bookingConfig, listing.time_zone, customPrice);
  const hasTimes = !!bookingConfig.startTime && !!bookingConfig.endTime;
  const name = guest?.firstName || 'your guest';

  function goOn() {
    const { booking, isReplacement: _, ...rest } = params;
    navigation.navigate('SpecialOfferMessage', {
      ...rest,
      isWithdraw: false,
      timeZone: listing.time_zone,
      listingId: listing.id,
      originalPrice: usual.subtotal,
      specialOfferPrice: customPrice,
    });
  }

  return (
    <OfferFrame
      guest={guest}
      title={isReplacement ? 'Change your\nspecial offer' : `A special offer\nfor ${name}`}
      leftType={isReplacement ? 'left' : 'close'}
      footer={
        <>
          {missing && (
            <CentredText preset="subheadline" color="secondary" aria-live="polite">
              {missing}
            </CentredText>
          )}
          <Button text="Continue" disabled={!!missing} onPress={goOn} />
        </>
      }
    >
      <OfferListing listing={listing} />
      <View>
        <OfferRows
          bookingConfig={bookingConfig}
          amenities={chosenOf(amenities)}
          onPressDate={() => dateSheet.current?.present()}
          onPressGuests={() => guestsSheet.current?.present()}
          onPressAmenities={amenities.length > 0 ? () => amenitiesSheet.current?.present() : undefined}
        />
      </View>
      {hasTimes && (
        <View style={styles.price}>
          <OfferPriceLines listing={listing} price={price} customPrice={customPrice} guestName={name} />
          <Button
            preset="fullWidthInverseBlack"
            text={customPrice ? 'Change the price' : 'Set a special price'}
            onPress={() => priceSheet.current?.present()}
          />
        </View>
      )}
      <OfferDateSheet forwardRef={dateSheet} listing={listing} bookingId={bookingId} start={start} />
      <OfferGuestsSheet forwardRef={guestsSheet} listing={listing} bookingId={bookingId} start={start} />
      <OfferAmenitiesSheet forwardRef={amenitiesSheet} listing={listing} />
      <SpecialPriceSheet
        isHost
        forwardRef={priceSheet}
        listing={listing}
        sections={shown.sections}
        basePrice={usual.hasAmounts ? usual.subtotal : undefined}
        loadingPrice={shown.loading}
        bookingId={Number(bookingId)}
      />
    </OfferFrame>
  );
}

const styles = StyleSheet.create({ price: { gap: presets[4] } });
