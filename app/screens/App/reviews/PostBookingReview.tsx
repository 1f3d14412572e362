import { useEffect, useEffectEvent, useRef } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useUserStore } from '@/core/stores/userStore';
import { GuestBookingReview } from './GuestBookingReview';
import { HostBookingReview } from './HostBookingReview';
import { type PendingStay, usePendingReview } from './usePendingReview';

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
