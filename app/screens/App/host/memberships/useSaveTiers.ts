/*
 * Saves the tiers of a listing and makes sure of the outcome when the answer goes missing. The
 * returned function sends the mutation and hands back its result if that is a PassArray. After an
 * error that isn't a refusal by the server, it asks for the stored passes and compares them with
 * what was sent. If they match, the save counts as done; otherwise the host is told and the result
 * is undefined.
 */
import { PassType } from '@/core/enums/passes';
import { askServer } from '@/core/graphql/askServer';
import type { SavePassV2MutationVariables } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { getHourBundles, type HourBundle, isOnSale } from '@/domain/passes/host/hourBundles';
import { hostPassesV2, savePassV2Mutation } from '@/domain/passes/hostPassDocuments';
import type { toTierEntries } from './tiers/tierDiscounts';

/**
 * The tiers are what toTierEntries returns, with an entry for each bundle size, offered or not.
 * The check after a lost answer relies on that to notice a tier that should have gone off sale.
 */
type Changes = Pick<SavePassV2MutationVariables['input'], 'enabledForHolidays' | 'enabledForWeekends'> & {
  tiers: ReturnType<typeof toTierEntries>;
};

/** Saves a listing's bundles of hours. Returns nothing where that failed, after telling the host. */
export function useSaveTiers(listingId: number, words: string) {
  const client = useApolloClient();
  const [savePasses] = useMutation(savePassV2Mutation, ownErrors);

  // Callers must check for undefined, as a failed save is reported to the host and not thrown by
  // this code.
  return async (changes: Changes) => {
    const input = { listingId, type: PassType.FIXED_HOURS, ...changes };
    const answer = await savePasses({ variables: { input } });
    const saved = answer.data?.savePassV2;
    if (saved?.__typename === 'PassArray') return saved;
    // A refusal is a definite answer, so there is nothing to look up and the host is told right
    // away.
    if (answer.error && !isServerRefusal(answer.error)) {
      // The answer may have been lost, and with it how many members the change concerns.
      const found = await askServer(client, hostPassesV2, { input: { listingId } });
      // The lookup can come back empty too. Then the save is treated as failed.
      const items = found?.hostPasses;
      // Shaped like a successful answer, so that callers needn't tell the two apart. The 0 stands
      // for a count that was lost, not for one that was checked.
      if (items && hold(getHourBundles(items), changes)) return { items, numberOfAffectedGuests: 0 };
    }
    // Also reached without an error, when the answer is of a type other than PassArray.
    tellRefusal(answer, { words, doneType: 'PassArray' });
    return undefined;
  };
}

/** Whether just these bundles are on sale, at these terms. */
function hold(bundles: readonly HourBundle[], { tiers, enabledForHolidays, enabledForWeekends }: Changes) {
  // Goes by the tiers that were sent, so a bundle with hours outside that list has no influence on
  // the result.
  return tiers.every(({ hours, enabled, percentageSavings }) => {
    const sold = bundles.find((bundle) => bundle.hoursPerMonth === hours && isOnSale(bundle));
    // With one of the two missing, the tier matches only if both are: not wanted and not on sale.
    // Wanted but not on sale, or on sale but not wanted, means the change didn't arrive.
    if (!enabled || !sold) return !enabled && !sold;
    // A holiday or weekend setting that wasn't sent is compared with itself and so always fits;
    // the discount has to be equal in any case.
    return (
      sold.discount === percentageSavings &&
      sold.enabledForHolidays === (enabledForHolidays ?? sold.enabledForHolidays) &&
      sold.enabledForWeekends === (enabledForWeekends ?? sold.enabledForWeekends)
    );
  });
}
