import type { ApolloClient } from '@apollo/client';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Sends this operation together with others that ask for it. */
    batching?: boolean;
    /** The caller shows this operation's errors itself. */
    skipGenericErrorHandler?: boolean;
    /** The caller signs out itself when the server refuses the token. */
    skipSessionExpiry?: boolean;
    /** Sends in the name of a session that has ended on this phone, whoever is signed in now. */
    formerToken?: string;
    /**
     * How long a request may take, where the usual limit does not fit. A mutation has none by itself: give it one
     * only where a lost answer is looked after.
     */
    timeoutMs?: number;
    /** Whether a mutation whose answer got lost may be sent again, see `useRepeatableMutation`. */
    mayRepeat?(): boolean;
  }
}

export type GraphQLClient = ApolloClient;

/** The client for code outside screens. Read it at each use: a change of region replaces it. */
export const clientRef: { client?: GraphQLClient } = {};

/** The firewall token last announced by its provider. It never goes into a log entry or a report. */
export const awsWafTokenRef: { token?: string } = {};
