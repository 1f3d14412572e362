import { useState } from 'react';
import type { GetManageListingQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import type { CopyEntryKey } from '@/domain/hosting/manage/CopyEntryKey';
import { getManageListing } from '@/domain/hosting/manage/manageListingDocuments';

export type HubContent = GetManageListingQuery['manageListing'];

/** What the server lists for a listing's host. Some of it changes without a save, so every return asks anew. */
export function useHubContent(listingId: string) {
  const { data, loading, error, reload } = useQuery(getManageListing, {
    variables: { input: { listingId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });

  // Keeps the last content where a renewal fails.
  const [known, setKnown] = useState<{ listingId: string; content: HubContent }>();
  if (data && data.manageListing !== known?.content) setKnown({ listingId, content: data.manageListing });
  const kept = known?.listingId === listingId ? known.content : undefined;

  useOnReturn(reload);

  const content = data?.manageListing ?? kept;
  return { content, hasFailed: !content && !loading && !!error, load: reload };
}

export const findCopy = (content: HubContent | undefined, wanted: CopyEntryKey) =>
  content?.copy.find(({ key }) => key === wanted)?.value;
