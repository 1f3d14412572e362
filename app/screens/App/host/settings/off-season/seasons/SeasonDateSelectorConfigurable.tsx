/*
 * Shows one month at a time and reports a pressed day through `setCurrentDate`, while the parent
 * holds the choice and passes it back as `selectedDate`. Without `startDate` the host picks the
 * closing day, and with it the reopening day, so that the whole closed span is marked. Today in
 * the listing's zone sets the limits for days and for turning months. Below the month stands the
 * legend until a day is chosen, then a card about that day's season.
 */
import { addMonths } from 'date-fns/addMonths';
import { parseISO } from 'date-fns/parseISO';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { memo, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { Weekdays } from '@/components/calendar/Weekdays';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { BoldedText } from '@/components/text/BoldedText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';
import { getSeason } from './getSeason';
import { SeasonIcon } from './SeasonIcon';
import { SeasonsOnLagunex } from './SeasonsOnLagunex';
import { SeasonTile } from './SeasonTile';
import { SeasonTips } from './SeasonTips';
import { SEASON_DETAILS, SEASONAL_COLORS } from './seasonDetails';
import { getLastDay, getReopeningDay } from './yearAhead';

// All days are "yyyy-MM-dd".
type Props = {
  /** Pass a stable function, or each choice redraws the whole month. */
  setCurrentDate(date: string): void;
  /** The day on which the listing closes. If given, the host chooses the day on which it reopens. */
  startDate?: string;
  /**
   * The choice so far, which the parent must update after `setCurrentDate`, or the calendar does
   * not mark it.
   */
  selectedDate?: string;
  /** The listing's time zone. */
  timeZone?: Zone;
  /**
   * Decides whether a reopening day is proposed, and goes with the texts into `wordForSpace`.
   */
  listingType?: ListingTypeName;
};

/** Lets the host choose a day within the next year, each in the colour of its season. */
export function SeasonDateSelectorConfigurable({
  setCurrentDate,
  startDate,
  selectedDate,
  timeZone,
  listingType,
}: Props) {
  // Today where the listing is, which can be another date than on the host's phone. The limits
  // below follow from it.
  const today = useToday(timeZone);
  const reopening = getReopeningDay(today);
  const first = startDate ?? today;
  // Counts from today, not from `startDate`: on 2026-02-10 the last day is 2027-02-10, even if the
  // listing closes in November. Both limits can be chosen themselves.
  const last = getLastDay(today);

  // Suggests the usual reopening day, unless the listing closes only after it. A Nivlo is for the cold season.
  const reopensThen = listingType !== ListingType.nivlo && !!startDate && startDate <= reopening;
  // On 2026-02-10 in the US, `reopening` is 2026-04-01. A listing that closes on 2026-03-01 gets
  // that day as its proposal, and one that closes on 2026-05-01 gets none. Without `startDate`
  // there is none either, as the host is then choosing the closing day.
  const proposal = reopensThen ? reopening : undefined;
  // Worked out on the first render only, so a later choice does not turn the calendar to another
  // month.
  const [month, setMonth] = useState(() => parseISO(selectedDate ?? proposal ?? first));
  // An effect event reads the current proposal and callback without being a dependency of the
  // effect.
  const propose = useEffectEvent(() => {
    if (proposal) setCurrentDate(proposal);
  });
  // Runs once, after mounting. If it ran again with each new proposal or callback, it would
  // replace the day that the host has chosen since.
  useEffect(() => propose(), []);

  // Each end falls back to the other, so a single known day is a span of one day. From 2026-11-10
  // to 2027-04-01, both ends and all days between them are marked. With neither day, nothing is.
  const from = startDate ?? selectedDate;
  const to = selectedDate ?? startDate;
  const isChosen = (date: string) => !!from && !!to && from <= date && date <= to;

  // The month as "yyyy-MM", which sorts as a string like the days do. With a last day of
  // 2027-02-10, turning ends at "2027-02", although only part of that month can be chosen.
  const shown = toDayText(month).slice(0, 7);

  return (
    <View style={styles.selector}>
      <Text role="heading" preset="title-3" weight="bold">
        {startDate ? 'Select your re-open date' : "Select the date you'll go off-season"}
      </Text>
      <View>
        <MonthHeading
          title={writeDay(month, 'Jul 2024')}
          onTurn={(by) => setMonth(addMonths(month, by))}
          isFirst={shown <= first.slice(0, 7)}
          isLast={shown >= last.slice(0, 7)}
        />
        <Weekdays />
        <MonthGrid
          month={month}
          renderDay={({ dateString }) => (
            <SeasonDay
              date={dateString}
              isSelected={isChosen(dateString)}
              disabled={dateString < first || dateString > last}
              onPress={setCurrentDate}
            />
          )}
        />
      </View>
      {selectedDate ? (
        <PickedDayCard startDate={startDate} selectedDate={selectedDate} listingType={listingType} />
      ) : (
        <LegendCard listingType={listingType} />
      )}
    </View>
  );
}

type SeasonDayProps = {
  /** "yyyy-MM-dd" */
  date: string;
  isSelected: boolean;
  /**
   * Outside the limits. Such a day loses its fill and bold type, even if it is selected.
   */
  disabled: boolean;
  onPress(date: string): void;
};

/** A day in the colour of its season. Memoized, so that a choice redraws only the days that it changes. */
const SeasonDay = memo(function SeasonDay({ date, isSelected, disabled, onPress }: SeasonDayProps) {
  const season = getSeason(date);
  // `parseISO` reads a plain date as local midnight, so `getDate` gives the same day back. `new
  // Date(date)` would read it as UTC and show the day before in zones west of it.
  const day = parseISO(date);
  const fill = isSelected ? colors['blackAlpha-full'] : SEASONAL_COLORS[season];

  return (
    <Touchable
      aria-label={`${writeDay(day, 'Thursday, July 4, 2024')}, ${SEASON_DETAILS[season].label}`}
      aria-selected={isSelected}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={isSelected}
      disabled={disabled}
      pressedOpacity={0.5}
      onPress={() => onPress(date)}
      style={styles.target}
    >
      <View style={[styles.cell, !disabled && { backgroundColor: fill }]}>
        <Text
          preset="subheadline"
          weight={disabled ? 'regular' : 'bold'}
          color={disabled ? 'tertiary' : isSelected ? 'white' : 'blackAlpha-full'}
          maxFontSizeMultiplier={1.2}
        >
          {day.getDate()}
        </Text>
      </View>
    </Touchable>
  );
});

type PickedDayCardProps = { startDate?: string; selectedDate: string; listingType: ListingTypeName };

/** Describes the season of the chosen day. A press opens tips for it. */
function PickedDayCard({ startDate, selectedDate, listingType }: PickedDayCardProps) {
  const sheet = useRef<SheetHandle>(null);
  const season = getSeason(selectedDate);
  // Found anew on each render, so the card and its tips match the day chosen last.
  const info = SEASON_DETAILS[season];

  return (
    <>
      <SeasonCard
        caption={[startDate, selectedDate]
          .flatMap((date) => (date ? writeDay(date, 'Jul 4') : []))
          .join(' - ')}
        title={`You selected a ${info.label} date`}
        right={<SeasonTile season={season} />}
        onPress={() => sheet.current?.present()}
      >
        <BoldedText
          preset="caption"
          color="secondary"
          description={wordForSpace(info.selectedDescription, listingType)}
        />
        <View style={styles.tip}>
          <LagunexSvg icon="LightbulbV2" width={20} height={20} color={colors['blackAlpha-full']} />
          <Text preset="subheadline-small" weight="medium" style={styles.link}>
            {info.tip}
          </Text>
        </View>
      </SeasonCard>
      <SeasonTips sheetRef={sheet} seasonInfo={info} listingType={listingType} />
    </>
  );
}

/** Explains the calendar's colours. A press opens the details. */
function LegendCard({ listingType }: { listingType: ListingTypeName }) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <SeasonCard
        title="Legend"
        right={<LagunexSvg icon="OutlinedInfo" width={20} height={20} color={colors['blackAlpha-full']} />}
        onPress={() => sheet.current?.present()}
      >
        <SeasonIcon season="peak" />
        <SeasonIcon season="off-peak-pre" />
        <SeasonIcon season="off-season" />
      </SeasonCard>
      <SeasonsOnLagunex sheetRef={sheet} listingType={listingType} />
    </>
  );
}

