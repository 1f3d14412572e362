import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { guestPassToManage } from './guestPassDocuments';

/** A pass as the server has it now, which renews it wherever it is shown. Undefined without an answer. */
export async function fetchGuestPass(client: GraphQLClient, guestPassId: string) {
  const answer = await askServer(client, guestPassToManage, { guestPassId: Number(guestPassId) });
  return answer?.guestPass ?? undefined;
}
