import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import {
  FavoriteListInviteSheetsService,
  type InviteRequest,
} from '@/domain/favorites/FavoriteListInviteSheetsService';
import { FavoriteListInvite } from './FavoriteListInvite';

/** The sheet draws the new list first. */
const PRESENT_DELAY_MS = 100;

/** Stands once at the app's root, and opens the invite sheet of any list for whichever screen asks. */
export function FavoriteListInviteSheets() {
  const sheet = useRef<SheetHandle>(null);
  const [request, setRequest] = useState<InviteRequest>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const show = (next: InviteRequest) => {
      setRequest(next);
      clearTimeout(timer);
      timer = setTimeout(() => sheet.current?.present(), PRESENT_DELAY_MS);
    };
    const service = FavoriteListInviteSheetsService.getInstance();
    service.subscribe(show);
    return () => {
      clearTimeout(timer);
      service.unsubscribe(show);
    };
  }, []);

  return <FavoriteListInvite hideContent {...request} incomingRef={sheet} />;
}
