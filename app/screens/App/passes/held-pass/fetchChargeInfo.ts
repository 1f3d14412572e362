import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { guestPassChargeInfoV2Query } from '@/domain/passes/guestPassDocuments';

/** What a pass would cost now. Null where the server knows of no charge, undefined without an answer. Never rejects. */
export async function fetchChargeInfo(client: GraphQLClient, guestPassId: string) {
  const variables = { input: { guestPassId } };
  const answer = await askServer(client, guestPassChargeInfoV2Query, variables, 'no-cache');
  const info = answer?.guestPassChargeInfoV2;
  return info && (info.__typename === 'GuestPassChargeInfo' ? info : null);
}
