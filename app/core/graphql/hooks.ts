import type { ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  useApolloClient as useClient,
  useLazyQuery as useClientLazyQuery,
  useMutation as useClientMutation,
  useQuery as useClientQuery,
} from '@apollo/client/react';
import { canonicalStringify } from '@apollo/client/utilities';
import { useEffect, useLayoutEffect, useRef } from 'react';

export type { WatchQueryFetchPolicy as FetchPolicy } from '@apollo/client';

type Callbacks<Data> = {
  onCompleted?(data: Data): void;
  onError?(error: ErrorLike): void;
};

type Outcome<Data> = { data?: Data; error?: ErrorLike };

type QueryResult<Data, Variables extends OperationVariables> = useClientQuery.Result<
  Data,
  Variables,
  'empty' | 'complete'
>;

/** The options may be left out only where the document needs no variables. */
type OptionsArgument<Variables, Options> =
  Record<string, never> extends Variables ? [options?: Options] : [options: Options];

export const useApolloClient = () => useClient();

/**
 * `onCompleted` and `onError` hear each answer that was waited for, not later changes of the cache.
 * A refetch reports `loading`, and is heard, only with `notifyOnNetworkStatusChange`.
 * `reload` is a refetch that nobody waits for: its failure is in `error`.
 */
export function useQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...[given]: OptionsArgument<Variables, NoInfer<useClientQuery.Options<Data, Variables> & Callbacks<Data>>>
) {
  const { onCompleted, onError, ...options } = (given ?? {}) as useClientQuery.Base.Options & Callbacks<Data>;
  const settings = { notifyOnNetworkStatusChange: false, ...options };
  const result = useClientQuery(query, settings as never) as QueryResult<Data, Variables>;

  const latest = useLatest({ onCompleted, onError, data: result.data });
  const answered = result.loading || options.skip ? undefined : canonicalStringify(result.variables ?? {});
  const { error } = result;
  useEffect(() => {
    if (answered !== undefined) report({ data: latest.current.data as Data, error }, latest.current);
  }, [answered, error, latest]);

  const { refetch } = result;
  return { ...result, reload: () => void refetch().catch(() => {}) };
}

type LazyRun<Variables> = {
  variables?: Partial<Variables>;
  context?: useClientQuery.Base.Options['context'];
};

/** Runs when asked. Its promise never rejects: a failure comes back as `error`. */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  given: NoInfer<useClientLazyQuery.Options<Data, Variables> & Callbacks<Data> & LazyRun<Variables>> = {},
) {
  const { onCompleted, onError, variables, context, ...options } = given;
  const [execute, result] = useClientLazyQuery(
    query,
    options as useClientLazyQuery.Options<Data, Variables>,
  ) as useClientLazyQuery.ResultTuple<Data, Variables, 'empty' | 'complete'>;
  const latest = useLatest({ onCompleted, onError, variables, context });

  const run = async (call: LazyRun<Variables> = {}): Promise<Outcome<Data>> => {
    const request = {
      variables: { ...latest.current.variables, ...call.variables } as Variables,
      context: { ...latest.current.context, ...call.context },
    };
    // Retained, so that a second run or a closing screen does not abort the one that is awaited.
    const outcome = await execute(request)
      .retain()
      .then(keepOutcome<Data>, toOutcome<Data>);
    report(outcome, latest.current);
    return outcome;
  };

  return [run, result] as const;
}

/** A failure rejects the promise, unless an `onError` has taken it; then it comes back as `error`. */
export function useMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: NoInfer<useClientMutation.Options<Data, Variables>>,
) {
  const [execute, result] = useClientMutation(mutation, options as never);
  const latest = useLatest(options);

  const run = (call?: useClientMutation.Options<Data, Variables>): Promise<Outcome<Data>> =>
    execute(...([call] as never)).then(keepOutcome<Data>, (error: ErrorLike) =>
      call?.onError || latest.current?.onError ? toOutcome<Data>(error) : Promise.reject(error),
    );

  return [run, result as useClientMutation.Result<Data>] as const;
}

const keepOutcome = <Data>({ data, error }: Outcome<unknown>): Outcome<Data> => ({
  data: data as Data,
  error,
});
const toOutcome = <Data>(error: ErrorLike): Outcome<Data> => ({ error });

function report<Data>({ data, error }: Outcome<Data>, { onCompleted, onError }: Callbacks<Data>) {
  if (error) onError?.(error);
  else if (data) onCompleted?.(data);
}

function useLatest<Value>(value: Value) {
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  });
  return ref;
}
