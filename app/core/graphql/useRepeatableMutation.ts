import type { OperationVariables } from '@apollo/client';
import { useEffect, useRef } from 'react';
import type { TypedDocumentNode } from './gql';
import { useMutation } from './hooks';
import { ownErrors } from './ownErrors';

type Options<Data, Variables extends OperationVariables> = Parameters<typeof useMutation<Data, Variables>>[1];

/**
 * For a mutation that says how something is to be, and never "one more": sent twice, it is still one change. So when
 * its answer gets lost, it is sent again to learn what holds. Not once its screen has closed, as the person may have
 * saved something newer since. Has `ownErrors`.
 */
export function useRepeatableMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: Options<Data, Variables>,
) {
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);

  const context = { ...ownErrors.context, ...options?.context, mayRepeat: () => !isClosed.current };
  return useMutation(mutation, { ...ownErrors, ...options, context } as Options<Data, Variables>);
}
