import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { askServer } from './askServer';
import { useApolloClient, useQuery } from './hooks';
import { ownErrors } from './ownErrors';

type Options<Variables> = { variables: Variables; skip?: boolean };

/**
 * For what fills a form: always the server's latest, and once more whenever the host returns, since it may have been
 * changed elsewhere. What is known stays until that answer comes, and also if none does. A `reload` counts as loading.
 * The screen draws a failure itself.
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

  useOnReturn(() => {
    if (skip || loading) return;
    // The cache hands the answer on, and a failure changes nothing.
    if (data) void askServer(client, query, variables);
    else reload();
  });

  return { data, loading, error, reload };
}
