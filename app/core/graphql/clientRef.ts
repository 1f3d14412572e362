import type { ApolloClient } from '@apollo/client';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Send this operation together with others that ask for it. */
    batching?: boolean;
    /** The caller shows this operation's errors itself. */
    skipGenericErrorHandler?: boolean;
    /** The caller signs out itself when the server refuses the token. */
    skipSessionExpiry?: boolean;
    /** Sends in the name of a session that has ended on this phone, whoever is signed in now. */
    formerToken?: string;
  }
}

export type GraphQLClient = ApolloClient;

/** The client for code outside screens. Read it at each use: a change of region replaces it. */
export const clientRef: { client?: GraphQLClient } = {};
