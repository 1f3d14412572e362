import { presets, radius, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { TIC_OPTIONS } from '@/core/constants';
import { getFreeUntil, type Stretch } from '@/domain/availability/joinFreeTime';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { getSlotHours, type TimeSlot } from '@/domain/availability/spanSlots';
import { OffPeakSmartPricingBanner } from '@/domain/pricing/smart/OffPeakSmartPricingBanner';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { SmartPricingBannerTestIds } from '@/domain/pricing/smart/SmartPricingBannerTestIds';
import { haptics } from '@/platform/haptics';
import { DaysFailure } from './DaysFailure';
import { describeDay } from './describeDay';
import { chooseHour, type HoursChoice } from './hours/chooseHour';
import { generateTimeSlots } from './hours/generateTimeSlots';
import { HourRows } from './hours/HourRows';
import { PartnershipTimeSelector } from './hours/PartnershipTimeSelector';
import { type Hint, HOUR_HEIGHT, type HourPlace, TimeItem } from './hours/TimeItem';
import type { PickerListing } from './PickerListing';
import { dropHours, storeHours } from './storeHours';
import { useCallersHours } from './useCallersHours';
import { useDayOffer } from './useDayOffer';
import { useDaySlots } from './useDaySlots';

export type DayTimesProps = {
  listing: PickerListing;
  loading: boolean;
  bookingId?: string | number;
  selectedTimes?: { start?: number; end?: number };
  availableDayIsLater?: boolean;
  isPartnershipListing?: boolean;
  isCheckIn?: boolean;
  leastEnd?: number;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
};

function chooseWithTap(choice: HoursChoice) {
  haptics.trigger('impactLight', TIC_OPTIONS);
  storeHours(choice);
}

/** The hours of the chosen day, to set a start and an end. */
export function DayTimes({
  listing,
  loading,
  bookingId,
  selectedTimes,
  availableDayIsLater = false,
  isPartnershipListing = false,
  isCheckIn = false,
  leastEnd,
  offPeakPricing,
}: DayTimesProps) {
  useCallersHours(selectedTimes);
  const today = useToday();
  const day = useSelectDateTimeStore((state) => state.selectedDate);
  const start = useSelectDateTimeStore((state) => state.startTime);
  const end = useSelectDateTimeStore((state) => state.endTime);
  const { timeSlots, isAnswered, isMissing, hasFailed, retry } = useDaySlots({ listing, bookingId, day });
  const isBusy = loading || !isAnswered;
  const offer = useDayOffer(offPeakPricing, day, isBusy);

  useEffect(() => {
    if (availableDayIsLater) dropHours();
  }, [availableDayIsLater]);

  // A booking that is being changed has its hours already, whatever the day still offers.
  const dropTaken = useEffectEvent((slots: readonly TimeSlot[]) => {
    if (!start || !end || bookingId) return;
    if (getFreeUntil(slots.map(getSlotHours), start) < end) dropHours();
  });
  useEffect(() => {
    if (isAnswered) dropTaken(timeSlots);
  }, [isAnswered, timeSlots]);

  if (isMissing) return null;
  if (hasFailed && !loading) return <DaysFailure onRetry={retry} />;

  const minBookingLength = listing.min_booking_length || 0;
  const choice = { start, end };
  const begun = isCheckIn
    ? { start: selectedTimes?.start ?? start ?? 0, end: selectedTimes?.end ?? end ?? 0 }
    : undefined;

  function drawHours() {
    if (!isBusy && !begun && timeSlots.length === 0) {
      return (
        <Text role="status" color="secondary" style={styles.none}>
          No times are free on this day. Try another one.
        </Text>
      );
    }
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

const CELLS = Array.from({ length: 37 }, (_, cell) => cell);

const LoadingHours = () => (
  <View accessible role="progressbar" aria-label="Loading times">
    <HourRows
      items={CELLS}
      draw={(cell) => (
        <View key={cell} style={styles.place}>
          <SkeletonLoader height={HOUR_HEIGHT} style={styles.cell} />
        </View>
      )}
    />
  </View>
);

type RegularSelectorProps = {
  timeSlots: readonly TimeSlot[];
  choice: HoursChoice;
  /** In hours; 0 for none. */
  minBookingLength: number;
  /** The hours of a booking that has begun: its start stays, and its time is the guest's already. */
  begun?: Stretch;
  /** The hour before which that booking can't end. */
  leastEnd?: number;
  onChoose(choice: HoursChoice): void;
};

function findPlace(hour: number, { start, end }: HoursChoice): HourPlace | undefined {
  if (hour === start) return end ? 'start' : 'only';
  if (!start || !end) return undefined;
  if (hour === end) return 'end';
  return start < hour && hour < end ? 'inside' : undefined;
}

const CUT_OFF: Hint = { words: 'Taken in between', ms: 1500 };

/** Half hours, of which one is the start and a later one the end. */
function RegularSelector({
  timeSlots,
  choice,
  minBookingLength,
  begun,
  leastEnd,
  onChoose,
}: RegularSelectorProps) {
  const free = [...(begun ? [begun] : []), ...timeSlots.map(getSlotHours)];
  const isOwn = (hour: number) => !!begun && begun.start <= hour && hour <= begun.end;

  const tooShort: Hint = { words: `${minBookingLength} hour min.`, ms: 500 };

  return (
    <HourRows
      items={generateTimeSlots(timeSlots)}
      draw={(cell, edge) => {
        const place = findPlace(cell.number, choice);
        const next = chooseHour(cell.number, choice, {
          free,
          minBookingLength,
          keepsStart: !!begun,
          leastEnd,
        });
        const isFree = !cell.disabled || isOwn(cell.number);
        const choose = isFree && typeof next === 'object' ? () => onChoose(next) : undefined;
        // Free all the same, for another booking, and so it says why it can't end this one.
        const isCutOff = isFree && next === 'cut off';
        return (
          <TimeItem
            key={cell.number}
            cell={cell}
            place={place}
            edge={edge}
            isStruck={!place && !choose && !isCutOff}
            hint={next === 'too short' ? tooShort : isCutOff ? CUT_OFF : undefined}
            onPress={choose}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: horizontalSpacing.midLarge },
  heading: { gap: presets[1], marginBottom: presets[3] },
  line: { borderRadius: presets[1] },
  none: { paddingVertical: presets[4], textAlign: 'center' },
  place: { flex: 1 },
  cell: { borderRadius: radius.sm },
});
