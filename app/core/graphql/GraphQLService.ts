import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseBatchHttpLink } from '@apollo/client/link/batch-http';
import { BaseHttpLink } from '@apollo/client/link/http';
import { config } from '@/core/config';
import type { Region } from '@/core/localization/Region';
import { NETWORK_FAILURE } from '@/core/logging/getErrorMessage';
import { clientRef, type GraphQLClient } from './clientRef';
import { createCache } from './createCache';
import { connectionLink } from './links/connectionLink';
import { errorLink } from './links/errorLink';
import { authLink, requestContextLink } from './links/headerLinks';
import { plainFailureLink } from './links/plainFailureLink';
import { responseCheckLink } from './links/responseCheckLink';
import { retryLink } from './links/retryLink';
import { timingLink } from './links/timingLink';
import { tokenRenewalLink } from './links/tokenRenewalLink';

export const API_URLS: Partial<Record<Region, string>> = {
  AU: config.API_HOST_AU,
  CA: config.API_HOST_US,
  US: config.API_HOST_US,
};

// Every platform has its own words for a lost connection; error texts and the ignore list know one.
const send: typeof fetch = (address, request) =>
  fetch(address, request).catch((cause) => {
    throw request?.signal?.aborted ? cause : new TypeError(NETWORK_FAILURE, { cause });
  });

export const GraphQLService = {
  async createGraphQLClient({ region }: { region: Region }): Promise<GraphQLClient> {
    const uri = API_URLS[region] ?? config.API_HOST_US;
    // In the order of the request; its result comes back through them in reverse.
    const link = ApolloLink.from([
      plainFailureLink,
      errorLink,
      tokenRenewalLink,
      requestContextLink,
      GraphQLService._createAuthContext(),
      responseCheckLink,
      connectionLink,
      retryLink,
      timingLink,
    ]).split(
      (operation) => operation.getContext().batching === true,
      GraphQLService._createBatchLink(uri),
      GraphQLService._createHttpLink(uri),
    );
    clientRef.client = new ApolloClient({ cache: createCache(), link, devtools: { enabled: false } });
    return clientRef.client;
  },

  _createAuthContext: () => authLink,
  _createBatchLink: (uri: string) => new BaseBatchHttpLink({ uri, fetch: send, batchMax: 10 }),
  _createHttpLink: (uri: string) => new BaseHttpLink({ uri, fetch: send }),
};
