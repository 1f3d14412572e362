/*
 * Loads a listing's off-peak and weekday discounts, lays the host's unsaved edits over them, and
 * sends both discounts back in one save. Edits live apart from the query's answer, so reading
 * again does not wipe them. A discount is taken from the edit, else from the saved one, else from
 * a switched-off default of 20 percent. Percentages are text while they are edited and are
 * converted on the way in and out.
 */
import { useState } from 'react';
import { useMutation, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { percentToText, textToPercent } from '@/domain/listing-promotions/offPeakData';
import { getSavedPromotions, setListingPromotions } from '@/domain/listing-promotions/promotionDocuments';

type Discount = { enabled: boolean; value: string };
type Discounts = Record<'OFF_PEAK' | 'WEEKDAY', Discount>;

const UNUSED: Discount = { enabled: false, value: percentToText(20) };

/** What a host takes off on quiet days and hours. Nothing until the saved discounts have arrived. */
export function useQuietTimeDiscounts(listingId?: string | number) {
  const input = { listingId: `${listingId}` };
  // Goes to the server instead of relying on the cache; the status notifications let `isLoading`
  // turn true again during a `retry`.
  const saved = useQuery(getSavedPromotions, {
    variables: { input },
    skip: !listingId,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const [send] = useMutation(setListingPromotions, ownErrors);
  const [changes, setChanges] = useState<Partial<Discounts>>({});

  const answer = saved.data?.listingPromotions;
  const promotions = answer?.__typename === 'ListingPromotionsResponse' ? answer.promotions : undefined;

  function read(type: keyof Discounts): Discount {
    const found = promotions?.find(({ promotionType }) => promotionType === type);
    const stored = found && { enabled: found.isEnabled, value: percentToText(found.discountPercentage) };
    return changes[type] ?? stored ?? UNUSED;
  }
  const discounts: Discounts | undefined = promotions && {
    WEEKDAY: read('WEEKDAY'),
    OFF_PEAK: read('OFF_PEAK'),
  };

  async function save() {
    if (!discounts) return false;
    const chosen = (['WEEKDAY', 'OFF_PEAK'] as const).map((promotionType) => ({
      promotionType,
      isEnabled: discounts[promotionType].enabled,
      discountPercentage: textToPercent(discounts[promotionType].value),
    }));
    const outcome = await send({ variables: { input: { ...input, promotions: chosen } } });
    // A refusal can be an error or an answer of a type other than `doneType`, which is why the log
    // takes whichever there is.
    if (!tellRefusal(outcome, { words: 'Save failed', doneType: 'ListingPromotionsResponse' })) return true;
    Logger.ddReport({ message: 'Save failed', stacktrace: toLogJson(outcome.error ?? outcome.data) });
    return false;
  }

  return {
    discounts,
    // Starts from the discount as it is shown, so ticking the box keeps the percentage: a saved 15
    // that is off becomes 15 that is on.
    change: (type: keyof Discounts, change: Partial<Discount>) =>
      setChanges((all) => ({ ...all, [type]: { ...read(type), ...change } })),
    save,
    isLoading: saved.loading,
    retry: () => void saved.refetch().catch(() => {}),
  };
}
