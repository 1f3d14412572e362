import { useState } from 'react';
import { BUNDLE_HOURS, type BundleHours } from '@/domain/passes/host/hourBundles';
import { changeDiscount, type TierDiscounts } from './tierDiscounts';

type Stored = { hours: readonly BundleHours[]; discounts: TierDiscounts };

/** Which tiers are on sale, and at what discount: as it is stored by now, but for what the host has changed. */
export function useTierChoice(stored: Stored) {
  const [ticks, setTicks] = useState<Partial<Record<BundleHours, boolean>>>({});
  const [ownDiscounts, setOwnDiscounts] = useState<Partial<TierDiscounts>>({});
  const selected = BUNDLE_HOURS.filter((hours) => ticks[hours] ?? stored.hours.includes(hours));
  const discounts = { ...stored.discounts, ...ownDiscounts };

  return {
    selected,
    discounts,
    onToggle: (hours: BundleHours) => setTicks({ ...ticks, [hours]: !selected.includes(hours) }),
    onDiscount(hours: BundleHours, percent: number) {
      const next = changeDiscount(discounts, hours, percent);
      const moved = BUNDLE_HOURS.filter((each) => next[each] !== discounts[each]);
      setOwnDiscounts({ ...ownDiscounts, ...Object.fromEntries(moved.map((each) => [each, next[each]])) });
    },
  };
}
