import { type ApolloLink, ServerError } from '@apollo/client';

export const isMutation = (operation: ApolloLink.Operation) => operation.operationType === 'mutation';

/** The HTTP status of a failed request; none when no answer came at all. */
export const statusOf = (failure: unknown) => (failure as { statusCode?: number }).statusCode;

export const isServerFault = (failure: unknown) => Math.floor((statusOf(failure) ?? 0) / 100) === 5;

export function errorCodeOf(failure: unknown): string | undefined {
  try {
    return ServerError.is(failure) ? JSON.parse(failure.bodyText).error_code : undefined;
  } catch {
    return undefined;
  }
}
