/*
 * Shows what is booked at checkout: the day with its times, the party and the amenities, each in a
 * row that can open a sheet. The rows are drawn from the checkout store, and the date and guests
 * sheets save into that same store, so a change comes back here as a new render. A press goes
 * through one shared handler, which presents the sheet by its ref and sends a report of the
 * booking as it stood. The kind of booking decides which rows can be pressed and whether the
 * host's advance notice counts.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import pluralize from 'pluralize';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditTab, horizontalSpacing, type SheetHandle } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { shouldShowAdvanceNoticeWarning } from '@/components/utils/time/shouldShowAdvanceNoticeWarning';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import { describeAmenityForTrack } from '@/domain/amenities/describeAmenityForTrack';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { AdvanceNotice } from '@/domain/price-breakdown/AdvanceNotice';
import { LongBookingSmartPricingBanner } from '@/domain/pricing/smart/LongBookingSmartPricingBanner';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { SmartPricingBannerTestIds } from '@/domain/pricing/smart/SmartPricingBannerTestIds';
import { useCheckoutPassPricing } from '@/screens/App/checkout/payment/passes/useCheckoutPassPricing';
import { SectionBand } from '@/screens/App/checkout/SectionBand';
import { CheckoutAmenitiesSheet } from './CheckoutAmenitiesSheet';
import { CheckoutDateSheet } from './CheckoutDateSheet';
import { CheckoutGuestsSheet } from './CheckoutGuestsSheet';
import { getAmenitiesInfo } from './getAmenitiesInfo';
import { getGuestInfo } from './getGuestInfo';

export type CheckoutBookingInfoProps = {
  listing: BookedListing;
  /**
   * Fixes the day and the party. The amenities row can still open, but says "View" in place of
   * "Edit".
   */
  isSpecialOffer: boolean;
  /** What the host has said yes to, if anything. */
  approval?: Pick<BookingFlowParams, 'bookingId' | 'hasAllHours' | 'instantOverride'>;
  /** No prices follow, so the section needs no band under it. */
  isZeroPrice: boolean;
  /**
   * Fixes all three rows, drops the advance notice and turns the heading into "Details".
   */
  isPaidPartnership: boolean;
  /**
   * Null and undefined both leave the banner out.
   */
  longBookingPricing?: ParsedSmartPricingDisplay | null;
};

/** The day, the guests and the extras, each with a way to change it. Nothing until there is a time. */
export function CheckoutBookingInfo(props: CheckoutBookingInfoProps) {
  const { listing, isSpecialOffer, approval, isZeroPrice, isPaidPartnership, longBookingPricing } = props;
  const { searchId } = useSearchAnalytics();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);
  const guestPassId = useCheckoutStore((state) => state.selectedPass?.id);
  const { coverage } = useCheckoutPassPricing(guestPassId, listing.time_zone);
  // Each of these refs joins a row to its sheet: the sheet below fills it, and the row's press
  // handler presents through it.
  const dateSheet = useRef<SheetHandle>(null);
  const guestsSheet = useRef<SheetHandle>(null);
  const amenitiesSheet = useRef<SheetHandle>(null);

  const { selectedDate, startTime, endTime } = bookingConfig;
  // Keep the hooks above this return, since React needs the same hooks to run on every render.
  // Past this point the day and both times are certain, and the formatting and the approval check
  // below rely on that. The three sheets are left out along with the rows.
  if (!selectedDate || !startTime || !endTime) return null;

  // Returns a press handler, so nothing runs during render. The sheet is presented first and the
  // report is not awaited, so the guest does not wait for the checkout id to be read. The search
  // id is taken from its ref at the press, not at the render.
  const edit = (part: Parameters<typeof trackEdit>[0], sheet: RefObject<SheetHandle | null>) => () => {
    sheet.current?.present();
    void trackEdit(part, listing.id, searchId.current);
  };
  // The approval counts for one day. If the booking moves to another day this turns false, and the
  // listing's own advance notice applies again. The selected day is never empty here, so a missing
  // approval cannot match it.
  const isPreApproved = selectedDate === approval?.instantOverride;
  // Stops changes to the day and the party. The amenities row has its own condition, because a
  // special offer leaves it open to look at.
  const isFixed = isSpecialOffer || isPaidPartnership;
  // Undefined when the party adds up to nobody; the row then reads "Guests" and has no subtitle.
  const party = getGuestInfo(bookingConfig);
  // While nobody can say which extras the pass brings, none is called a paid one.
  const isCoverKnown = !guestPassId || !!coverage;
  // Suppose two chosen amenities cost 20 each and a pass is selected. Until its coverage arrives,
  // both ids are handed over as covered, so the row reads "2 amenities". Once the coverage lists
  // one of them, it reads "2 amenities (1 paid)". An undefined list falls back to an empty one in
  // getAmenitiesInfo, so everything with a price counts as paid.
  const coveredIds = isCoverKnown ? coverage?.includedPaidPremiumAmenityIds : amenities.map(({ id }) => id);
  // The row also appears when the listing has premium amenities enabled but the store holds none.
  // There is nothing to open then, so it gets no press handler.
  const offersAmenities = amenities.length > 0;

  return (
    <>
      <View style={styles.section}>
        {!isPaidPartnership && (
          <AdvanceBookingNotice
            type="shadow"
            // A host who has said yes needs no more.
            advanceNotice={isSpecialOffer || isPreApproved ? 0 : listing.advance_notice}
            date={selectedDate}
            startTime={startTime}
            timeZone={listing.time_zone}
          />
        )}
        <Text role="heading" preset="title-4" weight="bold">
          {isPaidPartnership ? 'Details' : 'Your booking'}
        </Text>
        <EditTab
          noBorder
          title={writeDay(selectedDate, 'Jul 4, 2024')}
          ctaTitle="Edit"
          subtitle={writeTimeSpan(startTime, endTime)}
          onPress={isFixed ? null : edit('date', dateSheet)}
        />
        {longBookingPricing && (
          <LongBookingSmartPricingBanner
            pricing={longBookingPricing}
            testID={SmartPricingBannerTestIds.checkoutLongBooking}
            style={styles.banner}
          />
        )}
        <EditTab
          title={party ? pluralize('guest', party.total, true) : 'Guests'}
          ctaTitle="Edit"
          subtitle={party?.subtitle}
          onPress={isFixed ? null : edit('guests', guestsSheet)}
        />
        {(offersAmenities || listing.enabled_premium_amenities?.length > 0) && (
          <EditTab
            title="Amenities"
            ctaTitle={isSpecialOffer ? 'View' : 'Edit'}
            subtitle={getAmenitiesInfo(amenities, coveredIds).subtitle}
            onPress={isPaidPartnership || !offersAmenities ? null : edit('amenities', amenitiesSheet)}
          />
        )}
      </View>
      {!isZeroPrice && <SectionBand />}
      <CheckoutDateSheet
        forwardRef={dateSheet}
        listing={listing}
        inquiryId={approval?.hasAllHours ? approval.bookingId : undefined}
      />
      <CheckoutGuestsSheet forwardRef={guestsSheet} listing={listing} />
      <CheckoutAmenitiesSheet forwardRef={amenitiesSheet} listing={listing} isSpecialOffer={isSpecialOffer} />
    </>
  );
}

