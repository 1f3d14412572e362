import type { StartCartMutation, StartCartMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';

const startCartMutation: TypedDocumentNode<StartCartMutation, StartCartMutationVariables> = gql`
  mutation startCartMutation($input: StartCartInput!) {
    startCart(input: $input) { cart { id } }
  }
`;

/** Tells the server that a checkout has begun. Its host may then win the guest back with a promo code. */
export function useStartCart({ listingId = '' }: { listingId?: string }) {
  const [send] = useMutation(startCartMutation, {
    variables: { input: { listingId } },
    context: ownErrors.context,
  });
  return { startCart: () => (listingId ? send() : undefined) };
}
