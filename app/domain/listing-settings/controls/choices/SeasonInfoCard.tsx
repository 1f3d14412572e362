/*
 * Shows the opening and closing dates of a seasonal space and lets the host change either in one
 * shared calendar sheet. `useSeasonDates` supplies the dates and stores a picked one; this
 * component remembers only which side is being edited. A press on a date sets that side and opens
 * the sheet, and the day pressed there goes back through `pick`. While there are no dates, a
 * skeleton or a retry takes the card's place.
 */
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { colors, presets, radius } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoHighlightCard } from '@/components/banners/InfoHighlightCard';
import { CalendarSheet } from '@/components/calendar/CalendarSheet';
import type { CalendarDay } from '@/components/calendar/calendarDays';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { ListingType } from '@/core/enums/listing';
import { Localization } from '@/core/localization/Localization';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { type Season, useSeasonDates } from './useSeasonDates';

type Props = {
  /** Dates that the host has picked outlast a look at "All year". */
  isSeasonal: boolean;
  /** Whether the listing has a season already. */
  wasSeasonal: boolean;
  /**
   * Without an id nothing is asked of the server, and the usual season of the region is offered.
   */
  listingId?: string | number | null;
  listingType?: ListingType;
};

/** Tells when a seasonal space is open; a press on either date changes it. */
export function SeasonInfoCard({ isSeasonal, wasSeasonal, listingId, listingType }: Props) {
  // Called even while the card is hidden, which is how picked dates outlast a switch to "All year"
  // and back.
  const { season, isSuggested, demand, pick, loading, reload } = useSeasonDates({ listingId, wasSeasonal });
  const { isEditor } = useBackButtonProps();
  const calendar = useRef<SheetHandle>(null);
  const [side, setSide] = useState<keyof Season>('start');

  // Returns a handler for one side. The side is set before the sheet opens, as `takeDay` relies on
  // it to know which date to replace.
  const change = (edited: keyof Season) => () => {
    setSide(edited);
    calendar.current?.present();
  };

  function takeDay({ year, month, day }: CalendarDay) {
    // Months count from 1 in the calendar and from 0 in `Date`: month 7, day 4 becomes `new
    // Date(year, 6, 4)`, written as "July 4". The year is lost on purpose, since a season has
    // none.
    pick(side, writeDay(new Date(year, month - 1, day), 'July 4'));
    calendar.current?.dismiss();
  }

  if (!isSeasonal) return null;
  // Only the first load shows the skeleton; once there are dates, a reload leaves the card in
  // place.
  if (!season && loading) return <SeasonSkeleton />;
  // Reached when loading has ended and a date is still lacking.
  if (!season) return <LoadFailure message="We couldn’t load the dates of your season." onRetry={reload} />;

  return (
    <>
      <InfoHighlightCard
        topIcon="calendar"
        topIconColor="blackAlpha-full"
        title={[
          { text: "You're open from " },
          { text: season.start, highlighted: true, onPress: change('start') },
          { text: ' to ' },
          { text: season.end, highlighted: true, onPress: change('end') },
        ]}
        // The usual demand is that for a swim.
        description={demand || (isPool(listingType) ? describeUsualDemand() : undefined)}
      />
      {isEditor && isSuggested && <SuggestionNote style={styles.note} />}
      <CalendarSheet
        forwardRef={calendar}
        isPill={false}
        pastScrollRange={0}
        selectedDays={toDays(season)}
        dayPress={takeDay}
      />
    </>
  );
}

/**
 * Stands in for the server's message, and only for a pool.
 */
const describeUsualDemand = () => {
  const months = Localization().parseForRegion({
    AU: 'November & March',
    NZ: 'November & March',
    default: 'May & September',
  });
  return `The highest demand for pool bookings are between ${months}. The earlier you open your pool, the greater advantage you'll have throughout the summer!`;
};

/** A season knows no year, and the calendar shows what is ahead: both days are marked in this year and the next. */
function toDays({ start, end }: Season) {
  const thisYear = new Date().getFullYear();
  // "April 15" to "September 15", seen in 2025, marks four days: both dates in 2025 and in 2026. A
  // date that a year lacks, such as "February 29" in 2025, parses as invalid and is dropped for
  // that year only.
  return [thisYear, thisYear + 1]
    .flatMap((year) => [start, end].map((date) => parse(`${date} ${year}`, 'MMMM d yyyy', new Date(year, 0))))
    .filter(isValid)
    .map(toDayText);
}

/** As large as the card that it stands for. */
const SeasonSkeleton = () => (
  <View accessible aria-busy aria-label="Loading the dates of your season" style={styles.skeleton}>
    <SkeletonLoader width={24} height={24} style={styles.line} />
    <SkeletonLoader width="90%" height={18} style={styles.line} />
    <SkeletonLoader height={16} style={styles.line} />
    <SkeletonLoader width="95%" height={16} style={styles.line} />
    <SkeletonLoader width="40%" height={16} style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  note: { marginTop: presets[2] },
  skeleton: {
    gap: presets[2],
    marginTop: 8,
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  line: { borderRadius: radius.sm },
});
