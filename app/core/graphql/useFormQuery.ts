import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { askServer } from './askServer';
import { onReconnect } from './connectionStore';
import { useApolloClient, useQuery } from './hooks';
import { ownErrors } from './ownErrors';

type Options<Variables> = { variables: Variables; skip?: boolean };

/**
 * For what fills a form: the server's latest, and once more whenever the host returns or an outage ends, since it may
 * have been changed elsewhere. What is known stays until that answer comes, and also if none does. A `reload` counts as
 * loading. The screen draws a failure itself.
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

  const isKnown = !skip && !!data;
  // The cache hands the answer on, and a failure changes nothing.
  const renew = () => isKnown && askServer(client, query, variables);
  useOnReturn(() => (isKnown ? renew() : !skip && !loading && reload()));
  // Who has returned during an outage was not answered.
  const onConnectionBack = useEffectEvent(() => void renew());
  useEffect(() => onReconnect(() => onConnectionBack()), []);

  return { data, loading, error, reload };
}
