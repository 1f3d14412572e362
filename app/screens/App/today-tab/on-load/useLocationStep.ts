import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { delay, delayWithValue } from '@/core/delay';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { createUserStore } from '@/core/stores/createUserStore';
import { checkUserLocationStatus, type LocationStatus } from '@/domain/user-location/checkUserLocationStatus';

const CHECK_LIMIT_MS = 6000;
/** The launch screen waits for the check only so that the prompt can open at once. */
const LAUNCH_SCREEN_LIMIT_MS = 1500;

/** Whoever has left the prompt is left alone until the next start. */
const promptStore = createUserStore(() => ({ wasOpened: false }));

/** Asks the guest where they are, if Home cannot know, and lifts the launch screen. Says when that is over. */
export function useLocationStep(isInFront: boolean) {
  const navigation = useAppNavigation();
  const [isOver, setIsOver] = useState(false);
  const [status, setStatus] = useState<LocationStatus>();

  useLayoutEffect(() => {
    const check = Promise.race([checkUserLocationStatus(), delayWithValue(CHECK_LIMIT_MS, undefined)])
      .catch(() => undefined)
      .then((answer) => {
        const opensPrompt = answer?.promptUser && !promptStore.getState().wasOpened;
        if (opensPrompt) setStatus(answer);
        else setIsOver(true);
        return opensPrompt;
      });
    void Promise.race([check, delay(LAUNCH_SCREEN_LIMIT_MS)]).then((opensPrompt) =>
      hideSplashAfterPaint({ isDrawn: !opensPrompt }),
    );
  }, []);

  const openPrompt = useEffectEvent(({ locationPermission }: LocationStatus) => {
    if (promptStore.getState().wasOpened) return;
    promptStore.setState({ wasOpened: true });
    navigation.navigate('UserLocation', { locationPermission, onBack: () => setIsOver(true) });
  });
  // A link may have opened a screen of its own over Home meanwhile, and the guest a sheet.
  useEffect(() => {
    if (status && isInFront) openPrompt(status);
  }, [status, isInFront]);

  return isOver;
}
