/*
 * Holds the sheets that open over the search form and turns a choice made in them into events for
 * the search machine. The location sheet is there for both generations, the calendar sheet for
 * 'v1' alone. Both hang on refs from the provider, so other code beneath it can reach them.
 */
import { shallowEqual, useSelector } from '@xstate/react';
import { BottomSheet, CalendarSheet } from '@/components';
import { LocationFilter } from '@/domain/places/picker/LocationFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { getSearchedDays } from './day/calendarState';
import { applyDateSelection } from './day/dateSelection';
import { selectSearchDays } from './day/searchDays';
import { useFindASpace } from './FindASpaceProvider';

/** The newer day panel holds its own calendar. */
export const FindASpaceBottomSheets = ({ generation }: { generation: SearchGeneration }) => (
  <>
    <LocationSheet />
    {generation === 'v1' && <DaySheet />}
  </>
);

const SNAP_POINTS = ['95%'];

function LocationSheet() {
  const { interpreter, locationRef } = useFindASpace();

  function moveSearch(address: string, latitude: number, longitude: number) {
    interpreter.send({ type: 'location changed', data: { address, latitude, longitude } });
    // Sent second, so that the machine already has the new place when it moves on, as from
    // location to day.
    interpreter.send({ type: 'next' });
  }

  return (
    <BottomSheet
      forwardRef={locationRef}
      isModal
      snapPoints={SNAP_POINTS}
      backdropBehavior="close"
      dismissPreset="leftX"
      accessibilityLabel="Select location"
    >
      <LocationFilter
        preventLocationChange
        goBack={() => locationRef.current?.dismiss()}
        onSearch={moveSearch}
      />
    </BottomSheet>
  );
}

function DaySheet() {
  const { interpreter, calendarRef } = useFindASpace();
  // Compared field by field, so that a new object with the same days causes no render.
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);

  return (
    <CalendarSheet
      forwardRef={calendarRef}
      selectedDays={getSearchedDays(days)}
      backdropBehavior="close"
      dayPress={({ dateString }, option) => {
        applyDateSelection(interpreter, dateString, option);
        // One press is a whole choice here; another needs the sheet to be opened again.
        calendarRef.current?.dismiss();
      }}
    />
  );
}
