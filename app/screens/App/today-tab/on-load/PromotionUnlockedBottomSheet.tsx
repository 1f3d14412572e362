import { useEffect, useEffectEvent } from 'react';
import type { OnLoadSheetProps } from './OnLoadSheetProps';

export function PromotionUnlockedBottomSheet({ onDismiss }: OnLoadSheetProps) {
  const report = useEffectEvent(onDismiss);
  useEffect(() => report(), []);
  return null;
}
