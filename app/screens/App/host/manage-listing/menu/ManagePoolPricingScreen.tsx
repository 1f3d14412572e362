/*
 * Lists the editors for a listing's price, discounts, promo codes and security deposit. The first
 * three rows are fixed; the last depends on two sources, the listing's guests and the deposit
 * configuration, so the menu waits for both before it shows its rows.
 */
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  HostPressedCreatePromoCodeEnteredFrom,
} from '@/core/analytics/plan/enums';
import type {
  GetListingDetailsForPriceScreenQuery,
  GetListingDetailsForPriceScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ScreenProps } from '@/core/navigation/routes';
import { useSecurityDepositConfiguration } from '@/domain/hosting/useSecurityDepositConfiguration';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { listingPriceFragment } from '@/domain/listings/listingFragments';
import { getPricingScheme } from '@/domain/pricing/getPricingScheme';
import { MenuScreen } from './MenuScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePoolPricingScreen: { listingId?: string; isEditing?: boolean; updatePool?: boolean } | undefined;
  }
}

export function ManagePoolPricingScreen({ route: { params } }: ScreenProps<'ManagePoolPricingScreen'>) {
  const listingId = useEditedListingId(params?.listingId);
  // Skipped until there is an id, since Number would make no usable id of a missing one. A listing
  // from the cache shows while the network renews it, and because loading also turns true on a
  // reload, the menu counts it just while there is no listing.
  const { data, loading, reload } = useQuery(getListingDetailsForPriceScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const listing = data?.poolPublic;
  // A renewal that fails with a listing at hand is no failure here, and neither is a missing id,
  // for which nothing was asked.
  const hasFailed = !!listingId && !loading && !listing;

  const configuration = useSecurityDepositConfiguration();
  const { minGuests } = configuration.data;
  // With a minimum of 20, a listing for 20 guests qualifies and one for 19 does not. Unknown
  // guests count as 0, and no minimum means no offer.
  const takesDeposits = !!listing && minGuests !== undefined && (listing.max_guests ?? 0) >= minGuests;
  // Its host may have fewer guests by now, and want to take it off.
  const hasDeposit = !!listing?.security_deposit_min_guests;

  // The listing is asked for again in any case, the configuration just where it failed too;
  // without it the deposit row could stay away after a successful retry.
  function retry() {
    reload();
    if (configuration.hasFailed) configuration.retry();
  }

  return (
    <MenuScreen
      title="Pricing"
      listingId={listingId}
      loading={(loading && !listing) || configuration.loading}
      onRetry={hasFailed ? retry : undefined}
      rows={[
        {
          label: 'Price',
          icon: 'DollarOutlined',
          description: 'Manage your listing’s prices',
          navigationKey: 'TieredPricing',
          navigationParams: {
            pricingScheme: getPricingScheme(listing?.currentPoolPrice),
            listingId,
            enteredFrom: EnteredFrom.HostExistingListingManagement,
          },
        },
        {
          label: 'Weekday discounts',
          icon: 'WeekdayTreat',
          description: 'Earn more during the weekdays by offering an off peak discount',
          navigationKey: 'OffPeakDiscounts',
          navigationParams: { listingId },
        },
        {
          label: 'Promo codes',
          icon: 'PriceTag',
          description: 'Manage promo codes for fans',
          navigationKey: 'PromoCodesManagement',
          navigationParams: {
            listingId,
            fromScreen: HostPressedCreatePromoCodeEnteredFrom.PopUp,
            shouldTrack: true,
          },
        },
        {
          label: 'Security Deposit',
          icon: 'CheckedBriefcase',
          description: 'Collect a security deposit for large bookings',
          navigationKey: 'SecurityDepositSetup',
          navigationParams: { listingId: listing?.id ?? '' },
          visible: takesDeposits || hasDeposit,
        },
      ]}
    />
  );
}

/**
 * Asks for what the rows need and no more: the guests and the deposit's minimum decide on the last
 * row, the price on the scheme that the price editor opens with.
 */
export const getListingDetailsForPriceScreen: TypedDocumentNode<
  GetListingDetailsForPriceScreenQuery,
  GetListingDetailsForPriceScreenQueryVariables
> = gql`
  query getListingDetailsForPriceScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      security_deposit_min_guests
      currentPoolPrice { ...ListingPrice }
    }
  }
  ${listingPriceFragment}
`;
