/*
 * Lets the host pick a day from today on and save it as the opening date. The step holds the
 * confirmed `day`, while the picker keeps a draft of its own and hands it over only on confirming,
 * so cancelling leaves the step as it was. Saving goes through `useSaveOpening`, which leads to
 * `OptInDateSet` once it has succeeded; while it runs, the back button and the date row are
 * disabled.
 */
import { addMonths } from 'date-fns/addMonths';
import { isSameMonth } from 'date-fns/isSameMonth';
import { parseISO } from 'date-fns/parseISO';
import { colors, presets, radius, Text, TextGroup, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { HeaderDisc } from '@/components/frames/HeaderDisc';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useOpeningState } from '@/components/modal/useOpeningState';
import { PickerCard } from '@/components/picker/PickerCard';
import { PickerModal } from '@/components/picker/PickerModal';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { OptInStep } from './OptInStep';
import { type OptInProps, useOptInFlow } from './useOptInFlow';
import { useSaveOpening } from './useSaveOpening';

/** Has the host choose the first day on which guests may come. */
export function OptInNeedMoreTime({ navigation }: OptInProps<'OptInNeedMoreTime'>) {
  const { listing, arena } = useOptInFlow();
  // Undefined until the picker confirms. It decides both whether the row shows a date or the
  // prompt and whether the button can be pressed.
  const [day, setDay] = useState<Date>();
  const [isPicking, setIsPicking] = useState(false);
  // The button is disabled without a `day`, so the fallback to now serves the type; a press does
  // not reach it.
  const [save, isSaving] = useSaveOpening(
    () => day ?? new Date(),
    () => navigation.navigate('OptInDateSet'),
  );

  return (
    <OptInStep
      picture={
        <Touchable
          aria-label="Back"
          drawnHeight={DISC}
          disabled={isSaving}
          onPress={navigation.goBack}
          style={styles.back}
        >
          <HeaderDisc size={DISC}>
            <LagunexSvg icon="ChevronLeft" width={16} height={16} color={colors['text-primary']} />
          </HeaderDisc>
        </Touchable>
      }
      title={`Select an opening date for your ${arena}`}
      text={`All the dates until your open date will be made unavailable so you can get your ${arena} ready!`}
      buttons={
        <Button
          preset="fullWidthPrimary"
          text="Confirm date"
          disabled={!day}
          loading={isSaving}
          onPress={save}
        />
      }
    >
      <View style={styles.box}>
        <Touchable disabled={isSaving} onPress={() => setIsPicking(true)} style={styles.row}>
          <Text weight={day ? 'bold' : undefined} color={day ? 'primary' : 'secondary'} style={styles.fill}>
            {day ? writeDay(day, 'July 4, 2024') : 'Set your opening date'}
          </Text>
          <LagunexSvg icon="CalendarOutlined" width={24} height={24} color={colors['text-primary']} />
        </Touchable>
        <View style={[styles.row, styles.note]}>
          <LagunexSvg icon="Alert" width={20} height={20} color={colors['accent-500']} />
          <TextGroup preset="subheadline" color="secondary" style={styles.fill}>
            <Text weight="bold">Note:</Text>
            <Text> {wordForSpace(NOTE, listing.listingType.name)}</Text>
          </TextGroup>
        </View>
      </View>
      <OpeningDatePicker
        open={isPicking}
        date={day}
        onConfirm={(date) => {
          setDay(date);
          setIsPicking(false);
        }}
        onCancel={() => setIsPicking(false)}
      />
    </OptInStep>
  );
}

/**
 * Goes through `wordForSpace` with the name of the listing type before it is drawn, since the text
 * speaks of swims and a listing need not be a pool.
 */
const NOTE =
  'You can still get bookings that occur after this date. Guests are starting to plan their swims now! Bookings that you already have will not be affected.';

/**
 * Both the drawn height of the touchable and the size of the disc inside it, so the two change
 * together.
 */
const DISC = 30;

const TITLE = 'Opening date';

type OpeningDateProps = {
  /** The day that was chosen before. */
  date?: Date;
  onConfirm(date: Date): void;
  onCancel(): void;
};

/** A calendar for one day, from today on. */
function OpeningDatePicker({ open, date, onConfirm, onCancel }: OpeningDateProps & { open: boolean }) {
  // Bounds the calendar twice: as the earliest day of the weeks, and as the month in which the
  // heading is told it stands at the first. With today in July, `isFirst` is true for July and
  // false after a turn to August.
  const [today] = useOpeningState(open, () => readDeviceClock());
  // The draft is a text because `onDayPress` reports days as texts and `markedDates` is keyed by
  // them. `parseISO` turns it into a date only on confirming, and reads a bare day as local
  // midnight: "2031-07-04" stays July 4, where `new Date` would take it as UTC and give the
  // evening of July 3 west of Greenwich.
  const [day, setDay] = useOpeningState(open, () => toDayText(date ?? readDeviceClock()));
  // Kept apart from the draft day, so turning the pages does not change the selection. `addMonths`
  // stops at the end of a shorter month: January 31 turned by one gives the last day of February,
  // never a day in March.
  const [month, setMonth] = useOpeningState(open, () => date ?? readDeviceClock());

  // The card confirms through the modal's own `confirm`, not by calling `onConfirm` directly, so
  // the chosen day passes through the modal. Cancelling has no value to carry and uses the same
  // `onCancel` in both.
  return (
    <PickerModal open={open} title={TITLE} onConfirm={onConfirm} onCancel={onCancel}>
      {(confirm) => (
        <PickerCard title={TITLE} onConfirm={() => confirm(parseISO(day))} onCancel={onCancel}>
          <View>
            <MonthHeading
              title={writeDay(month, 'July 2024')}
              isFirst={isSameMonth(month, today)}
              onTurn={(by) => setMonth(addMonths(month, by))}
            />
            <Weekdays />
            <MonthWeeks
              month={month}
              minDate={today}
              markedDates={{ [day]: { selected: true } }}
              daySize="large"
              onDayPress={({ dateString }) => setDay(dateString)}
            />
          </View>
        </PickerCard>
      )}
    </PickerModal>
  );
}

/**
 * `note` is listed after `row` where both apply, so its `flex-start` wins over `center` and the
 * icon stays beside the first line when the text wraps.
 */
const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', margin: presets[3] },
  box: {
    marginTop: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], padding: presets[3] },
  note: { alignItems: 'flex-start', backgroundColor: colors['accent-100'] },
  fill: { flex: 1 },
});
