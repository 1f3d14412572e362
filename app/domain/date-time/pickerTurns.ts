import { useId, useLayoutEffect } from 'react';
import { createDeviceStore } from '@/core/stores/createDeviceStore';
import {
  type DateTimeChoice,
  NOTHING_CHOSEN,
  useSelectDateTimeStore,
} from '@/domain/availability/selectDateTimeStore';

type Picker = {
  id: string;
  listingId?: string;
  /** What had been chosen in it when another one opened above. */
  choice: DateTimeChoice;
};

/** The open pickers, the last of them on top. They share `useSelectDateTimeStore`, which is the top one's. */
const usePickers = createDeviceStore<{ pickers: readonly Picker[] }>(() => ({ pickers: [] }));

function readChoice(): DateTimeChoice {
  const { selectedDate, startTime, endTime, flexibleDuration } = useSelectDateTimeStore.getState();
  return { selectedDate, startTime, endTime, flexibleDuration };
}

function openPicker(id: string, listingId?: string) {
  const { pickers } = usePickers.getState();
  const top = pickers.at(-1);
  const beneath = top ? [...pickers.slice(0, -1), { ...top, choice: readChoice() }] : [];
  // Nothing chosen for another listing may be booked here.
  useSelectDateTimeStore.getState().reset();
  usePickers.setState({ pickers: [...beneath, { id, listingId, choice: NOTHING_CHOSEN }] });
}

function closePicker(id: string) {
  const { pickers } = usePickers.getState();
  const rest = pickers.filter((picker) => picker.id !== id);
  if (pickers.at(-1)?.id === id) useSelectDateTimeStore.setState(rest.at(-1)?.choice ?? NOTHING_CHOSEN);
  usePickers.setState({ pickers: rest });
}

/**
 * Gives the shared choice to the picker that opens, empty, and back to the one beneath when it closes. While
 * another one is on top there is no turn, and a picker must not draw: it would answer to the other's choice.
 */
export function usePickerTurn(listingId?: string): DateTimeChoice | undefined {
  const id = useId();
  useLayoutEffect(() => {
    openPicker(id, listingId);
    return () => closePicker(id);
  }, [id, listingId]);
  return usePickers(({ pickers }) => (pickers.at(-1)?.id === id ? pickers.at(-1)?.choice : undefined));
}

/** Called after a save: the listing's other open pickers take over the choice. */
export function shareChoice(listingId?: string) {
  const choice = readChoice();
  usePickers.setState(({ pickers }) => ({
    pickers: pickers.map((picker, place) =>
      picker.listingId === listingId && place < pickers.length - 1 ? { ...picker, choice } : picker,
    ),
  }));
}

type Start = { selectedDate?: string; selectedTimes?: { start?: number; end?: number } };

/** Where a picker starts: with what had been chosen in it, or else with what its caller brings. */
export const resumeChoice = ({ selectedDate, startTime, endTime }: DateTimeChoice, start: Start): Start =>
  selectedDate
    ? { selectedDate, selectedTimes: { start: startTime ?? undefined, end: endTime ?? undefined } }
    : { selectedDate: start.selectedDate, selectedTimes: start.selectedTimes };
