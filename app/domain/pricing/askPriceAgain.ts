import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { pricingSummary } from './pricingSummaryQueries';
import type { PricingSummaryResult } from './usePricingSummary';

/** Just before a payment, as a screen can lie open for hours. `latest` is missing where the server can't tell. */
export async function askPriceAgain(client: GraphQLClient, shown: PricingSummaryResult) {
  const { guestTotal, securityDepositAmount, privateInputVariables: data } = shown;
  const answer = data && (await askServer(client, pricingSummary, { data }, 'no-cache'));
  const latest = answer?.pricingSummary;
  const deposit = latest?.security_deposit?.amount ?? 0;
  const isSameDeposit = deposit === securityDepositAmount;
  return { latest, deposit, isSameDeposit, isSame: latest?.guest_price === guestTotal && isSameDeposit };
}
