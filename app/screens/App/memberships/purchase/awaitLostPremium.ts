import { delay } from '@/core/delay';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isPaying } from '@/domain/payments/paymentLock';
import { findLostPremium, lostPremium } from './lostPremium';

const FIRST_PAUSE_MS = 5000;
/** A server that has nothing to show for it after this long is no longer at work on it. */
const LAST_PAUSE_MS = 320_000;

/**
 * Asks from time to time after the purchase whose answer never came, and gives the membership once it is there. Nothing
 * if there is none, or if the guest's next press has asked first. Never rejects.
 */
export async function awaitLostPremium(client: GraphQLClient): Promise<Premium | undefined> {
  const awaited = lostPremium.getState();
  const isSettled = () => lostPremium.getState() !== awaited;

  for (let pause = FIRST_PAUSE_MS; pause <= LAST_PAUSE_MS; ) {
    await delay(pause);
    if (isSettled()) return undefined;
    const finding = await findLostPremium(client);
    if (isSettled()) return undefined;
    if (finding.outcome === 'free') pause *= 2;
    // A payment that runs asks for itself.
    if (finding.outcome !== 'bought' || isPaying()) continue;
    lostPremium.setState({ type: undefined });
    return finding.premium;
  }
  return undefined;
}
