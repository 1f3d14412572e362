import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useApolloClient, useQuery } from './hooks';
import { ownErrors } from './ownErrors';
import { renewCache, useRenewal } from './renewForms';

type Options<Variables> = { variables: Variables; skip?: boolean };

/**
 * For what fills a form: the server's latest, and once more whenever the host returns, since it may have been changed
 * elsewhere. What is known stays until that answer comes, and also if none does. A `reload` counts as loading. The
 * screen draws a failure itself.
 */
export function useFormQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { variables, skip = false }: Options<NoInfer<Variables>>,
) {
  const client = useApolloClient();
  const options = {
    variables,
    skip,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  };
  const { data, loading, error, reload } = useQuery(query, ...([options] as never));

  // The cache hands the answer on, and a failure changes nothing.
  const renew = useRenewal(() => renewCache(client, query, variables));
  useOnReturn(() => {
    if (!skip) (data ? renew : reload)();
  });

  return { data, loading, error, reload };
}
