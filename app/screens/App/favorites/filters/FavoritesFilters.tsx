import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { CalendarSheet, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { createPendingCalls } from '@/core/debounce';
import { clientRef } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { RootStackParamList } from '@/core/navigation/routes';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { getFavoriteCollectionCount } from '@/domain/favorites/favoriteDocuments';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { Panels, parseSearchFiltersToPlpParams, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { SearchForm } from '@/domain/search/panels/SearchForm';
import { useEachDay } from '@/domain/search/useEachDay';
import { Content } from './Content';
import { Footer } from './Footer';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FavoriteListFilters: {
      favoriteList: TrackedList;
      /** Open at first. */
      defaultPanel?: Panels;
    };
  }
}

const PANELS = [Panels.datePanel, Panels.timePanel, Panels.guestsPanel];

type Props = NativeStackScreenProps<RootStackParamList, 'FavoriteListFilters'>;

/** Narrows a list of favourites to a day, a time and a party. */
export function FavoritesFilters({ route }: Props) {
  const { favoriteList, defaultPanel } = route.params;
  return (
    <>
      <Filter id={favoriteList.id} />
      <FindASpace panels={PANELS} defaultPanel={defaultPanel} collection={favoriteList} />
    </>
  );
}

type FindASpaceProps = {
  /** From top to bottom. */
  panels: readonly Panels[];
  /** Open at first. */
  defaultPanel?: Panels;
  collection: TrackedList;
};

/**
 * The older "Find a space", which only lists of favourites still use. Nothing is narrowed before its main button
 * is pressed.
 */
function FindASpace({ panels, defaultPanel, collection }: FindASpaceProps) {
  const navigation = useNavigation();
  const [openPanel, setOpenPanel] = useState(defaultPanel);
  const [pendingEdits] = useState(createPendingCalls);

  function show() {
    // The screen still takes presses while it leaves.
    if (!navigation.isFocused()) return;
    pendingEdits.flush();
    trackSubmission(collection);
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

function trackSubmission(list: TrackedList) {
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
    ...getCollectionTrackAttributes(list),
  });
}

/** The date panel finds this sheet through the store, and opens it. */
function BottomSheets() {
  const calendar = useRef<SheetHandle>(null);
  const selectedDate = useFindSpaceStore((state) => state.selectedDate);
  const { setCalendarRef, setSelectedDate, setSelectedDateOffset } = useFindSpaceStore.getState();

  useEffect(() => setCalendarRef(calendar), [setCalendarRef]);

  return (
    <CalendarSheet
      forwardRef={calendar}
      // Without `selectedDays` the calendar goes on marking its last press, also after "Clear".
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

/** Draws nothing: it counts the list's listings that suit the form's choice, at each change. */
function Filter({ id }: { id: number }) {
  const date = useFindSpaceStore((state) => state.selectedDate);
  const times = useFindSpaceStore((state) => state.selectedTimes);
  const guests = useFindSpaceStore((state) => state.selectedGuests);
  useEachDay(useFindSpaceStore.getState().dropPastDay);

  useEffect(() => {
    const { setCount, setSearching } = useFindSpaceStore.getState();
    let isLate = false;

    async function count() {
      const answer = await clientRef.client
        ?.query({
          query: getFavoriteCollectionCount,
          variables: { id, date, start: times.startTime, end: times.endTime, ...guests },
          fetchPolicy: 'no-cache',
          context: ownErrors.context,
        })
        .catch(() => undefined);
      if (isLate) return;
      // Without an answer the last number would be that of another choice.
      setCount(answer?.data?.favCollection?.listings.paginatorInfo?.total);
      setSearching(false);
    }

    setSearching(true);
    void count();
    const stopListening = onReconnect(() => {
      if (useFindSpaceStore.getState().count === undefined) void count();
    });
    return () => {
      isLate = true;
      stopListening();
      // The list behind the form shows itself as loading meanwhile, and must not stay so.
      setSearching(false);
    };
  }, [id, date, times, guests]);

  return null;
}
