import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';

/** The picker's choice. It stands still beneath a later step, whose own picker writes to the same store. */
export function useChosenTimes() {
  const isFocused = useIsFocused();
  const current = useSelectDateTimeStore(
    useShallow(({ selectedDate, startTime, endTime }) => ({ selectedDate, startTime, endTime })),
  );
  const [kept, setKept] = useState(current);
  if (isFocused && kept !== current) setKept(current);
  return isFocused ? current : kept;
}
