import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import { type QueuedSheetProps, SheetQueue } from '@/components/sheet/queue/SheetQueue';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { delay, delayWithValue } from '@/core/delay';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { createUserStore } from '@/core/stores/createUserStore';
import { useUserStore } from '@/core/stores/userStore';
import { checkUserLocationStatus, type LocationStatus } from '@/domain/user-location/checkUserLocationStatus';
import { LagunexPremiumOneTime } from './LagunexPremiumOneTime';
import { PromotionUnlockedBottomSheet } from './PromotionUnlockedBottomSheet';

const PostBookingReview = lazyPiece<QueuedSheetProps>(
  () => require('@/screens/App/reviews/PostBookingReview').PostBookingReview,
);

/** In the order in which they are offered. */
const SHEETS = {
  'premium-one-time': LagunexPremiumOneTime,
  'post-booking-review': PostBookingReview,
  'promotion-unlocked': PromotionUnlockedBottomSheet,
};

/** What comes over Home by itself: the question for a place, and then one sheet after another. */
export function GuestOnLoadSheetsResolver() {
  const isReady = useLocationStep(useIsInFront());
  const userId = useUserStore(({ user }) => user?.id);
  return isReady && userId ? <SheetQueue key={userId} sheets={SHEETS} /> : null;
}

const CHECK_LIMIT_MS = 6000;
/** The launch screen waits for the check only so that the prompt can open at once. */
const LAUNCH_SCREEN_LIMIT_MS = 1500;

/** Whoever has left the prompt is left alone until the next start. */
const promptStore = createUserStore(() => ({ wasOpened: false }));

/** Asks the guest where they are, if Home cannot know, and lifts the launch screen. Says when that is over. */
function useLocationStep(isInFront: boolean) {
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
  // Waits until Home is in front: a link may have opened a screen over it, and the guest a sheet.
  useEffect(() => {
    if (status && isInFront) openPrompt(status);
  }, [status, isInFront]);

  return isOver;
}
