/*
 * Reports the end of an attempt to save a card as one analytics event. The hook looks up the
 * listing while the form is open and hands back a function; the form calls that with either the
 * card or the reason for failure. The function then reads the stored checkout id, joins it with
 * the listing and the search id, and sends a single event that covers both outcomes.
 */
import type { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  GetPoolTrackingDetailsQuery,
  GetPoolTrackingDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getCheckoutId } from '@/core/session/storedValues';
import type { PaymentSource } from '@/core/stores/userStore';

const getPoolTrackingDetails: TypedDocumentNode<
  GetPoolTrackingDetailsQuery,
  GetPoolTrackingDetailsQueryVariables
> = gql`
  query getPoolTrackingDetails($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType {
        id
        name
      }
      title
    }
  }
`;

/** Where the card form was opened. */
export type CardFormOrigin = {
  from?: UserSavedAddPaymentMethodWalletEnteredFrom;
  /** The event then names the listing as a product. */
  duringCheckout?: boolean;
  listingId?: string | number | null;
};

type Outcome = { card: PaymentSource } | { failure: string };

/** Tells analytics how saving a card ended. Nobody waits for it. */
export function useTrackSavedCard({ from, duringCheckout, listingId }: CardFormOrigin) {
  const { searchId } = useSearchAnalytics();
  // Without a listing id the query is skipped, so the NaN that Number(undefined) gives is never
  // sent as a variable.
  const { data } = useQuery(getPoolTrackingDetails, {
    ...ownErrors,
    fetchPolicy: 'cache-first',
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.poolPublic;

  // A card with id 42 gives isSuccessful true, no reasons and paymentId "42"; a failure "declined"
  // gives false, ["declined"] and no paymentId. Products are left out until the listing has
  // loaded, so an early outcome is still reported, only without them.
  return async (outcome: Outcome) => {
    const card = 'card' in outcome ? outcome.card : undefined;
    const checkoutId = await getCheckoutId();
    SegmentService.client?.userSavedAddPaymentMethodWallet({
      checkoutId: checkoutId ?? '',
      enteredFrom: from,
      isMultiDip: false,
      listingId: listingId ? String(listingId) : undefined,
      isSuccessful: !!card,
      isUnsuccessfulReason: 'failure' in outcome ? [outcome.failure] : [],
      paymentId: card && String(card.id),
      updatedPaymentType: card?.type,
      searchId: searchId.current,
      products:
        duringCheckout && listing
          ? [
              {
                category: listing.listingType?.name,
                name: listing.title,
                productId: Number(listingId),
                quantity: 1,
              },
            ]
          : undefined,
    });
  };
}
