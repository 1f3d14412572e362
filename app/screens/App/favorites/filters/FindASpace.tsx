import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { CalendarSheet, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { createPendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import {
  type Panels,
  parseSearchFiltersToPlpParams,
  useFindSpaceStore,
} from '@/domain/search/findSpaceStore';
import { SearchForm } from '@/domain/search/panels/SearchForm';
import { Content } from './Content';
import { Footer } from './Footer';

type Props = {
  /** From top to bottom. */
  panels: readonly Panels[];
  defaultPanel?: Panels;
  /** The list that the form narrows, if it belongs to one. */
  collection?: TrackedList;
};

/** A form over the find-a-space store. Only its main button takes the choice over. */
export function FindASpace({ panels, defaultPanel, collection }: Props) {
  const navigation = useNavigation();
  const [openPanel, setOpenPanel] = useState(defaultPanel);
  const [pendingEdits] = useState(createPendingCalls);

  function show() {
    // The screen still takes presses while it leaves.
    if (!navigation.isFocused()) return;
    pendingEdits.flush();
    if (collection) trackSubmission(collection);
    useFindSpaceStore.getState().promoteFilters();
    navigation.goBack();
  }

  function clear() {
    pendingEdits.cancel();
    Keyboard.dismiss();
    useFindSpaceStore.getState().clear();
  }

  return (
    <PendingCallsContext value={pendingEdits}>
      <SearchForm
        titleColor="secondary"
        footer={<Footer pendingEdits={pendingEdits} onClear={clear} onShow={show} />}
      >
        <Content panels={panels} openPanel={openPanel} setOpenPanel={setOpenPanel} />
      </SearchForm>
      <BottomSheets />
    </PendingCallsContext>
  );
}

function trackSubmission(collection: TrackedList) {
  const { selectedDate, selectedGuests, selectedTimes } = useFindSpaceStore.getState();
  const choice = parseSearchFiltersToPlpParams(selectedDate, selectedGuests, selectedTimes);
  SegmentService.client?.userSubmittedBookingDetailsToFL({
    adultGuests: choice.adults,
    childGuests: choice.children,
    infantCount: choice.infants,
    petCount: choice.pets,
    date: choice.selectedDate ?? null,
    ...(choice.startTime !== undefined && { startTime: choice.startTime }),
    ...(choice.endTime !== undefined && { endTime: choice.endTime }),
    ...getCollectionTrackAttributes(collection),
  });
}

/** The date panel opens the calendar through the store. */
function BottomSheets() {
  const calendar = useRef<SheetHandle>(null);
  const selectedDate = useFindSpaceStore((state) => state.selectedDate);
  const { setCalendarRef, setSelectedDate, setSelectedDateOffset } = useFindSpaceStore.getState();

  useEffect(() => setCalendarRef(calendar), [setCalendarRef]);

  return (
    <CalendarSheet
      forwardRef={calendar}
      // Without them it goes on marking its last press, also after "Clear".
      selectedDays={selectedDate ? [selectedDate] : []}
      // A list is narrowed to one day: a range around it would promise more.
      isPill={false}
      backdropBehavior="close"
      dayPress={({ dateString }, option) => {
        setSelectedDate(dateString);
        setSelectedDateOffset(option);
        calendar.current?.dismiss();
      }}
    />
  );
}