type SeasonCardProps = {
  /**
   * Left out by the legend. An empty string draws nothing either.
   */
  caption?: string;
  title: string;
  /**
   * Stands at the end of the heading row, as `titles` takes up the remaining width.
   */
  right: ReactNode;
  onPress(): void;
  children: ReactNode;
};

/** The card below the calendar, which opens a sheet with details. */
const SeasonCard = ({ caption, title, right, onPress, children }: SeasonCardProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.heading}>
      <View style={styles.titles}>
        {!!caption && (
          <Text preset="subheadline-small" color="secondary">
            {caption}
          </Text>
        )}
        <Text preset="body" weight="semibold">
          {title}
        </Text>
      </View>
      {right}
    </View>
    {children}
  </Touchable>
);

/**
 * Half the gap lies on each side of a day, so two neighbours are `presets[1]` apart while their
 * touch areas meet. The negative `outlineOffset` draws the focus outline inside the target.
 */
const styles = StyleSheet.create({
  selector: { gap: presets[3], paddingVertical: presets[2] },
  target: { flexGrow: 1, padding: presets[1] / 2, borderRadius: radius.sm, outlineOffset: -2 },
  cell: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.sm },
  tip: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  link: { flex: 1, textDecorationLine: 'underline' },
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  titles: { flex: 1 },
});
