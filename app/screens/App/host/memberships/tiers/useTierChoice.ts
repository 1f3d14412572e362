/*
 * Keeps a host's unsaved choice of tiers and discounts on top of the initial values. Ticks and
 * percentages are two separate sets of changes; what is shown is worked out from them on each
 * render. The callbacks write to those sets, and end closes both of them for a listing.
 */
import { useChanges } from '@/domain/listing-editors/useChanges';
import { BUNDLE_HOURS, type BundleHours } from '@/domain/passes/host/hourBundles';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';
import { changeDiscount, type TierDiscounts } from './tierDiscounts';

/** As it is stored by now, or suggested. */
type Options = { initialHours: readonly BundleHours[]; initialDiscounts: TierDiscounts };

/** Which tiers are on sale, and at what discount, with what the host has changed. */
export function useTierChoice({ initialHours, initialDiscounts }: Options) {
  // Holds an entry only for what the host has touched. An explicit false counts as a change and
  // wins over initialHours, because ?? falls back only on null or undefined.
  const ticks = useChanges<Record<BundleHours, boolean>>();
  const percents = useChanges<TierDiscounts>();
  const selected = BUNDLE_HOURS.filter((hours) => ticks.changes[hours] ?? initialHours.includes(hours));
  const discounts = { ...initialDiscounts, ...percents.changes };

  return {
    selected,
    discounts,
    // Records the opposite of what is shown now, whether that came from an earlier tick or from
    // the initial hours.
    onToggle: (hours: BundleHours) => ticks.change({ [hours]: !selected.includes(hours) }),
    onDiscount(hours: BundleHours, percent: number) {
      // One pick can move several tiers. From 20, 30 and 40, setting 12 hours to 50 lifts 16 hours
      // to 60 and leaves 8 hours at 20, so just the entries for 12 and 16 are recorded. The
      // untouched tier goes on following its initial value.
      const next = changeDiscount(discounts, hours, percent);
      const moved = BUNDLE_HOURS.filter((each) => next[each] !== discounts[each]);
      percents.change(Object.fromEntries(moved.map((each) => [each, next[each]])));
    },
    // Neither call is awaited, so this returns before they are done.
    end(listingId: number) {
      for (const own of [ticks, percents]) void own.end(hostPassesV2, { input: { listingId } });
    },
  };
}
