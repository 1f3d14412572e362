import { useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { useUserStore } from '@/core/stores/userStore';
import { LagunexPremiumOneTime } from './LagunexPremiumOneTime';
import type { OnLoadSheetProps } from './OnLoadSheetProps';
import { PromotionUnlockedBottomSheet } from './PromotionUnlockedBottomSheet';
import { useLocationStep } from './useLocationStep';

const PostBookingReview = lazyPiece<OnLoadSheetProps>(
  () => require('@/screens/App/reviews/PostBookingReview').PostBookingReview,
);

/** In the order in which they are offered. */
const SHEETS = {
  'premium-one-time': LagunexPremiumOneTime,
  'post-booking-review': PostBookingReview,
  'promotion-unlocked': PromotionUnlockedBottomSheet,
};

type SheetName = keyof typeof SHEETS;

/** What comes over Home by itself: the question for a place, and then one sheet after another. */
export function GuestOnLoadSheetsResolver() {
  const isInFront = useIsInFront();
  const isReady = useLocationStep(isInFront);
  const userId = useUserStore(({ user }) => user?.id);
  return isReady && userId ? <SheetQueue key={userId} isInFront={isInFront} /> : null;
}

function SheetQueue({ isInFront }: { isInFront: boolean }) {
  const [queue, setQueue] = useState(Object.keys(SHEETS) as SheetName[]);
  const [current, setCurrent] = useState<SheetName>();
  // The next one waits until the guest is back on Home.
  if (isInFront && current !== queue[0]) setCurrent(queue[0]);
  if (!current) return null;

  const Sheet = SHEETS[current];
  // By its name, so that a sheet that reports twice does not cost the next one its turn.
  return <Sheet onDismiss={() => setQueue((names) => names.filter((name) => name !== current))} />;
}
