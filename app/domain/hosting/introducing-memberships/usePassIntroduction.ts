import { useEffect, useState } from 'react';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { listingPassesV2Query } from '@/domain/passes/hostPassDocuments';
import { getKey, type IntroductionSection } from './getKey';

const PATIENCE = 2000;

/**
 * Whether to introduce passes to the host of a listing. Undefined until that is known. A late answer only counts when
 * the host comes back, because a card that appears late pushes down everything below it.
 */
export function usePassIntroduction(
  section: IntroductionSection,
  listingId: string | null,
  patience = PATIENCE,
) {
  const isOffered = useFeatureFlag(FeatureFlags.MEMBERSHIPS, { onlyProd: true });
  const key = useUserStore(({ user }) => getKey(section, user?.id));
  const isDismissed = useSheetsStore(({ isSheetDismissed }) => !!isSheetDismissed(key));
  const isDue = isOffered && !isDismissed;

  const { data, previousData, loading, error } = useQuery(listingPassesV2Query, {
    variables: {
      input: { listingId: Number(listingId), active: true, totalGuests: 0, includeV3Passes: true },
    },
    skip: !isDue || !listingId,
    // The last answer stands while it is renewed, or the card would come and go.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  // Another listing's answer stands until there is one of its own.
  const passes = (data ?? previousData)?.listingPassesV2;

  const [isLate, setIsLate] = useState(false);
  const isAwaited = loading && !passes;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => clearTimeout(timer);
  }, [isAwaited, patience]);
  useOnReturn(() => passes && setIsLate(false));

  if (!isDue || isLate) return false;
  if (passes) return !passes.some(({ active }) => active);
  return loading ? undefined : !error;
}
