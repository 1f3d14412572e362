import type { GraphQLClient } from '@/core/graphql/clientRef';
import { guestPassToManage } from './managePassDocuments';

/** A pass as the server has it now, which renews it wherever it is shown. Undefined without an answer. */
export const fetchGuestPass = (client: GraphQLClient, guestPassId: string) =>
  client
    .query({
      query: guestPassToManage,
      variables: { guestPassId: Number(guestPassId) },
      fetchPolicy: 'network-only',
      context: { skipGenericErrorHandler: true },
    })
    .then(
      ({ data }) => data?.guestPass ?? undefined,
      () => undefined,
    );
