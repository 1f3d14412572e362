import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { listingPassesV2Query } from '@/domain/passes/hostPassDocuments';
import { getKey, type IntroductionSection } from './getKey';

/** Whether to tell the host of a listing about passes. Undefined until that is known. */
export function usePassIntroduction(section: IntroductionSection, listingId: string | null) {
  const isOffered = useFeatureFlag(FeatureFlags.MEMBERSHIPS, { onlyProd: true });
  const key = useUserStore(({ user }) => getKey(section, user?.id));
  const isDismissed = useSheetsStore(({ isSheetDismissed }) => !!isSheetDismissed(key));
  const isDue = isOffered && !isDismissed;

  const { data, previousData, loading, error } = useQuery(listingPassesV2Query, {
    variables: { input: { listingId: Number(listingId), active: true, totalGuests: 0 } },
    skip: !isDue || !listingId,
    // The last answer stands while it is renewed, or the card would come and go.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  if (!isDue) return false;
  // Another listing's answer stands until there is one of its own.
  const passes = (data ?? previousData)?.listingPassesV2;
  if (passes) return !passes.some(({ active }) => active);
  return loading ? undefined : !error;
}
