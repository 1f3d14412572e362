import type { PassInput } from '@/core/graphql/generated';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { AllDays } from '@/domain/passes/terms/AllDays';
import { isForDay } from '@/domain/passes/terms/passDays';

export type PassTerm = keyof ReturnType<typeof readTerms>;
export type PassChanges = Pick<PassInput, PassTerm>;

/** What of the pass differs from the one that is stored. */
export function getPassChanges(stored: HostPassV2, pass: HostPassV2): PassChanges {
  const before = readTerms(stored);
  const changed = Object.entries(readTerms(pass)).filter(
    ([term, value]) => !isDeepEqual(value, before[term as PassTerm]),
  );
  return Object.fromEntries(changed);
}

/** Nobody renews to new terms without having agreed to them. The note is no term. */
export const hasNewTerms = (changes: PassChanges) =>
  Object.keys(changes).some((term) => term !== 'description');

/** What a host can change of a pass, as the server takes it. */
const readTerms = (pass: HostPassV2) => ({
  eligibleDays: AllDays.filter((day) => isForDay(pass, day)),
  availableTimes: (pass.availableTimes ?? []).map(({ from, to }) => ({ from, to })),
  maxDurationMinutes: pass.maxDurationMinutes,
  maxGuests: pass.maxGuests,
  passAmenities: [...(pass.passAmenities ?? [])].sort(),
  price: { amount: pass.price.amount, currencyCode: pass.price.currencyCode },
  description: pass.description?.trim() ?? '',
});
