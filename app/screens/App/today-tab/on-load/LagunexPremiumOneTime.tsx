import { useEffect, useEffectEvent } from 'react';
import type { OnLoadSheetProps } from './OnLoadSheetProps';

export function LagunexPremiumOneTime({ onDismiss }: OnLoadSheetProps) {
  const report = useEffectEvent(onDismiss);
  useEffect(() => report(), []);
  return null;
}
