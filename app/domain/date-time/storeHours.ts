import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';

type Hours = { start?: number | null; end?: number | null };

/** Keeps the chosen hours where the screens around the pickers read them. */
export function storeHours({ start, end }: Hours) {
  const { setStartTime, setEndTime } = useSelectDateTimeStore.getState();
  setStartTime(start);
  setEndTime(end);
}

/** Takes a choice back. */
export const dropHours = () => storeHours({ start: null, end: null });
