import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  CheckLifeguardAvailabilityQuery,
  CheckLifeguardAvailabilityQueryVariables,
  CheckMonitorAvailabilityQuery,
} from '@/core/graphql/generated';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import {
  checkLifeguardAvailability,
  checkMonitorAvailability,
  type ServiceAvailability,
} from '@/domain/reservations/serviceDocuments';

import { isComing } from './requestService';

export type ServiceKind = 'lifeguard' | 'monitor';

type Checks = Partial<CheckLifeguardAvailabilityQuery & CheckMonitorAvailabilityQuery>;

export const SERVICE_CHECKS: Record<
  ServiceKind,
  TypedDocumentNode<Checks, CheckLifeguardAvailabilityQueryVariables>
> = { lifeguard: checkLifeguardAvailability, monitor: checkMonitorAvailability };

export const readOffer = (data?: Checks) =>
  data?.checkLifeguardAvailability ?? data?.checkMonitorAvailability;

const askForOffer = async (client: GraphQLClient, kind: ServiceKind, bookingId: number) =>
  readOffer(await askServer(client, SERVICE_CHECKS[kind], { input: { bookingId } }));

/** Who can be had now, at the price of the booking's latest hours. Nobody, after the person was told why. */
export async function findOffer(client: GraphQLClient, kind: ServiceKind, bookingId: number) {
  const offer = await askForOffer(client, kind, bookingId);
  if (offer?.available) return offer;
  // Somebody may be booked already, by a request whose answer got lost. The page then tells who it is.
  if (offer && (await isComing(client, kind, bookingId))) void refetchBookings(client);
  else showError(offer ? `There is no ${kind} for this booking any more.` : UNANSWERED);
  return undefined;
}

type Shown = {
  offer?: ServiceAvailability;
  /** Whether the person is still there to read another price. */
  isInFront?(): boolean;
  show(latest: ServiceAvailability): void;
};

/**
 * The offer to which somebody has agreed, as it is now. None if the price has changed, since the server charges that of
 * the moment: they read the new one first. An offer that has ended is the server's to judge: somebody may be booked.
 */
export async function confirmOffer(
  client: GraphQLClient,
  kind: ServiceKind,
  bookingId: number,
  { offer, isInFront = () => true, show }: Shown,
) {
  const hasSignedOut = watchSession();
  const latest = await askForOffer(client, kind, bookingId);
  if (latest && !latest.available) return offer;
  if (latest && latest.service?.price === offer?.service?.price) return latest;
  if (hasSignedOut() || !isInFront()) return undefined;
  if (latest) show(latest);
  showError(latest ? 'The price has just changed. Please take a look, then confirm again.' : UNANSWERED);
  return undefined;
}
