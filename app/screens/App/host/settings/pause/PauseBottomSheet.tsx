import { max } from 'date-fns/max';
import { parseISO } from 'date-fns/parseISO';
import { presets } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useToday } from '@/components/utils/time/deviceClock';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { arenaForListingType } from '@/domain/listings/arenaForListingType';
import { QuestionSheet } from '@/screens/App/host/settings/QuestionSheet';
import { useArena } from '@/screens/App/host/settings/useArena';
import { DateSelector } from './DateSelector';
import { firstWindow, lastPauseDay, type PausedListing } from './pauseWindow';

type Props = {
  pauseSheetRef: Ref<SheetHandle>;
  /** The owner closes the sheet. */
  onConfirmPause(start: Date, end: Date): void;
  /** Moves the end of the pause that the listing has. */
  changeDateMode?: boolean;
  /** By default the one that the host had selected when the sheet was drawn. */
  listing?: PausedListing;
};

/** Asks for how long a listing is to take no new bookings, and saves nothing itself. */
export function PauseBottomSheet({ pauseSheetRef, onConfirmPause, changeDateMode = false, listing }: Props) {
  const sheet = useSheetHandle(pauseSheetRef);
  const paused = listing ?? listingStore.getState().selectedListing;
  const timeZone = paused?.time_zone;
  const today = parseISO(useToday(timeZone));
  const usualArena = useArena();
  const arena = listing ? arenaForListingType(listing.listingType?.name) : usualArena;

  const begin = () => ({
    // What the host has picked stays, unless the pause itself has moved.
    from: `${listing?.pause_start} ${listing?.pause_end}`,
    ...firstWindow(today, changeDateMode ? paused : undefined),
  });
  const [pause, setPause] = useState(begin);
  const fresh = begin();
  if (fresh.from !== pause.from) setPause(fresh);
  // A sheet may wait past midnight. A pause that has begun keeps its first day.
  const start = changeDateMode ? pause.start : max([pause.start, today]);
  const end = max([pause.end, start]);

  return (
    <QuestionSheet
      sheetRef={sheet}
      title={`How long would you like to pause your ${arena}?`}
      height={62}
      minHeight={446}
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

const styles = StyleSheet.create({ dates: { gap: presets[3], paddingTop: presets[1] } });
