import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { readSql } from '@/components/utils/time/readTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { askServer } from '@/core/graphql/askServer';
import { findListingType } from '@/core/graphql/findListingType';
import type {
  LatestBookingPendingReviewQuery,
  LatestBookingPendingReviewQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useUserStore } from '@/core/stores/userStore';
import { privateListing } from '@/domain/listings/privateListing';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { GuestBookingReview } from './GuestBookingReview';
import { HostBookingReview } from './HostBookingReview';

type Props = {
  /** Once: when the sheet has gone, or as soon as there is nothing to ask. */
  onDismiss(): void;
};

/**
 * Asks for the review of the latest stay that waits for one, whichever side the user was on. It says nothing to a
 * visitor, and begins once they sign in.
 */
export function PostBookingReview({ onDismiss }: Props) {
  const userId = useUserStore(({ user }) => user?.id);
  return userId ? <PendingReview key={userId} onDismiss={onDismiss} /> : null;
}

function PendingReview({ onDismiss }: Props) {
  const stay = usePendingReview(onDismiss);
  return stay ? <ReviewSheet stay={stay} onDismiss={onDismiss} /> : null;
}

const SNAP_POINTS = ['95%'];

function ReviewSheet({ stay, onDismiss }: Props & { stay: PendingStay }) {
  const { poolPrivate: listing } = stay;
  const ids = { bookingId: Number(stay.id), listingId: Number(listing.id) };
  const isHost = useUserStore(({ user }) => !!user && String(user.id) === String(listing.user.id));
  const sheet = useRef<SheetHandle>(null);
  const isCompleted = useRef(false);

  const open = useEffectEvent(() => {
    sheet.current?.present();
    SegmentService.client?.userDisplayedPostBookingFlow({
      ...ids,
      minutesSinceBookingCompleted: (readSql(stay.end_datetime_utc) - Date.now()) / 60_000,
      ratingValueDisplayed: listing.rating,
    });
  });
  useEffect(() => open(), []);

  const review = {
    onRatingSelected: (rating: number) =>
      SegmentService.client?.userPressedRatingValue({
        ...ids,
        ratingValueMaximum: 5,
        ratingValueMinimum: 1,
        ratingValuePressed: rating,
      }),
    onClose(completed = false) {
      isCompleted.current = completed;
      sheet.current?.dismiss();
    },
  };

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={SNAP_POINTS}
      enablePanDownToClose={false}
      accessibilityLabel={isHost ? 'Review your guest' : 'Review your stay'}
      onClose={() => {
        if (!isCompleted.current) SegmentService.client?.userPressedXToExitReview(ids);
        onDismiss();
      }}
    >
      {isHost ? (
        <HostBookingReview bookingPendingReviewOrId={stay} shouldNotifySkipping {...review} />
      ) : (
        <GuestBookingReview reservation={stay} {...review} />
      )}
    </BottomSheet>
  );
}

type PendingStay = NonNullable<LatestBookingPendingReviewQuery['latestBookingPendingReview']>;

/**
 * The stay to ask the signed-in user about, as soon as the screen is in front. `giveWay` comes where there is none, or
 * it can't be had.
 */
function usePendingReview(giveWay: () => void): PendingStay | undefined {
  const isInFront = useIsInFront();
  const { partnerships, loading } = useActivePartnerships();
  const client = useApolloClient();
  const request = useLatestRequest();
  const [found, setFound] = useState<PendingStay>();

  const isAtPartner = ({ poolPrivate: { listingType } }: PendingStay) =>
    !findListingType(listingType) ||
    partnerships.some(
      ({ listingTypeId, listingTypeName }) =>
        listingTypeId === Number(listingType.id) && listingTypeName === listingType.name,
    );

  const find = useEffectEvent(async () => {
    const isLate = request.begin();
    const stay = (await askServer(client, getLatestBookingPendingReview, {}))?.latestBookingPendingReview;
    if (isLate()) return;
    if (stay && !isAtPartner(stay)) setFound(stay);
    else giveWay();
  });

  const knowsPartners = useLatch(!loading);
  useEffect(() => {
    if (knowsPartners) void find();
  }, [knowsPartners]);

  return useLatch(!!found && isInFront) ? found : undefined;
}

/** Whether it has ever held: what has begun is not begun again. */
function useLatch(holds: boolean) {
  const [hasHeld, setHasHeld] = useState(holds);
  if (holds && !hasHeld) setHasHeld(true);
  return hasHeld;
}

/** The user's last stay that waits for their review, as its guest or as its host. */
export const getLatestBookingPendingReview: TypedDocumentNode<
  LatestBookingPendingReviewQuery,
  LatestBookingPendingReviewQueryVariables
> = gql`
  query latestBookingPendingReview {
    latestBookingPendingReview {
      id
      start_datetime_utc
      end_datetime_utc
      user: userPublic {
        id
        firstname
        img_url
        rating
      }
      poolPrivate { ...PrivateListing }
      guest_pass_id
      guestPassName
    }
  }
  ${privateListing}
`;
