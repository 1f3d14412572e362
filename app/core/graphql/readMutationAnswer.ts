import { getErrorMessage } from '@/core/logging/getErrorMessage';

export type MutationAnswer = { done: boolean; message?: string };

type Options = {
  /** The status texts that mean done, where the mutation's are known. Any other then counts as a refusal. */
  doneStatuses?: readonly string[];
  /** The type of the answer that means done, where a mutation has but one. A `status` is then the record's own. */
  doneType?: string;
  /** Where nobody has settled what the answer says: it may be false or nothing, and only a plain refusal counts. */
  mayBeAnything?: boolean;
};

const REFUSING_TYPE = /(Error|NotFound)$/;
const REFUSING_WORD = /fail|error|invalid|unsuccessful|(^|[_ ])not[_ ]/i;

/**
 * Says whether the server did what a mutation asked, and with which words. An answer without an error can
 * still be a refusal, so ask here before telling a person that something is done:
 * `readMutationAnswer(await cancelBooking())`, or `readMutationAnswer({ data })` in `onCompleted`.
 * It sees only what the document selects: ask for `succeeded`, `success` or `status` wherever a type has one.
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
  if (typeof field !== 'object' || field === null)
    return { done: options.mayBeAnything ? !isRefusal(field) : field != null && field !== false };

  const record = field as Record<string, unknown>;
  // Some answers wrap their verdict: `{ result: { succeeded, message }, listing }`.
  const inner =
    'result' in record ? readField(record.result, { ...options, doneType: undefined }) : { done: true };
  // Where another member of the union has a `message` of its own kind, a refusal's goes by an alias.
  const messages = [joinTexts(record.userMessages), record.message, record.errorMessage, inner.message];
  return { done: inner.done && isDone(record, options), message: messages.find(isText) };
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const isRefusal = (value: unknown) => isText(value) && REFUSING_WORD.test(value);
const joinTexts = (values: unknown) => Array.isArray(values) && values.filter(isText).join('\n');

function isDone(record: Record<string, unknown>, { doneStatuses, doneType, mayBeAnything }: Options) {
  const { __typename, status } = record;
  if (doneType && __typename !== doneType) return false;
  if (typeof __typename === 'string' && REFUSING_TYPE.test(__typename)) return false;
  if (mayBeAnything) return !isRefusal(status);
  if (__typename === 'BooleanResult') return record.value === true;
  if ('succeeded' in record) return record.succeeded === true;
  if ('success' in record) return record.success === true;
  if (doneStatuses) return typeof status === 'string' && doneStatuses.includes(status);
  if (doneType) return true;
  if (typeof status === 'string') return !['', '0'].includes(status) && !isRefusal(status);
  return status !== false && status !== null;
}
