/*
 * Fetches the marketplace's advice for each tier and turns it into a colour for a price. An effect
 * asks again when the listing or the tier ids change, and the answers of one round are stored
 * together. Colours are worked out from the stored advice when asked for, so an edited price needs
 * no request.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { type BasePrice, serverOnboardingBasePriceV2 } from './serverOnboardingBasePriceV2';

type Props = { listingId?: string | number; tierIds: readonly number[] };
type PriceData = Record<number, BasePrice | undefined>;

const NONE: PriceData = {};

/** What the marketplace thinks of each tier's price. */
export function usePriceColor({ listingId, tierIds }: Props) {
  const client = useApolloClient();
  // The request as text, such as "7 1,2" for listing 7 with tiers 1 and 2. A new array with the
  // same ids gives the same text and so causes no new round.
  const asked = `${listingId} ${tierIds}`;
  const request = useLatestRequest(asked);
  const [found, setFound] = useState<{ listingId: Props['listingId']; data: PriceData }>();
  const [settled, setSettled] = useState<string>();
  // Advice counts only for the listing it was fetched for. If just the tiers change, the earlier
  // advice stays until the new round is in.
  const priceDataMap = found?.listingId === listingId ? (found?.data ?? NONE) : NONE;

  async function ask(tierId: number) {
    const basePriceInput = { listingId: `${listingId}`, tierId };
    try {
      const { data } = await client.query({
        query: serverOnboardingBasePriceV2,
        variables: { basePriceInput },
        // The advice follows the listing's base price, which may be another one since.
        fetchPolicy: 'network-only',
        context: { skipGenericErrorHandler: true },
      });
      return data?.basePrice.__typename === 'GetBasePriceResponse' ? data.basePrice : undefined;
    } catch (error) {
      Logger.ddReport({
        name: 'Onboarding prices',
        message: 'Fetched base price for tiers',
        stacktrace: toLogJson(error),
      });
      // A failed tier simply has no advice. Throwing here would reject the Promise.all in load and
      // lose the other tiers' answers.
      return undefined;
    }
  }

  async function load() {
    if (!listingId || !tierIds.length) return;
    const isLate = request.begin();
    setSettled(undefined);
    const answers = await Promise.all(tierIds.map(async (id) => [id, await ask(id)] as const));
    // A round that has been overtaken must neither replace newer advice nor count as settled.
    if (isLate()) return;
    setFound({ listingId, data: Object.fromEntries(answers) });
    setSettled(asked);
  }

  const onNewTiers = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another price of a tier asks for nothing new.
  useEffect(() => void onNewTiers(), [asked]);

  /** None where the marketplace's advice is not known. */
  function getPriceColor(price: number, tierId?: number | null) {
    const advice = tierId == null ? undefined : priceDataMap[tierId];
    if (!advice) return undefined;
    // Both ends belong to the range: with 30 to 40 recommended, 30 and 40 are green and 41 is
    // yellow.
    const isRecommended = advice.recommendedMin <= price && price <= advice.recommendedMax;
    return isRecommended ? 'green-500' : 'yellow-500';
  }

  // Comparing the texts makes isLoading true in the very render that brings new tiers, before the
  // effect has run.
  return { getPriceColor, priceDataMap, isLoading: settled !== asked, reload: () => void load() };
}
