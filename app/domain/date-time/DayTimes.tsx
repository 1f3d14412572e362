/*
 * Shows the free hours of the day that the date-time store holds and writes what is tapped back to
 * that store, so it keeps no choice of its own. `useDaySlots` brings the slots for the day, and
 * `drawHours` picks between no times, a partner's whole spans, a placeholder and single hours.
 * When an answer arrives, hours in the store that no longer fit into free time are dropped.
 */
import { presets, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { TIC_OPTIONS } from '@/core/constants';
import { getFreeUntil } from '@/domain/availability/joinFreeTime';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { getSlotHours, type TimeSlot } from '@/domain/availability/spanSlots';
import { OffPeakSmartPricingBanner } from '@/domain/pricing/smart/OffPeakSmartPricingBanner';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { SmartPricingBannerTestIds } from '@/domain/pricing/smart/SmartPricingBannerTestIds';
import { haptics } from '@/platform/haptics';
import { DaysFailure } from './DaysFailure';
import { describeDay } from './describeDay';
import type { HoursChoice } from './hours/chooseHour';
import { NoTimes } from './hours/NoTimes';
import { PartnershipTimeSelector } from './hours/PartnershipTimeSelector';
import { LoadingHours, RegularSelector } from './hours/RegularSelector';
import type { PickerListing } from './PickerListing';
import { dropHours, storeHours } from './storeHours';
import { useCallersHours } from './useCallersHours';
import { useDayOffer } from './useDayOffer';
import { useDaySlots } from './useDaySlots';

export type DayTimesProps = {
  listing: PickerListing;
  /**
   * The caller's own wait, which counts on top of the request for the slots.
   */
  loading: boolean;
  bookingId?: string | number;
  selectedTimes?: { start?: number; end?: number };
  /**
   * Offers whole spans instead of single hours, and leaves out the minimum and the offer.
   */
  isPartnershipListing?: boolean;
  isInquiry?: boolean;
  /**
   * The stay has its hours already, and those that the caller brings are passed on as `begun`.
   */
  isCheckIn?: boolean;
  /**
   * Reaches `RegularSelector` only, so it has no effect on a partner's times.
   */
  leastEnd?: number;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
};

/** The hours of the chosen day, to set a start and an end. */
export function DayTimes({
  listing,
  loading,
  bookingId,
  selectedTimes,
  isPartnershipListing = false,
  isInquiry = false,
  isCheckIn = false,
  leastEnd,
  offPeakPricing,
}: DayTimesProps) {
  useCallersHours(selectedTimes);
  // By the clock of the listing's zone, so "today" and "tomorrow" are meant as they are at the
  // listing.
  const today = useToday(listing.time_zone);
  const day = useSelectDateTimeStore((state) => state.selectedDate);
  const start = useSelectDateTimeStore((state) => state.startTime);
  const end = useSelectDateTimeStore((state) => state.endTime);
  const { timeSlots, isAnswered, isMissing, hasFailed, retry } = useDaySlots({ listing, bookingId, day });
  const isBusy = loading || !isAnswered;
  const offer = useDayOffer(offPeakPricing, day, isBusy);

  // A booking that is being changed has its hours already, whatever the day still offers.
  const dropTaken = useEffectEvent((slots: readonly TimeSlot[]) => {
    // A start without an end is left alone, as there is no span to check yet.
    if (!start || !end || (bookingId && !isInquiry)) return;
    // With 10:00 to 12:00 and 14:00 to 16:00 free, a choice from 11 to 15 is free until 12 and
    // goes, while one from 14 to 15.5 is free until 16 and stays.
    if (getFreeUntil(slots.map(getSlotHours), start) < end) dropHours();
  });
  // Waits for the answer, because slots that aren't there yet would make any hours look taken. As
  // `dropTaken` is an effect event, it reads the current hours, yet a tap that changes them
  // doesn't run the check again.
  useEffect(() => {
    if (isAnswered) dropTaken(timeSlots);
  }, [isAnswered, timeSlots]);

  // The early returns stand below the hooks, which have to run in the same order in every render.
  if (isMissing) return null;
  // While the caller still loads, the placeholder is shown instead of the failure.
  if (hasFailed && !loading) return <DaysFailure onRetry={retry} />;

  // No minimum counts as 0, which also hides its line under the heading.
  const minBookingLength = listing.min_booking_length || 0;
  const choice = { start, end };
  // The caller's hours go before those in the store, since taps change the store and the stay's
  // original hours would be lost. With `??` an hour of 0 from the caller is kept.
  const begun = isCheckIn
    ? { start: selectedTimes?.start ?? start ?? 0, end: selectedTimes?.end ?? end ?? 0 }
    : undefined;

  function drawHours() {
    // A stay that has begun is drawn even without free slots, as its own hours still have to be
    // shown.
    if (!isBusy && !begun && timeSlots.length === 0) return <NoTimes />;
    // Comes before the check for `isBusy`, because a partner's selector takes `isLoading` and
    // draws its own wait.
    if (isPartnershipListing) {
      return (
        <PartnershipTimeSelector
          data={timeSlots}
          isLoading={isBusy}
          choice={choice}
          listingTz={listing.time_zone}
          onSelect={(from, to) => chooseWithTap({ start: from, end: to })}
        />
      );
    }
    if (isBusy) return <LoadingHours />;
    return (
      <RegularSelector
        {...{ timeSlots, choice, minBookingLength, begun, leastEnd }}
        onChoose={chooseWithTap}
      />
    );
  }

  return (
    <View style={styles.body}>
      <View style={styles.heading}>
        {day ? (
          <Text role="heading" preset="headline" weight="regular">
            Available times{' '}
            <Text preset="headline" weight="bold">
              {describeDay(day, today)}
            </Text>
          </Text>
        ) : (
          <SkeletonLoader width="70%" height={22} style={styles.line} />
        )}
        {minBookingLength > 0 && !isPartnershipListing && (
          <Text preset="subheadline" color="tertiary">
            {minBookingLength} hour booking minimum
          </Text>
        )}
      </View>
      {!isPartnershipListing && offer && (
        <OffPeakSmartPricingBanner pricing={offer} testID={SmartPricingBannerTestIds.offPeakPromo} />
      )}
      {drawHours()}
    </View>
  );
}

/**
 * Both selectors choose through here, so a choice is felt and stored in the same way. It uses
 * nothing of the component and can stand outside it.
 */
function chooseWithTap(choice: HoursChoice) {
  haptics.trigger('impactLight', TIC_OPTIONS);
  storeHours(choice);
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: horizontalSpacing.midLarge },
  heading: { gap: presets[1], marginBottom: presets[3] },
  line: { borderRadius: presets[1] },
});
