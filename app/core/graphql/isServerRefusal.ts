import { CombinedGraphQLErrors } from '@apollo/client';

/**
 * Whether the server answered with errors. The client shows a toast for these, unless the request has `ownErrors`, but
 * for no other failure.
 */
export const isServerRefusal = (error: unknown) => CombinedGraphQLErrors.is(error);
