/*
 * Lets a host put together a special offer: day and time, guests, amenities and price. On mount
 * `startOffer` prepares the checkout, and the screen then reads the draft from the checkout store.
 * The sheets for time, guests and amenities write to that store when saved, and price, warnings
 * and footer follow from what it holds. The calendar is asked whether the chosen time is free.
 * Once a time that has not begun and a price are there, the host goes on to the note, with the
 * figures handed over as route params.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Button, EditSheet, type SheetHandle } from '@/components';
import { useNow } from '@/components/utils/time/useNow';
import { SegmentService } from '@/core/analytics/SegmentService';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { getFreeUntil } from '@/domain/availability/joinFreeTime';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { getSlotHours } from '@/domain/availability/spanSlots';
import { SpecialPriceSheet } from '@/domain/booking-changes/SpecialPriceSheet';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf, chosenOf } from '@/domain/bookings/chosenAmenities';
import type { GuestsSelectorHandle } from '@/domain/bookings/guests/GuestsSelector';
import { ListingGuestsSelector } from '@/domain/bookings/guests/ListingGuestsSelector';
import { EditSelector } from '@/domain/date-time/EditSelector';
import { useDaySlots } from '@/domain/date-time/useDaySlots';
import { beginsWithin } from './beginsWithin';
import { OfferedListing } from './OfferedListing';
import { OfferFrame } from './OfferFrame';
import { OfferPriceRow } from './OfferPriceRow';
import type { OfferListing, OfferParams, SpecialOffersNavigation } from './OfferRoutes';
import { OfferRows } from './OfferRows';
import { findOpenInquiry, type OfferStart, openOfferOf, startOffer } from './startOffer';
import { useOfferPrice } from './useOfferPrice';

/** A host puts an offer together. */
export function MakeOffer(params: OfferParams) {
  const { otherParticipant: guest, listing, bookingId, isInquiry, isReplacement } = params;
  const navigation = useNavigation<SpecialOffersNavigation>();
  const checkout = useOwnCheckout();
  const [start, setStart] = useState<OfferStart>();
  // An effect event sees the latest params without becoming a dependency, so the draft is started
  // once on mount and later renders do not start it over.
  const begin = useEffectEvent(() => setStart(startOffer(checkout, params)));
  // Before anybody sees an empty offer.
  useLayoutEffect(() => begin(), []);

  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);
  const customPrice = useCheckoutStore((state) => state.customPrice);
  const dateSheet = useRef<SheetHandle>(null);
  const guestsSheet = useRef<SheetHandle>(null);
  const amenitiesSheet = useRef<SheetHandle>(null);
  const priceSheet = useRef<SheetHandle>(null);
  // Follows the draft, so a change of time, guests or extras is priced anew. The booking's id is
  // given only for an inquiry.
  const price = useOfferPrice(listing, {
    bookingConfig,
    amenityIds: chosenIdsOf(amenities),
    customPrice,
    bookingId: isInquiry ? bookingId : undefined,
  });
  const now = useNow();
  // Handed to both the calendar check and the date sheet, so the two ask about free time on behalf
  // of the same inquiry.
  const inquiryId = findOpenInquiry(params, now);
  const isFree = useIsTimeFree(listing, bookingConfig, inquiryId);
  // The hooks have to stay above this return, as they must run in every render. Below it the
  // sheets can rely on `start` being set.
  if (!start) return null;

  // `usual` provides the price to compare with, `shown` the sections that the price sheet
  // displays.
  const { usual, shown } = price;
  const hasTimes = !!bookingConfig.startTime && !!bookingConfig.endTime;
  // With a span of 0 hours this asks whether the visit has already begun, judged in the listing's
  // time zone.
  const isLate = beginsWithin(0, bookingConfig, listing.time_zone, now);
  // Only the price for an inquiry is that of its guest, who may have a membership that pays the fees.
  const payer = (isInquiry && guest?.firstName) || 'A guest';
  // Shared by the footer and the rows, so both open the same sheet.
  const changeTime = () => dateSheet.current?.present();
  const changePrice = () => priceSheet.current?.present();

  function goOn() {
    // These two are dropped from the route params; whatever else the screen was given travels on
    // to the note.
    const { booking, isReplacement: _, ...rest } = params;
    // The note screen sends from these params, so the original price is the usual subtotal, even
    // though a special price has been set.
    navigation.navigate('SpecialOfferMessage', {
      ...rest,
      isWithdraw: false,
      specialOffer: openOfferOf(params),
      timeZone: listing.time_zone,
      listingId: listing.id,
      originalPrice: usual.subtotal,
      specialOfferPrice: customPrice,
    });
  }

  // The footer checks the time before the price. Without times, or with a start that has passed,
  // it asks for a day; with a good time but no price it asks for the price; with both it
  // continues. A time that is taken only brings the warning and does not hold the host back. The
  // price row waits for the times, and the amenities row can be pressed only if the listing has
  // some.
  return (
    <OfferFrame
      guest={guest}
      title={
        isReplacement
          ? 'Change your\nspecial offer'
          : `A special offer\nfor ${guest?.firstName || 'your guest'}`
      }
      leftType={isReplacement ? 'left' : 'close'}
      footer={
        // The button leads to whatever the offer still lacks.
        !hasTimes || isLate ? (
          <Button text="Choose a day and time" onPress={changeTime} />
        ) : customPrice ? (
          <Button text="Continue" onPress={goOn} />
        ) : (
          <Button text="Set a special price" onPress={changePrice} />
        )
      }
    >
      <OfferedListing listing={listing} />
      <View>
        <OfferRows
          bookingConfig={bookingConfig}
          warning={
            isLate
              ? 'This time has already begun.'
              : isFree
                ? undefined
                : 'This time is not free in your calendar.'
          }
          amenities={chosenOf(amenities)}
          onPressDate={changeTime}
          onPressGuests={() => guestsSheet.current?.present()}
          onPressAmenities={amenities.length > 0 ? () => amenitiesSheet.current?.present() : undefined}
        />
        {hasTimes && (
          <OfferPriceRow
            listing={listing}
            price={price}
            customPrice={customPrice}
            guestName={payer}
            onPress={changePrice}
          />
        )}
      </View>
      <OfferDateSheet
        forwardRef={dateSheet}
        listing={listing}
        bookingId={bookingId}
        inquiryId={inquiryId}
        start={start}
      />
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

/** False once the calendar says so: the guest could not book the offered time. */
function useIsTimeFree(
  listing: OfferListing,
  { selectedDate, startTime, endTime }: BookingConfig,
  inquiryId?: string,
) {
  // Nothing is asked while a time is missing, since there is no span to check.
  const { timeSlots, isAnswered } = useDaySlots({
    listing,
    bookingId: inquiryId,
    day: selectedDate,
    skip: !startTime || !endTime,
  });
  // Counts as free until the answer is there, so no warning flashes up while the calendar loads.
  if (!isAnswered || !startTime || !endTime) return true;
  // The free stretch from the start has to reach the offer's end, capped at 24 because only the
  // chosen day's slots were asked for. An offer from 20 to 26 therefore needs free time until 24.
  return getFreeUntil(timeSlots.map(getSlotHours), startTime) >= Math.min(endTime, 24);
}

type OfferSheetProps = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: OfferListing;
  bookingId: string | number;
  /**
   * What the offer began with; the tracked events carry it beside the newly saved values.
   */
  start: OfferStart;
};

