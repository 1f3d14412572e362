import { useEffect, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import {
  FavoriteListInviteSheetsService,
  type InviteRequest,
} from '@/domain/favorites/FavoriteListInviteSheetsService';

const RequestedInvite = lazyPiece<{ request: InviteRequest }>(
  () => require('./RequestedInvite').RequestedInvite,
);

/** Stands once at the app's root, and opens the invite sheet of any list for whichever screen asks. */
export function FavoriteListInviteSheets() {
  const [request, setRequest] = useState<InviteRequest>();

  useEffect(() => {
    // A copy, as the same list may be asked for twice.
    const show = (next: InviteRequest) => setRequest({ ...next });
    const service = FavoriteListInviteSheetsService.getInstance();
    service.subscribe(show);
    return () => service.unsubscribe(show);
  }, []);

  return request ? <RequestedInvite key={request.favoriteList.id} request={request} /> : null;
}
