import { useOpenSheets } from '@/components/sheet/dialog/openSheets';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';

/** Whether nothing lies over this screen, neither another one nor a sheet. What comes by itself waits for that. */
export function useIsInFront() {
  const isFocused = useIsScreenFocused();
  return useOpenSheets(({ sheets }) => sheets.length === 0) && isFocused;
}