/** Reports what the booking was before the guest changes a part of it. */
async function trackEdit(part: 'date' | 'guests' | 'amenities', listingId: string, searchId: string) {
  // Read the store before the wait below. The sheet is already open by then, and a save made
  // during the wait could otherwise put the new values into a report about the original ones.
  const { bookingConfig, amenities } = checkoutStore.getState();
  const { adults, children, infants, pets } = partyOf(bookingConfig);
  const originalAmenities = amenities.map(describeAmenityForTrack);
  const checkoutId = await getCheckoutId();
  const visit = { checkoutId, searchId, listingId };
  // The client may be absent, in which case the optional calls below send nothing.
  const { client } = SegmentService;

  if (part === 'date') {
    client?.userPressedEditDateOnCheckoutConfirmation({
      ...visit,
      isMultiDip: false,
      originalDate: bookingConfig.selectedDate,
      originalStartTime: bookingConfig.startTime,
      originalEndTime: bookingConfig.endTime,
    });
  } else if (part === 'guests') {
    client?.userPressedEditGuestsOnCheckoutConfirmation({
      ...visit,
      isMultiDip: false,
      originalAdults: adults,
      originalChildren: children,
      originalInfants: infants,
      originalPets: pets,
      originalTotalGuests: sumGuests(bookingConfig),
    });
  } else {
    // The type of the part leaves amenities as the one case here. The list covers every amenity in
    // the store, not just the chosen ones.
    client?.userPressedEditAmenitiesOnCheckoutConfirmation({ ...visit, originalAmenities });
  }
}

type AdvanceBookingNoticeProps = {
  /** The notice that the host asks for, in hours. Unknown, it warns of nothing. */
  advanceNotice?: number | null;
  /** yyyy-MM-dd */
  date?: string;
  /** Decimal hours. */
  startTime?: number;
  timeZone?: Zone;
  /**
   * Doubles as the key of a style at the bottom, so a new kind needs a style of the same name.
   */
  type?: 'bordered' | 'shadow';
};

/** Warns when the booking can soon no longer be made. */
function AdvanceBookingNotice({ type = 'bordered', ...booking }: AdvanceBookingNoticeProps) {
  // Catches null and undefined but lets 0 through: a host who asks for no notice is a known
  // answer, and the check below still gets to judge it.
  if (booking.advanceNotice == null) return null;
  // The default for the look is taken out of the props first, so the check receives just the
  // notice, day, start and zone. Both the flag and a warning are needed before anything is drawn.
  const { shouldShow, warning } = shouldShowAdvanceNoticeWarning(booking);
  if (!shouldShow || !warning) return null;
  return (
    <View style={styles[type]}>
      <AdvanceNotice warning={warning} />
    </View>
  );
}

/**
 * The names "bordered" and "shadow" are looked up by the notice's type, so renaming either one
 * breaks that lookup.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[2] },
  banner: { marginBottom: presets[3] },
  bordered: {
    marginTop: presets[2],
    paddingVertical: presets[3],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors['border-tertiary'],
  },
  shadow: {
    marginBottom: presets[4],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
});
