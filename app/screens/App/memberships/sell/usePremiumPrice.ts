import { PremiumType } from '@/core/enums/membership';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { premiumInfoQuery } from '@/domain/memberships/offer/premiumInfoQuery';
import { useGetPassCosts } from '@/screens/App/memberships/purchase/useGetPassCosts';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';

/** Monthly, in currency units: what is on offer, and the full price that it is compared with. */
const DEFAULT_NIVLO_PRICE = 4.99;
const FULL_NIVLO_PRICE = 19.99;
const DEFAULT_PREMIUM_PRICE = 19.99;
const FULL_PREMIUM_PRICE = 39.99;

type Options = { nivloMode: boolean; actionType?: PremiumActionType; mostRecentPass?: Premium | null };

/** What a pass costs this guest, in currency units: the server's prices, or the usual ones until it has told them. */
export function usePremiumPrice({ nivloMode, actionType, mostRecentPass }: Options) {
  const { premiumCosts, nivloCosts, loading, hasFailed, reload } = useGetPassCosts();
  const costs = nivloMode ? nivloCosts : premiumCosts;
  const total = costs?.total ?? (nivloMode ? DEFAULT_NIVLO_PRICE : DEFAULT_PREMIUM_PRICE);
  const fullPrice = costs?.nonDiscounted ?? (nivloMode ? FULL_NIVLO_PRICE : FULL_PREMIUM_PRICE);

  // The rest of a Nivlo pass is taken off the first month of the membership that follows it.
  const isOneTimePrice =
    actionType === 'upgrade' && total !== DEFAULT_PREMIUM_PRICE && mostRecentPass?.type === PremiumType.NIVLO;
  const later = useQuery(premiumInfoQuery, {
    variables: { input: {} },
    skip: !isOneTimePrice,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const monthlyOffer = later.data?.premiumInfo.monthlyPass;
  const isTold = !!costs && (!isOneTimePrice || !!later.data);

  return {
    /** Nobody agrees to the usual prices: this guest's may be others. */
    isTold,
    /** After a failure, no price is named at all. */
    isPriced: isTold || !(hasFailed || later.error),
    /** To be paid now. */
    total,
    fullPrice,
    discount: costs?.discount ?? fullPrice - total,
    isOneTimePrice,
    /** What each later month costs. */
    monthlyPrice: isOneTimePrice ? (monthlyOffer?.currentPrice ?? DEFAULT_PREMIUM_PRICE) : total,
    /** Differs from the full price where the rest of a Nivlo pass is longer than a month. */
    monthlyFullPrice: isOneTimePrice ? (monthlyOffer?.fullPrice ?? FULL_PREMIUM_PRICE) : fullPrice,
    isLoading: loading || later.loading,
    retry: () => (costs ? later.reload() : reload()),
  };
}
