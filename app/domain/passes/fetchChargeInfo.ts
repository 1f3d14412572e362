import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { guestPassChargeInfoV2Query } from './guestPassDocuments';

/** What a pass would cost now. Undefined where the server doesn't say, which is no "nothing". Never rejects. */
export async function fetchChargeInfo(client: GraphQLClient, guestPassId: string) {
  const variables = { input: { guestPassId } };
  const answer = await askServer(client, guestPassChargeInfoV2Query, variables, 'no-cache');
  const info = answer?.guestPassChargeInfoV2;
  return info?.__typename === 'GuestPassChargeInfo' ? info : undefined;
}