/** When the guest is to come. */
function OfferDateSheet({
  forwardRef,
  listing,
  bookingId,
  inquiryId,
  start,
}: OfferSheetProps & { inquiryId?: string }) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const updateBookingConfig = useCheckoutStore((state) => state.updateBookingConfig);
  // The picker keeps its choice in a store of its own. The offer takes it over only on saving, so
  // closing the sheet leaves the draft as it was.
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate);
  const startTime = useSelectDateTimeStore((state) => state.startTime);
  const endTime = useSelectDateTimeStore((state) => state.endTime);

  function save() {
    // The same condition disables the button; here it also narrows the types for the lines below.
    if (!selectedDate || !startTime || !endTime) return;
    SegmentService.client?.hostPressedSaveChangeDateTime({
      bookingId,
      newDate: selectedDate,
      newStartTime: startTime,
      newEndTime: endTime,
      ...start.dateTime,
    });
    // Spread over the present booking, so the guests chosen earlier survive a new time.
    updateBookingConfig({ ...bookingConfig, selectedDate, startTime, endTime });
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      isFullWidth
      forwardRef={forwardRef}
      title="Choose a day and time"
      height="90%"
      save={{
        text: 'Save date and time',
        disabled: !selectedDate || !startTime || !endTime,
        onPress: save,
      }}
    >
      <EditSelector isInquiry listing={listing} bookingConfig={bookingConfig} bookingId={inquiryId} />
    </EditSheet>
  );
}

/** Who may come. */
function OfferGuestsSheet({ forwardRef, listing, bookingId, start }: OfferSheetProps) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const updateBookingConfig = useCheckoutStore((state) => state.updateBookingConfig);
  // The selector holds the party while it is being edited, and `save` fetches it through this ref.
  const selector = useRef<GuestsSelectorHandle>(null);

  function save() {
    const party = selector.current?.settle();
    // Without a settled party nothing is tracked or stored, and the sheet stays open.
    if (!party) return;
    SegmentService.client?.hostPressedSaveChangeGuest({
      bookingId,
      newAdultGuest: party.adults,
      newChildrenGuest: party.children,
      newInfantGuest: party.infants,
      newPetGuest: party.pets,
      ...start.guests,
    });
    // Only the party's fields are replaced; day and times stay.
    updateBookingConfig({ ...bookingConfig, ...party });
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Who's coming?"
      height="80%"
      save={{ text: 'Save guests', onPress: save }}
    >
      <ListingGuestsSelector
        listing={listing}
        ref={selector}
        bookingConfig={bookingConfig}
        // The party is read when it is saved.
        onChange={() => {}}
      />
    </EditSheet>
  );
}

/** The extras that the offer's price covers. */
function OfferAmenitiesSheet({ forwardRef, listing }: Pick<OfferSheetProps, 'forwardRef' | 'listing'>) {
  const amenities = useCheckoutStore((state) => state.amenities);
  const updateAmenities = useCheckoutStore((state) => state.updateAmenities);
  /** None until one is tapped. */
  const [picked, setPicked] = useState<string[]>();
  // Taking away the last extra leaves an empty list, which `??` keeps; only undefined falls back
  // to the stored choice. With 'a' stored, tapping it off gives [] and not ['a'] again.
  const selected = picked ?? chosenIdsOf(amenities);

  // Closing forgets the taps, so the next opening starts from the store: with the new choice after
  // a save, with the old one otherwise.
  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Amenities"
      subtitle="Tap to add or remove what your offer includes"
      height="90%"
      save={{
        text: 'Save amenities',
        onPress() {
          updateAmenities(selected);
          forwardRef.current?.close();
        },
      }}
      onClose={() => setPicked(undefined)}
    >
      <AmenitiesSelector
        currentUserIsHost
        scrollEnabled={false}
        listingAmenities={amenities}
        selectedAmenities={selected}
        onChange={setPicked}
        listingTimezone={listing.time_zone}
        listingCountryCode={listing.country_code}
      />
    </EditSheet>
  );
}
