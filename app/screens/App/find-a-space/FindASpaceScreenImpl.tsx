/*
 * Lays out the panels, footer and sheets around the shared search machine and carries out Show.
 * The guests panel belongs to 'v1' alone. The footer receives `show` and decides when a press gets
 * that far.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { SearchForm } from '@/domain/search/panels/SearchForm';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { DayPanel } from './day/DayPanel';
import { FindASpaceFooter } from './FindASpaceFooter';
import type { FindASpaceParams } from './FindASpaceParams';
import { useFindASpace } from './FindASpaceProvider';
import { GuestsPanel } from './guests/GuestsPanel';
import { handOverSearch } from './handOverSearch';
import { LocationPanel } from './location/LocationPanel';
import { FindASpaceBottomSheets } from './sheets/FindASpaceBottomSheets';
import { SpacePanel } from './space/SpacePanel';
import { TimePanel } from './time/TimePanel';

type Props = Pick<FindASpaceParams, 'onChange' | 'selectedOption'> & { generation: SearchGeneration };

export function FindASpaceScreenImpl({ onChange, selectedOption, generation }: Props) {
  const { interpreter, pendingEdits } = useFindASpace();
  const navigation = useNavigation();

  useEffect(() => {
    // Opens the panel that the caller asked for; without one, the machine stays as it started.
    if (selectedOption) interpreter.send({ type: selectedOption });
  }, [interpreter, selectedOption]);

  function show() {
    // The screen still takes presses while it leaves.
    if (!navigation.isFocused()) return;
    // Has to come before the snapshot is taken: a guest count typed a moment ago would otherwise
    // be missing from the search.
    pendingEdits.flush();
    handOverSearch(interpreter.getSnapshot(), onChange);
    // Comes last, so that `onChange` runs while this screen is still the current route.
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
