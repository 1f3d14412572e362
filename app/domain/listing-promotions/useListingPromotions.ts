/*
 * Loads a listing's saved promotions, lays the host's unsaved changes over them and sends the
 * merged result. The changes are kept through `useStepChoice` as partial discounts per promotion
 * type, so `discountOf` merges them anew at each read, and both `toggle` and `save` start from
 * that merge. A successful save drops the kept changes and asks the server for the promotions
 * again.
 */
import { askServer } from '@/core/graphql/askServer';
import type { GetSavedPromotionsQuery, PromotionType } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { dropStepChoice, useStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { percentToText, textToPercent } from './offPeakData';
import { getSavedPromotions, setListingPromotions } from './promotionDocuments';

export type ListingPromotion = Extract<
  GetSavedPromotionsQuery['listingPromotions'],
  { promotions: unknown }
>['promotions'][number];

export type Discount = { enabled: boolean; value: string };

const UNUSED: Discount = { enabled: false, value: percentToText(20) };

/** What a host takes off, and when. There are no `promotions` until the saved ones have arrived. */
export function useListingPromotions(listingId?: string | number) {
  const input = { listingId: `${listingId}` };
  // Without an id, `input` holds the text "undefined", so the query must be skipped.
  const saved = useFormQuery(getSavedPromotions, { variables: { input }, skip: !listingId });
  const [send] = useRepeatableMutation(setListingPromotions);
  const client = useApolloClient();
  const answer = saved.data?.listingPromotions;
  // The answer is a union, and the `in` checks tell saved promotions from a refusal's `message`.
  const promotions = answer && 'promotions' in answer ? answer.promotions : undefined;
  const refusal = answer && 'message' in answer ? answer.message : undefined;
  const terms = promotions?.map((each) => [each.promotionType, each.isEnabled, each.discountPercentage]);
  const [changes, keep, endChanges] = useStepChoice<Partial<Record<PromotionType, Partial<Discount>>>>(
    listingId,
    'discounts',
    terms?.join(),
    { endsBySave: true },
  );

  function discountOf(type: PromotionType): Discount {
    const found = promotions?.find(({ promotionType }) => promotionType === type);
    const stored = found && {
      enabled: found.isEnabled && found.discountPercentage > 0,
      value: percentToText(found.discountPercentage),
    };
    // The later spread wins: a saved discount that is on, with a change of `{ enabled: false }`,
    // reads as off but keeps its saved value.
    return { ...(stored ?? UNUSED), ...changes?.[type] };
  }

  // Merges at both levels, so that changes to other types, and to the other half of this discount,
  // survive.
  const change = (type: PromotionType, discount: Partial<Discount>) =>
    keep({ ...changes, [type]: { ...changes?.[type], ...discount } });

  function toggle(type: PromotionType) {
    const { enabled, value } = discountOf(type);
    // A discount of 0 % is no promotion, so switching one on needs a percentage.
    const percentage = textToPercent(value) ? value : UNUSED.value;
    // Switching off leaves the value alone, so switching on again brings the same percentage back.
    change(type, enabled ? { enabled: false } : { enabled: true, value: percentage });
  }

  async function save(types: readonly PromotionType[]) {
    // Before the saved promotions arrive, `discountOf` falls back to `UNUSED`, and sending that
    // could overwrite real discounts.
    if (!promotions) return false;
    const chosen = types.map((promotionType) => {
      const { enabled, value } = discountOf(promotionType);
      return { promotionType, isEnabled: enabled, discountPercentage: textToPercent(value) };
    });
    const outcome = await send({ variables: { input: { ...input, promotions: chosen } } });
    if (!tellRefusal(outcome, { words: 'Save failed', doneType: 'ListingPromotionsResponse' })) {
      dropStepChoice(listingId, 'discounts');
      // Not awaited: the caller gets `true` while the new query may still be running.
      void endChanges(askServer(client, getSavedPromotions, { input }));
      return true;
    }
    Logger.ddReport({ message: 'Save failed', stacktrace: toLogJson(outcome.error ?? outcome.data) });
    return false;
  }

  return {
    promotions,
    discountOf,
    toggle,
    // Choosing 0 % also switches the discount off.
    choose: (type: PromotionType, value: string) =>
      change(type, { enabled: textToPercent(value) > 0, value }),
    save,
    isLoading: saved.loading,
    failure:
      listingId && !saved.loading && !promotions
        ? {
            message: refusal ?? "We couldn't load your discounts.",
            onRetry: saved.reload,
          }
        : undefined,
  };
}
