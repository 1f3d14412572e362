import { useNavigation } from '@react-navigation/native';
import { useSelector } from '@xstate/react';
import { useEffect, useRef, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import type { SnapshotFrom } from 'xstate';
import { searchStore } from '@/core/stores/searchStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { getSearchedSpaceType } from '@/domain/search/categories/getSearchedSpaceType';
import { spaceTypesBarVisibilityStore } from '@/domain/search/categories/spaceTypesBarVisibilityStore';
import { CountButton } from '@/domain/search/count/CountButton';
import { SearchFooter } from '@/domain/search/count/SearchFooter';
import { showListingsLabel } from '@/domain/search/count/showListingsLabel';
import { MAP_AREA, useHasMapMoved } from '@/domain/search/default-search/mapStart';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { SearchForm } from '@/domain/search/panels/SearchForm';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { DayPanel } from './day/DayPanel';
import { FindASpaceBottomSheets } from './FindASpaceBottomSheets';
import type { FindASpaceParams } from './FindASpaceParams';
import { FindASpaceProvider, useFindASpace } from './FindASpaceProvider';
import type { findASpaceMachine } from './findASpaceMachine';
import {
  selectDayActive,
  selectIsEdited,
  selectIsSearching,
  selectLocation,
  selectLocationChanged,
  selectSearchParams,
  selectTotal,
} from './findASpaceSelectors';
import { GuestsPanel } from './GuestsPanel';
import { LocationPanel } from './LocationPanel';
import { SpacePanel } from './SpacePanel';
import { TimePanel } from './time/TimePanel';

type Props = FindASpaceParams & { generation: SearchGeneration };

/** One visit: its search lives as long as the screen. */
export function FindASpace({ input, extraParams, location, ...rest }: Props) {
  const hasMapMoved = useHasMapMoved();
  useEffect(() => putBackSpaceType, []);
  // Left over from an earlier visit, `isFromFilter` would pass for a choice made on this one.
  const opening = { ...input, isFromFilter: undefined };

  return (
    <FindASpaceProvider
      input={opening}
      extraParams={extraParams}
      location={location}
      mapLocation={hasMapMoved ? MAP_AREA : undefined}
    >
      <FindASpaceScreenImpl {...rest} />
    </FindASpaceProvider>
  );
}

/** Explore's bar and filters read the type that was picked here, but only "Show" has it searched. */
function putBackSpaceType() {
  const searched = getSearchedSpaceType();
  const { selectedFilters, updateSingleFilter } = searchFilterStore.getState();
  if (selectedFilters[FilterSpaceTypeKey] !== searched) updateSingleFilter(FilterSpaceTypeKey, searched);
}

type FindASpaceScreenImplProps = Pick<FindASpaceParams, 'onChange' | 'selectedOption'> & {
  generation: SearchGeneration;
};

function FindASpaceScreenImpl({ onChange, selectedOption, generation }: FindASpaceScreenImplProps) {
  const { interpreter, pendingEdits } = useFindASpace();
  const navigation = useNavigation();

  useEffect(() => {
    if (selectedOption) interpreter.send({ type: selectedOption });
  }, [interpreter, selectedOption]);

  function show() {
    // The screen still takes presses while it leaves.
    if (!navigation.isFocused()) return;
    pendingEdits.flush();
    handOverSearch(interpreter.getSnapshot(), onChange);
    navigation.goBack();
  }

  return (
    <>
      <SearchForm footer={<FindASpaceFooter generation={generation} onShow={show} />}>
        <SpacePanel generation={generation} />
        <LocationPanel />
        <DayPanel generation={generation} />
        <TimePanel generation={generation} />
        {generation === 'v1' && <GuestsPanel />}
      </SearchForm>
      <FindASpaceBottomSheets generation={generation} />
    </>
  );
}

/**
 * `onChange` comes last: Explore searches as soon as it has the new input, and reads the rest from the
 * stores.
 */
function handOverSearch(
  snapshot: SnapshotFrom<typeof findASpaceMachine>,
  onChange: FindASpaceParams['onChange'],
) {
  const slug = searchFilterStore.getState().selectedFilters[FilterSpaceTypeKey];
  const { spaceTypes, setSelectedSpaceType } = useCategoryStore.getState();
  setSelectedSpaceType(spaceTypes.find(({ space_type }) => space_type.slug === slug));

  const { spaceTypesBarHidden, setSpaceTypesBarHidden } = spaceTypesBarVisibilityStore.getState();
  if (spaceTypesBarHidden) setSpaceTypesBarHidden(!!slug);

  const place = selectLocation(snapshot);
  const hasMoved = selectLocationChanged(snapshot);
  // An unchanged place is not written: it would pass for a new one, and end a move of the map.
  if (hasMoved) {
    searchStore.getState().setCachedLocation({
      address: place.address,
      currentLatitude: place.latitude,
      currentLongitude: place.longitude,
      manualSearch: true,
    });
  }

  onChange({ ...selectSearchParams(snapshot), space_type_slug: slug }, place, hasMoved);
}

const DOUBLE_PRESS_MS = 700;

type FindASpaceFooterProps = { generation: SearchGeneration; onShow(): void };

function FindASpaceFooter({ generation, onShow }: FindASpaceFooterProps) {
  const { interpreter, pendingEdits, dayPanelActiveTab } = useFindASpace();
  const total = useSelector(interpreter, selectTotal);
  const isSettled = useSelector(interpreter, (snapshot) => snapshot.matches({ count: 'idle' }));
  const isEditing = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting);
  const isCounting = useSelector(interpreter, selectIsSearching);
  const isDayOpen = useSelector(interpreter, selectDayActive);
  // A calendar stays open after a press, so that a range can be tried out.
  const leadsOn = generation === 'v2' && isDayOpen && dayPanelActiveTab === 'dates';

  // The last count says nothing of a change that is still to be counted.
  const label = showListingsLabel(isSettled && !isEditing ? total : undefined);

  function clear() {
    const isEdited = isEditing || selectIsEdited(interpreter.getSnapshot());
    pendingEdits.cancel();
    Keyboard.dismiss();
    interpreter.send(isEdited ? { type: 'reset' } : { type: 'empty', asksForParty: generation === 'v1' });
  }

  // Show takes the place of Next, and must not take the second half of a double press.
  const ledOnAt = useRef(0);

  function leadOn() {
    ledOnAt.current = Date.now();
    interpreter.send({ type: 'next' });
  }

  function show() {
    if (Date.now() - ledOnAt.current >= DOUBLE_PRESS_MS) onShow();
  }

  return (
    <SearchFooter onClear={clear}>
      {leadsOn ? (
        <CountButton label="Next" onPress={leadOn} />
      ) : (
        <CountButton label={label} isCounting={isCounting} onPress={show} />
      )}
    </SearchFooter>
  );
}
