import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { useOpenSheets } from './openSheets';

/** Whether another modal sheet lies over this one, which counts as open while it is up. */
export function useIsCovered(isUp: boolean) {
  const [sheet] = useState(() => Symbol('sheet'));
  // An inline sheet is a part of its screen.
  const isModal = use(NavigationContext) === undefined;

  useEffect(() => {
    if (!isUp || !isModal) return;
    useOpenSheets.setState(({ sheets }) => ({ sheets: [...sheets, sheet] }));
    return () =>
      useOpenSheets.setState(({ sheets }) => ({ sheets: sheets.filter((other) => other !== sheet) }));
  }, [sheet, isUp, isModal]);

  return useOpenSheets(({ sheets }) => sheets.includes(sheet) && sheets.at(-1) !== sheet);
}
