import { CombinedGraphQLErrors } from '@apollo/client';

/** The server answered with errors. The client shows these by itself, unless the request has `ownErrors`, and no other failure. */
export const isServerRefusal = (error: unknown) => CombinedGraphQLErrors.is(error);
