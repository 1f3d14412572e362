import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';
import {
  availableListingPassesFromQuery,
  availableListingPassesFromQueryV2,
  guestPassFromListingPassesQuery,
  passesForListing,
  passesForListingVariables,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';
import { pickTrialPass } from '@/screens/App/booking/options/pickTrialPass';
import * as app from './app';

/**
 * What a listing's page knows of its passes: those on sale, as it lists and as it describes them, and the guest's own.
 */
export async function loadPasses(listingId: number) {
  const { client } = clientRef;
  if (!client) return undefined;
  const [listed, described] = await Promise.all([
    askServer(client, passesForListingWithV2AvailablePasses, passesForListingVariablesV2(listingId, 2)),
    askServer(client, passesForListing, passesForListingVariables(listingId)),
  ]);
  return {
    listed: availableListingPassesFromQueryV2(listed),
    described: availableListingPassesFromQuery(described),
    guestPass: guestPassFromListingPassesQuery(described),
  };
}

/** The guest's own pass goes along with any booking. Who has none may begin one with it. */
export async function loadPassesFor(listingId: number, booking: BookingConfig, isToBegin: boolean) {
  let passes: Awaited<ReturnType<typeof loadPasses>>;
  await app.settle(async () => {
    passes = await loadPasses(listingId);
  });
  if (!passes) return {};
  const { listed, described, guestPass } = passes;
  const priceOf = (pass: { id: string }) => listed.find(({ id }) => id === pass.id);
  const hostPasses = getAvailableMemberships(described, guestPass, booking).filter(priceOf);
  const hostPass = isToBegin ? pickTrialPass(hostPasses, booking) : undefined;
  const upsellPassInfo = hostPass && {
    hostPass,
    hostPasses,
    passPricing: priceOf(hostPass),
    allPassesPricing: listed,
  };
  return { guestPass, upsellPassInfo };
}
