/*
 * Hands SheetQueue the sheets that may come over a host's home, in a fixed order, and mounts
 * nothing for other roles. Sheets tied to a popup are wrapped by whenOffered, whose hook decides
 * before the sheet itself renders.
 */
import type { ComponentType } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import { type QueuedSheetProps, SheetQueue } from '@/components/sheet/queue/SheetQueue';
import { type PopupName, usePopupTurn } from '@/components/sheet/queue/useTurn';
import { RoleEnum } from '@/core/enums/account';
import { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';
import { BecameProHost } from './BecameProHost';

const PostBookingReview = lazyPiece<QueuedSheetProps>(
  () => require('@/screens/App/reviews/PostBookingReview').PostBookingReview,
);
const OptIn = lazyPiece<QueuedSheetProps>(() => require('./opt-in/OptIn').OptIn);
const GoingOffSeasonSheet = lazyPiece<QueuedSheetProps>(
  () => require('./GoingOffSeasonSheet').GoingOffSeasonSheet,
);
const GlobalListAnNivloSheet = lazyPiece<QueuedSheetProps>(
  () => require('./GlobalListAnNivloSheet').GlobalListAnNivloSheet,
);
const GlobalWorldCupIntroSheet = lazyPiece<QueuedSheetProps>(
  () => require('./GlobalWorldCupIntroSheet').GlobalWorldCupIntroSheet,
);

/** In the order in which they are offered. */
const SHEETS = {
  'became-prohost': BecameProHost,
  'post-booking-review': PostBookingReview,
  'summer-opt-in-flow': whenOffered(PopupNames.OPT_IN, OptIn),
  'going-off-season': whenOffered(PopupNames.OFFSEASON, GoingOffSeasonSheet),
  'list-an-nivlo': whenOffered(PopupNames.LIST_AN_NIVLO, GlobalListAnNivloSheet),
  'world-cup-intro': whenOffered(PopupNames.WORLD_CUP, GlobalWorldCupIntroSheet),
};

/** What comes over the host's home by itself. */
export function HostOnLoadSheetsResolver() {
  const hostId = useUserStore(({ user }) => (user?.role === RoleEnum.Host ? user.id : undefined));
  // The key gives another host a new queue, so that progress through the sheets does not pass from
  // one account to the next.
  return hostId ? <SheetQueue key={hostId} sheets={SHEETS} /> : null;
}

/** Fetches a sheet's script only for the hosts to whom the server offers that popup. */
function whenOffered(popup: PopupName, Sheet: ComponentType<QueuedSheetProps>) {
  // Called while SHEETS is built, once per entry, so the component keeps its identity. Made during
  // a render, it would be a new type each time and its sheet would remount.
  return function OfferedSheet(props: QueuedSheetProps) {
    // As long as the hook returns something falsy, the lazy sheet is not rendered and its script
    // is not required.
    return usePopupTurn(popup, props.onDismiss) && <Sheet {...props} />;
  };
}
