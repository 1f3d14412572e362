import type {
  GetSecurityDepositConfigurationQuery,
  GetSecurityDepositConfigurationQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { showError } from '@/core/toast/showError';

/** The deposits that a host may ask for: from how many guests on, and how much, in the main unit. */
export function useSecurityDepositConfiguration() {
  const { data, loading, error, reload } = useQuery(getSecurityDepositConfigurationQuery, {
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
    onError(error) {
      // A host's menu leaves its row out. An outage has its banner.
      if (isServerRefusal(error)) showError(error.message || 'Error getting security deposits configuration');
    },
  });
  const configuration = data?.getSecurityDepositConfiguration;
  return {
    loading,
    hasFailed: !!error && !loading,
    retry: reload,
    data: {
      minGuests: configuration?.min_guests,
      amounts: configuration?.amounts_minor.map((amount) => amount / 100),
    },
  };
}

const getSecurityDepositConfigurationQuery: TypedDocumentNode<
  GetSecurityDepositConfigurationQuery,
  GetSecurityDepositConfigurationQueryVariables
> = gql`
  query getSecurityDepositConfiguration {
    getSecurityDepositConfiguration {
      min_guests
      amounts_minor
    }
  }
`;
