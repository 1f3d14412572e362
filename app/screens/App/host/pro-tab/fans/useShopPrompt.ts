import { useEffect, useState } from 'react';
import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';

const DISMISSED_KEY = 'fans_shop_prompt_dismissed';

/** Whether the prompt for the shop is still to be shown on this phone. Absent until the phone has told. */
export function useShopPrompt() {
  const [isDue, setIsDue] = useState<boolean>();

  useEffect(() => {
    let isGone = false;
    storage
      .getItem(DISMISSED_KEY)
      .catch((error) => {
        Logger.ddReport(error);
        return null;
      })
      .then((dismissed) => {
        if (!isGone) setIsDue(dismissed !== 'true');
      });
    return () => {
      isGone = true;
    };
  }, []);

  function dismiss() {
    setIsDue(false);
    storage.setItem(DISMISSED_KEY, 'true').catch(Logger.ddReport);
  }

  return { isDue, dismiss };
}
