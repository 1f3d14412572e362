/*
 * Decides whether the Pro Host sheet takes its turn in the queue of sheets. A dismissal in the
 * sheets store settles it without a query; otherwise the server's answer does, and `useTurn` gets
 * the result.
 */
import { lazyPiece } from '@/components/lazyPiece';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { useTurn } from '@/components/sheet/queue/useTurn';
import type { GetBecameProHostQuery, GetBecameProHostQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { generateKey } from './generateKey';
import type { ProHostSheetProps } from './ProHostSheet';

const ProHostSheet = lazyPiece<ProHostSheetProps>(() => require('./ProHostSheet').ProHostSheet);

/** Congratulates a host on the Pro Host badge, once on each phone. */
export function BecameProHost({ onDismiss }: QueuedSheetProps) {
  // The user's id is part of the key, so the dismissal is looked up for this account.
  const name = useUserStore(({ user }) => generateKey('became-prohost', user?.id ?? ''));
  const isKnown = useSheetsStore(({ isSheetDismissed }) => !!isSheetDismissed(name));
  const { data, error } = useQuery(getBecameProHost, {
    skip: isKnown,
    context: { skipGenericErrorHandler: true },
  });
  // Stays undefined until there is an answer, which is not the same as false. An error counts as
  // false, so the sheet does not come this time.
  const isDue = isKnown || error ? false : data && !!data.meQuery?.is_pro_host;

  return useTurn(isDue, onDismiss) && <ProHostSheet name={name} onDismiss={onDismiss} />;
}

const getBecameProHost: TypedDocumentNode<GetBecameProHostQuery, GetBecameProHostQueryVariables> = gql`
  query getBecameProHost {
    meQuery {
      id
      is_pro_host
    }
  }
`;
