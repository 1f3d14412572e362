import { useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';

/**
 * What the host has changed in a form whose fields are independent, to be laid over what is stored. If the form stays
 * open after its save, that has to `end` it, or it would return over what is changed elsewhere later.
 */
export function useChanges<Form extends object>() {
  const client = useApolloClient();
  const [changes, setChanges] = useState<Partial<Form>>({});

  return {
    changes,
    change: (part: Partial<Form> | ((former: Partial<Form>) => Partial<Form>)) =>
      setChanges((former) => ({ ...former, ...(typeof part === 'function' ? part(former) : part) })),
    /** Asks once more for what fills the form, which is older than the save, and keeps the changes until then. */
    async end<Variables extends Record<string, unknown>>(
      query: TypedDocumentNode<unknown, Variables>,
      variables: NoInfer<Variables>,
    ) {
      const stored = await askServer(client, query, variables);
      if (stored) setChanges((now) => (now === changes ? {} : now));
    },
  };
}
