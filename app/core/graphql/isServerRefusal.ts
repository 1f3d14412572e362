import { CombinedGraphQLErrors } from '@apollo/client';

/** The server answered with errors, which the client shows by itself. It shows no other failure of a request. */
export const isServerRefusal = (error: unknown) => CombinedGraphQLErrors.is(error);
