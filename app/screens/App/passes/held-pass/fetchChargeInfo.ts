import type { GraphQLClient } from '@/core/graphql/clientRef';
import { guestPassChargeInfoV2Query } from '@/domain/passes/guestPassDocuments';

/** What a pass would cost now. Null where the server knows of no charge, undefined without an answer. Never rejects. */
export const fetchChargeInfo = (client: GraphQLClient, guestPassId: string) =>
  client
    .query({
      query: guestPassChargeInfoV2Query,
      variables: { input: { guestPassId } },
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true },
    })
    .then(
      ({ data }) => {
        const info = data?.guestPassChargeInfoV2;
        return info && (info.__typename === 'GuestPassChargeInfo' ? info : null);
      },
      () => undefined,
    );
