import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useQuery } from './hooks';
import { ownErrors } from './ownErrors';

type Options<Variables> = {
  variables: Variables;
  skip?: boolean;
  /** Shows at once what was fetched for the screen beforehand. */
  isPrefetched?: boolean;
};

/**
 * For figures that change by themselves. They are fetched again whenever their screen comes back to the front, and
 * the old ones stay until then. With other variables it begins empty. The caller draws a failure.
 */
export function useFigures<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { variables, skip = false, isPrefetched = false }: Options<NoInfer<Variables>>,
) {
  const options = {
    variables,
    skip,
    fetchPolicy: isPrefetched ? 'cache-and-network' : 'no-cache',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  };
  const { data, loading, error, reload } = useQuery(query, ...([options] as never));
  useOnReturn(() => !skip && reload());

  return {
    data,
    isAsking: loading,
    isLoading: loading && !data,
    hasFailed: !!error && !loading && !data,
    retry: reload,
  };
}
