import { addMonths } from 'date-fns/addMonths';
import { addWeeks } from 'date-fns/addWeeks';
import { max } from 'date-fns/max';
import { parseISO } from 'date-fns/parseISO';
import { presets } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useToday } from '@/components/utils/time/deviceClock';
import type { TimeText } from '@/components/utils/time/readTime';
import type { Zone } from '@/components/utils/time/zones';
import type { ListingTypeName } from '@/core/enums/listing';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { passesWhileClosed } from '@/screens/App/host/settings/passesWhileClosed';
import { QuestionSheet } from '@/screens/App/host/settings/QuestionSheet';
import { useArena } from '@/screens/App/host/settings/useArena';
import { DateSelector } from './DateSelector';

type PausedListing = {
  /** Instants that `dayOfInstant` reads. */
  pause_start?: string | null;
  pause_end?: string | null;
  listingType?: { name: ListingTypeName } | null;
  time_zone?: Zone;
};

type Props = {
  pauseSheetRef: Ref<SheetHandle>;
  /** The caller closes the sheet. */
  onConfirmPause(start: Date, end: Date): void;
  /** Changes the end of the existing pause instead of planning a new one. */
  changeDateMode?: boolean;
  /** Defaults to the listing that the host has selected. */
  listing?: PausedListing;
};

/** Asks how long a listing is to be paused. Saving it is up to the caller. */
export function PauseBottomSheet({ pauseSheetRef, onConfirmPause, changeDateMode = false, listing }: Props) {
  const sheet = useSheetHandle(pauseSheetRef);
  const paused = listing ?? listingStore.getState().selectedListing;
  const timeZone = paused?.time_zone;
  const today = parseISO(useToday(timeZone));
  const usualArena = useArena();
  const arena = listing ? arenaForListingType(listing.listingType?.name) : usualArena;

  const begin = () => ({
    // Identifies the stored pause. The host's choice is dropped only when that changes.
    from: `${listing?.pause_start} ${listing?.pause_end}`,
    ...firstWindow(today, changeDateMode ? paused : undefined),
  });
  const [pause, setPause] = useState(begin);
  const fresh = begin();
  if (fresh.from !== pause.from) setPause(fresh);
  // The sheet may stay open past midnight. A pause that has begun keeps its first day.
  const start = changeDateMode ? pause.start : max([pause.start, today]);
  const end = max([pause.end, start]);

  return (
    <QuestionSheet
      sheetRef={sheet}
      title={`How long would you like to pause your ${arena}?`}
      text={passesWhileClosed}
      height={62}
      minHeight={522}
      action={{
        text: changeDateMode ? 'Update pause length' : `Pause ${arena}`,
        onPress: () => onConfirmPause(start, end),
      }}
      wayOut={{ text: 'Nevermind', onPress: () => sheet.current?.close() }}
    >
      <View style={styles.dates}>
        <DateSelector
          label="From"
          date={start}
          minimumDate={today}
          maximumDate={end}
          disabled={changeDateMode}
          isListingDate={changeDateMode}
          timeZone={timeZone}
          onConfirm={(date) => setPause({ ...pause, start: date })}
        />
        <DateSelector
          label="To"
          date={end}
          minimumDate={start}
          maximumDate={lastPauseDay(today)}
          isListingDate={changeDateMode}
          timeZone={timeZone}
          onConfirm={(date) => setPause({ ...pause, end: date })}
        />
      </View>
    </QuestionSheet>
  );
}

/** Both are local dates. */
type PauseWindow = { start: Date; end: Date };

const defaultDates = (today: Date): PauseWindow => ({ start: today, end: addWeeks(today, 4) });

/** The listing's current pause, if it has one. */
function firstWindow(today: Date, listing?: PausedListing | null): PauseWindow {
  const { start, end } = defaultDates(today);
  return {
    start: readDay(listing?.pause_start, listing?.time_zone) ?? start,
    end: readDay(listing?.pause_end, listing?.time_zone) ?? end,
  };
}

function readDay(instant: TimeText, timeZone: Zone) {
  const day = dayOfInstant(instant, timeZone);
  return day ? parseISO(day) : undefined;
}

const MAX_MONTHS = 12;

const lastPauseDay = (today: Date) => addMonths(today, MAX_MONTHS);

const styles = StyleSheet.create({ dates: { gap: presets[3], paddingTop: presets[1] } });
