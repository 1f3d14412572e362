import { getErrorMessage } from '@/core/logging/getErrorMessage';

export type MutationAnswer = { done: boolean; message?: string };

type Options = {
  /** The status texts that mean done, where the mutation's are known. Any other then counts as a refusal. */
  doneStatuses?: readonly string[];
};

const REFUSING_TYPE = /Error$/;
const REFUSING_STATUS = /fail|error|invalid|unsuccessful|(^|[_ ])not[_ ]/i;

/**
 * Says whether the server did what a mutation asked, and with which words. An answer without an error can
 * still be a refusal, so ask here before telling a person that something is done:
 * `readMutationAnswer(await cancelBooking())`, or `readMutationAnswer({ data })` in `onCompleted`.
 */
export function readMutationAnswer(
  { data, error }: { data?: object | null; error?: unknown },
  options: Options = {},
): MutationAnswer {
  if (error) return { done: false, message: getErrorMessage(error) };

  const answers = Object.entries(data ?? {})
    .filter(([name]) => name !== '__typename')
    .map(([, field]) => readField(field, options));
  return answers.find(({ done }) => !done) ?? answers[0] ?? { done: false };
}

function readField(field: unknown, options: Options): MutationAnswer {
  if (typeof field !== 'object' || field === null) return { done: field != null && field !== false };

  const record = field as Record<string, unknown>;
  // Some answers wrap their verdict: `{ result: { succeeded, message }, listing }`.
  const inner = 'result' in record ? readField(record.result, options) : { done: true };
  return {
    done: inner.done && isDone(record, options),
    message: (typeof record.message === 'string' && record.message) || inner.message,
  };
}

function isDone(record: Record<string, unknown>, { doneStatuses }: Options) {
  const { __typename, status } = record;
  if (typeof __typename === 'string' && REFUSING_TYPE.test(__typename)) return false;
  if (__typename === 'BooleanResult') return record.value === true;
  if ('succeeded' in record) return record.succeeded === true;
  if ('success' in record) return record.success === true;
  if (doneStatuses) return typeof status === 'string' && doneStatuses.includes(status);
  if (typeof status === 'string') return status !== '' && !REFUSING_STATUS.test(status);
  return status !== false && status !== null;
}
