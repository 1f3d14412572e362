import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  CheckLifeguardAvailabilityQuery,
  CheckLifeguardAvailabilityQueryVariables,
  CheckMonitorAvailabilityQuery,
} from '@/core/graphql/generated';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { showError } from '@/core/toast/showError';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import {
  checkLifeguardAvailability,
  checkMonitorAvailability,
  type ServiceAvailability,
} from '@/domain/reservations/serviceDocuments';

export type ServiceKind = 'lifeguard' | 'monitor';

type Checks = Partial<CheckLifeguardAvailabilityQuery & CheckMonitorAvailabilityQuery>;

export const SERVICE_CHECKS: Record<
  ServiceKind,
  TypedDocumentNode<Checks, CheckLifeguardAvailabilityQueryVariables>
> = { lifeguard: checkLifeguardAvailability, monitor: checkMonitorAvailability };

export const readOffer = (data?: Checks) =>
  data?.checkLifeguardAvailability ?? data?.checkMonitorAvailability;

async function askForOffer(client: GraphQLClient, kind: ServiceKind, bookingId: number) {
  const offer = readOffer(await askServer(client, SERVICE_CHECKS[kind], { input: { bookingId } }));
  if (!offer) showError(UNANSWERED);
  return offer;
}

/** Who can be had now, at the price of the booking's latest hours. Nobody, after the person was told why. */
export async function findOffer(client: GraphQLClient, kind: ServiceKind, bookingId: number) {
  const offer = await askForOffer(client, kind, bookingId);
  if (offer && !offer.available) showError(`There is no ${kind} for this booking any more.`);
  return offer?.available ? offer : undefined;
}

type Shown = { offer?: ServiceAvailability; show(latest: ServiceAvailability): void };

/**
 * Whether the price that somebody has agreed to still holds, since the server charges that of the moment. If not, they
 * read the new one. An offer that has ended is the server's to judge: somebody may be booked already.
 */
export async function isStillThePrice(
  client: GraphQLClient,
  kind: ServiceKind,
  bookingId: number,
  { offer, show }: Shown,
) {
  const latest = await askForOffer(client, kind, bookingId);
  if (!latest) return false;
  const price = latest.service?.price;
  if (!latest.available || price == null || price === offer?.service?.price) return true;
  show(latest);
  showError('The price has just changed. Please take a look, then confirm again.');
  return false;
}
