/*
 * Leads a host through pausing a listing: first the question, then a sheet for the dates, then the
 * callback of whoever opened the screen. The days travel through the settings store, not as
 * arguments, so they have to be stored before that callback runs.
 */
import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { toDayText } from '@/components/utils/time/serverTimes';
import type { ScreenProps } from '@/core/navigation/routes';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { AreYouSure } from '@/screens/App/host/settings/AreYouSure';
import { useArena } from '@/screens/App/host/settings/useArena';
import { useLastQuestion } from '@/screens/App/host/settings/useLastQuestion';
import { PauseBottomSheet } from './PauseBottomSheet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /** `onPauseListing` is called to save the pause. It finds the days in `listingSettingsStore`. */
    PauseListing: { onPauseListing?: () => void } | undefined;
  }
}

/** Asks for confirmation and for the dates before a listing is paused. */
export function PauseListing({ route }: ScreenProps<'PauseListing'>) {
  const arena = useArena();
  const setCustomSettings = useListingSettingsStore((settings) => settings.setCustomSettings);
  const dates = useRef<SheetHandle>(null);
  const { goBack, goOn } = useLastQuestion();

  // Stores the days as text without a time, so the hour and the phone's zone no longer matter to
  // whoever reads them. The sheet leaves its closing to this function.
  function pause(start: Date, end: Date) {
    setCustomSettings('pauseStart', toDayText(start));
    setCustomSettings('pauseEnd', toDayText(end));
    dates.current?.close();
    // Comes last because the callback reads the days from the store. The route may have been
    // opened without params, in which case there is no callback to pass on.
    goOn(route.params?.onPauseListing);
  }

  return (
    <AreYouSure
      title={`Pause ${arena}`}
      picture="ListingPaused"
      question={`Are you sure you want to pause your ${arena}?`}
      text="All upcoming bookings will not be affected. Your listing will not receive new bookings while you are paused"
      action={{ text: 'Select pause dates', onPress: () => dates.current?.expand() }}
      onNevermind={goBack}
    >
      <PauseBottomSheet pauseSheetRef={dates} onConfirmPause={pause} />
    </AreYouSure>
  );
}
