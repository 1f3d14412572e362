/*
 * Lets a guest choose a day and then a length and a time, and picks up again what was chosen
 * earlier in the same picker. The outer component settles what to resume, and `DaysAndLengths`
 * loads in two steps: first the days, then the slots of the day that follows from them. Each step
 * has its own failure and its own retry.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components';
import { BookingLengthSelector } from './BookingLengthSelector';
import { DaysFailure } from './DaysFailure';
import { DaySelector } from './days/DaySelector';
import { useIsLow } from './length/useIsLow';
import { NoFreeDay } from './NoFreeDay';
import type { PickerProps } from './PickerProps';
import { resumeChoice, usePickerTurn } from './pickerTurns';
import { useDaySlots } from './useDaySlots';
import { usePickerDays } from './usePickerDays';

/**
 * `isInquiry` matters for finding the days, and `isSheet` for where the slider opens.
 */
type Props = PickerProps & {
  /** A length asked for earlier, in hours. */
  selectedDuration?: number;
  isSheet?: boolean;
  isInquiry?: boolean;
};

/** Like `AvailabilitySelector`, but asks for the length first and then offers the times at which it fits. */
export function ExperimentalAvailabilitySelector(props: Props) {
  const turn = usePickerTurn(props.listing.id);
  // Returning here keeps `DaysAndLengths` unmounted, so it doesn't start from choices that are yet
  // to be resumed.
  if (!turn) return null;
  // Hours that have been chosen here since may be longer or shorter.
  const selectedDuration = turn.startTime && turn.endTime ? undefined : props.selectedDuration;
  // The order of the spreads matters: the resumed choice replaces the caller's, and the duration
  // worked out above replaces both. The key mounts everything anew for another listing, so that no
  // length set for the first one carries over.
  return (
    <DaysAndLengths
      key={props.listing.id}
      {...props}
      {...resumeChoice(turn, props)}
      selectedDuration={selectedDuration}
    />
  );
}

function DaysAndLengths({
  listing,
  selectedDate,
  selectedTimes,
  bookingId,
  offPeakPricing,
  selectedDuration,
  isSheet,
  isInquiry,
}: Props) {
  const { days, day, disabledDays, isAnswered, isClosed, hasFailed, retry } = usePickerDays({
    listing,
    bookingId,
    isInquiry,
    selectedDate,
  });
  const isLow = useIsLow();
  // There is no day to ask about until the days are answered, and none at all when the listing is
  // closed.
  const slots = useDaySlots({ listing, bookingId, day, skip: !isAnswered || isClosed });
  // Without days nothing below makes sense, so this failure replaces the whole picker. When only
  // the slots fail, the days stay and another one can be chosen.
  if (hasFailed) return <DaysFailure onRetry={retry} />;
  const loading = !isAnswered;

  // The row of days is drawn while they load and goes if the answer has none. `NoFreeDay` then
  // takes the place of the times, and it drops the hours from the store as well.
  return (
    <View>
      {(loading || days.length > 0) && (
        <>
          <DaySelector
            days={days}
            selectedDate={day}
            loading={loading}
            listing={listing}
            disabledDays={disabledDays}
            generation="experimental"
          />
          <Divider style={isLow ? styles.lowDivider : styles.divider} />
        </>
      )}
      {isClosed && <NoFreeDay />}
      {!isClosed && slots.hasFailed && <DaysFailure onRetry={slots.retry} />}
      {!isClosed && !slots.hasFailed && (
        <BookingLengthSelector
          listing={listing}
          timeSlots={slots.timeSlots}
          loading={loading || slots.loading}
          selectedTimes={selectedTimes}
          selectedDuration={selectedDuration}
          selectedDate={day}
          isSheet={isSheet}
          offPeakPricing={offPeakPricing}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { marginVertical: presets[3] },
  lowDivider: { marginVertical: presets[2] },
});
