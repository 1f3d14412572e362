import { PremiumType } from '@/core/enums/membership';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { premiumInfoQuery } from '@/domain/memberships/offer/premiumInfoQuery';
import { useGetPassCosts } from '@/screens/App/memberships/purchase/useGetPassCosts';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';

/** What Premium costs a month, in currency units: usually, and the full price that this is compared with. */
const USUAL_PREMIUM_PRICE = 19.99;
const FULL_PREMIUM_PRICE = 39.99;

type Options = { nivloMode: boolean; actionType?: PremiumActionType; mostRecentPass?: Premium | null };

/** What a pass costs this guest, in currency units. There is no price until the server has told it. */
export function usePremiumPrice({ nivloMode, actionType, mostRecentPass }: Options) {
  const { premiumCosts, nivloCosts, loading, reload } = useGetPassCosts();
  const costs = nivloMode ? nivloCosts : premiumCosts;

  // The rest of a Nivlo pass is taken off the first month of the membership that follows it.
  const isOneTimePrice =
    actionType === 'upgrade' &&
    !!costs &&
    costs.total !== USUAL_PREMIUM_PRICE &&
    mostRecentPass?.type === PremiumType.NIVLO;
  const info = useQuery(premiumInfoQuery, {
    variables: { input: {} },
    skip: !isOneTimePrice,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const offers = info.data?.premiumInfo;
  const later = isOneTimePrice
    ? offers && {
        // A server may have no monthly offer.
        price: offers.monthlyPass?.currentPrice ?? USUAL_PREMIUM_PRICE,
        fullPrice: offers.monthlyPass?.fullPrice ?? FULL_PREMIUM_PRICE,
      }
    : costs && { price: costs.total, fullPrice: costs.nonDiscounted };

  return {
    /** The amounts are the server's answer, and not the zeros that stand for none. */
    isPriced: !!later,
    /** To be paid now. */
    total: costs?.total ?? 0,
    fullPrice: costs?.nonDiscounted ?? 0,
    discount: costs?.discount ?? 0,
    isOneTimePrice,
    /** What each later month costs. */
    monthlyPrice: later?.price ?? 0,
    /** Differs from the full price where the rest of a Nivlo pass is longer than a month. */
    monthlyFullPrice: later?.fullPrice ?? 0,
    isLoading: loading || info.loading,
    retry: () => (costs ? info.reload() : reload()),
  };
}
