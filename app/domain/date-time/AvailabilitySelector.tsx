import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components';
import { DaysFailure } from './DaysFailure';
import { DayTimes } from './DayTimes';
import { DaySelector } from './days/DaySelector';
import { NoFreeDay } from './NoFreeDay';
import type { PickerProps } from './PickerProps';
import { resumeChoice, usePickerTurn } from './pickerTurns';
import { usePickerDays } from './usePickerDays';

export type AvailabilitySelectorProps = PickerProps & {
  isPartnershipListing?: boolean;
  /** With `bookingId`: it holds no hours, so others may have taken them. */
  isInquiry?: boolean;
  /** The booking's start stays; only its end can move. */
  isCheckIn?: boolean;
  /** With `isCheckIn`: the hour before which it can't end. */
  leastEnd?: number;
};

/** The days of a listing above the hours of the chosen one. The choice goes to `useSelectDateTimeStore`. */
export function AvailabilitySelector(props: AvailabilitySelectorProps) {
  const turn = usePickerTurn(props.listing.id);
  if (!turn) return null;
  return <DaysAndHours key={props.listing.id} {...props} {...resumeChoice(turn, props)} />;
}

function DaysAndHours({
  listing,
  selectedDate,
  selectedTimes,
  bookingId,
  offPeakPricing,
  isPartnershipListing,
  isInquiry,
  isCheckIn = false,
  leastEnd,
}: AvailabilitySelectorProps) {
  const { days, day, disabledDays, isAnswered, isClosed, hasFailed, retry } = usePickerDays({
    listing,
    bookingId,
    isInquiry,
    selectedDate,
    skip: isCheckIn,
  });
  if (hasFailed) return <DaysFailure onRetry={retry} />;
  const loading = !isCheckIn && !isAnswered;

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
            isPartnershipListing={isPartnershipListing}
          />
          <Divider style={styles.divider} />
        </>
      )}
      {isClosed ? (
        <NoFreeDay />
      ) : (
        <DayTimes
          listing={listing}
          loading={loading}
          bookingId={bookingId}
          selectedTimes={selectedTimes}
          isPartnershipListing={isPartnershipListing}
          isInquiry={isInquiry}
          isCheckIn={isCheckIn}
          leastEnd={leastEnd}
          offPeakPricing={offPeakPricing}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { marginTop: presets[4], marginBottom: presets[3] },
});
