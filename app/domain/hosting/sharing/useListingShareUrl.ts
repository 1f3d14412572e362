import { askServer } from '@/core/graphql/askServer';
import type {
  GetListingStealthModeQuery,
  GetListingStealthModeQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLocaleStore } from '@/core/localization/localeStore';
import { showError } from '@/core/toast/showError';
import { getListingUrl } from '@/domain/listings/generateShareUrl';

/** The address of a host's listing on the web, which is another one in stealth mode. */
export function useListingShareUrl({ listingId }: { listingId: number | string }) {
  const client = useApolloClient();
  const region = useLocaleStore((state) => state.region);
  const variables = { id: Number(listingId) };
  const { data } = useQuery(getListingStealthMode, {
    variables,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  const describe = (answer: GetListingStealthModeQuery | undefined) =>
    answer && getListingUrl({ listingId, region, stealthMode: !!answer.myPool?.stealth_mode });
  const url = describe(data);

  return {
    /** Missing until the mode is known. */
    url,
    /** For a press: asks again for a mode that is not known, and tells the host if there is no answer. */
    async askUrl() {
      const known = url ?? describe(await askServer(client, getListingStealthMode, variables));
      if (!known) showError('Your link could not be shared. Please try again.');
      return known;
    },
  };
}

const getListingStealthMode: TypedDocumentNode<
  GetListingStealthModeQuery,
  GetListingStealthModeQueryVariables
> = gql`
  query getListingStealthMode($id: Int!) {
    myPool(id: $id) {
      id
      stealth_mode
    }
  }
`;
