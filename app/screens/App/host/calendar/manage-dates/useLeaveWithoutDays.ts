import { useEffect, useEffectEvent } from 'react';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useCalendarStore } from '@/screens/App/host/calendar/calendarStore';

/** Closes a screen about the selected days once none are left. */
export function useLeaveWithoutDays(leave: () => void) {
  const hasDays = useCalendarStore(({ selectedDays }) => selectedDays.length > 0);
  // Signing out empties the calendar, too.
  const isSignedOut = useCalendarStore(({ listing }) => !listing);

  const close = useEffectEvent(() => {
    if (!isSignedOut)
      showToast({
        type: ToastTypes.ERROR,
        text1: 'No days selected',
        text2: 'Please select at least one day',
      });
    leave();
  });
  useEffect(() => {
    if (!hasDays) close();
  }, [hasDays]);
}
