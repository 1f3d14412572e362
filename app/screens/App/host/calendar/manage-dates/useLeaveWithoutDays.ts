import { useEffect, useEffectEvent, useState } from 'react';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

type Options = { listingId: string | undefined; hasDays: boolean; leave(): void };

/** Closes a screen about the selected days once none are left, or once another listing is selected. */
export function useLeaveWithoutDays({ listingId, hasDays, leave }: Options) {
  const [openedFor] = useState(listingId);
  const isTheirs = !!listingId && listingId === openedFor;

  const close = useEffectEvent(() => {
    if (isTheirs)
      showToast({
        type: ToastTypes.ERROR,
        text1: 'No days selected',
        text2: 'Please select at least one day',
      });
    leave();
  });
  useEffect(() => {
    if (!isTheirs || !hasDays) close();
  }, [isTheirs, hasDays]);
}
