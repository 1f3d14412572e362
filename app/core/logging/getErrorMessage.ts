type ServerError = { message?: string; extensions?: { errors?: unknown } };

type Failure = {
  graphQLErrors?: ServerError[] | null;
  /** Where the GraphQL client puts them. */
  errors?: ServerError[] | null;
  message?: unknown;
  error?: { message?: unknown } | null;
  stacktrace?: unknown;
};

export const NETWORK_FAILURE = 'Network request failed';
export const UNAUTHENTICATED = 'Unauthenticated.';
export const UNEXPECTED_ANSWER = 'Something went wrong. Please try again.';
const UNKNOWN_FAILURE = 'Server Error or No Internet Connection';

/** The text that a person is shown for a failure of any shape. */
export function getErrorMessage(value: unknown): string {
  const failure = (value ?? {}) as Failure;
  const first = (failure.graphQLErrors ?? failure.errors)?.[0];
  if (first?.message === UNAUTHENTICATED) return UNAUTHENTICATED;
  if (first) return firstFieldError(first.extensions?.errors) ?? first.message ?? UNKNOWN_FAILURE;

  const texts = [failure.message, failure.error?.message, failure.stacktrace];
  if (texts.some((text) => typeof text === 'string' && text.includes(NETWORK_FAILURE)))
    return 'Network error';
  return typeof failure.message === 'string' && failure.message ? failure.message : UNKNOWN_FAILURE;
}

/** A refused form answers with one text, or with texts or lists of texts by field. */
function firstFieldError(errors: unknown): string | undefined {
  if (!errors) return undefined;
  if (typeof errors === 'string') return errors;
  const member = Object.values(errors).find((each) => typeof each === 'string' || Array.isArray(each));
  const text = Array.isArray(member) ? member[0] : member;
  return typeof text === 'string' ? text : undefined;
}
