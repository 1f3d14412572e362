import { useId, useLayoutEffect } from 'react';
import { createDeviceStore } from '@/core/stores/createDeviceStore';
import {
  type DateTimeChoice,
  NOTHING_CHOSEN,
  useSelectDateTimeStore,
} from '@/domain/availability/selectDateTimeStore';
import { type OwnCheckout, useOwnCheckout } from '@/domain/bookings/checkoutStore';

type Picker = {
  id: string;
  listingId?: string;
  /** Whose day it changes. Several bookings of one listing may be open. */
  booking: OwnCheckout;
  /** What had been chosen in it when another one opened above. */
  choice: DateTimeChoice;
};

/** The open pickers, the last of them on top. They share `useSelectDateTimeStore`, which is the top one's. */
const usePickers = createDeviceStore<{ pickers: readonly Picker[] }>(() => ({ pickers: [] }));

function readChoice(): DateTimeChoice {
  const { selectedDate, startTime, endTime, flexibleDuration } = useSelectDateTimeStore.getState();
  return { selectedDate, startTime, endTime, flexibleDuration };
}

function openPicker(opened: Omit<Picker, 'choice'>) {
  const { pickers } = usePickers.getState();
  const top = pickers.at(-1);
  const beneath = top ? [...pickers.slice(0, -1), { ...top, choice: readChoice() }] : [];
  // Nothing chosen for another listing may be booked here.
  useSelectDateTimeStore.getState().reset();
  usePickers.setState({ pickers: [...beneath, { ...opened, choice: NOTHING_CHOSEN }] });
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
  const booking = useOwnCheckout();
  useLayoutEffect(() => {
    openPicker({ id, listingId, booking });
    return () => closePicker(id);
  }, [id, listingId, booking]);
  return usePickers(({ pickers }) => (pickers.at(-1)?.id === id ? pickers.at(-1)?.choice : undefined));
}

/** Called after a save in the picker on top: the booking's others for this listing take over the choice. */
export function shareChoice(listingId?: string) {
  const choice = readChoice();
  usePickers.setState(({ pickers }) => {
    const top = pickers.at(-1);
    const isSame = (picker: Picker) =>
      picker !== top && picker.listingId === listingId && picker.booking === top?.booking;
    return { pickers: pickers.map((picker) => (isSame(picker) ? { ...picker, choice } : picker)) };
  });
}

type Start = { selectedDate?: string; selectedTimes?: { start?: number; end?: number } };

/** Where a picker starts: with what had been chosen in it, or else with what its caller brings. */
export const resumeChoice = ({ selectedDate, startTime, endTime }: DateTimeChoice, start: Start): Start =>
  selectedDate
    ? { selectedDate, selectedTimes: { start: startTime ?? undefined, end: endTime ?? undefined } }
    : { selectedDate: start.selectedDate, selectedTimes: start.selectedTimes };
