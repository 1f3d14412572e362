/*
 * Shows a guest's review and, beneath it, either the host's reply or the form to write one. The
 * reply held in the screen's state decides which: the form fills it with the text just sent, and a
 * deletion empties it again. Requests and cache updates are left to the form and to the content of
 * the confirmation sheet, which report back through callbacks.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg, ScreenLayout, type SheetHandle, unescapeContent } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import type { ScreenProps } from '@/core/navigation/routes';
import { ReviewCard } from '@/domain/reviews/card/ReviewCard';
import type { ReviewedListing } from '@/domain/reviews/reviewQueries';
import { DeleteHostReplyConfirmationModalContent } from './DeleteHostReplyConfirmationModalContent';
import { ReplyPanel } from './ReplyPanel';
import { RespondToReviewForm } from './RespondToReviewForm';
import { type RepliedReview, trackReply } from './repliedReview';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * The whole review comes with the route, so the screen has something to show without a query
     * of its own. Declaring it here is what types route.params below.
     */
    RespondToReview: { review: GuestReviewFragment; listingData: ReviewedListing };
  }
}

/** The host's one public answer to a review: to write, or to read and take back. */
export function RespondToReviewScreen({ route }: ScreenProps<'RespondToReview'>) {
  const { review, listingData: listing } = route.params;
  // The params give only the starting value. A write to the cache doesn't change them, so the
  // screen keeps its own copy and the callbacks below update it.
  const [reply, setReply] = useState(review.host_response);
  const [hasDeleted, setHasDeleted] = useState(false);

  // The card gets the review without its answer, which would otherwise stand on the screen twice.
  // A null or empty reply leads to the form.
  return (
    <ScreenLayout
      title="Guest review"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{
        keyboardShouldPersistTaps: 'handled',
        extraHeight: 100,
        contentContainerStyle: styles.content,
      }}
    >
      <ReviewCard review={{ ...review, host_response: null }} />
      {reply ? (
        <HostReply
          {...{ review, listing, reply }}
          onDeleted={() => {
            // Set together with the reply, so that the form mounts with autoFocus off. A host who
            // opens an unanswered review gets autoFocus on, as hasDeleted is still false.
            setHasDeleted(true);
            setReply(null);
          }}
        />
      ) : (
        <RespondToReviewForm {...{ review, listing }} autoFocus={!hasDeleted} onReplied={setReply} />
      )}
    </ScreenLayout>
  );
}

type HostReplyProps = RepliedReview & { reply: string; onDeleted(): void };

/** The answer as guests read it. It can't be edited, but deleted and written anew. */
function HostReply({ reply, onDeleted, ...replied }: HostReplyProps) {
  const sheet = useRef<SheetHandle>(null);
  // Tells the deletion's callback whether a dismissal is still to come. If none is, waiting for
  // onDismiss would leave the deleted reply on the screen.
  const isOpen = useRef(false);
  const isDeleted = useRef(false);

  const trashCan = (
    <Touchable
      aria-label="Delete response"
      onPress={() => {
        // Tracked at the press, so it counts also when the host then decides against deleting.
        trackReply('hostPressedDeleteReviewReply', replied, reply);
        isOpen.current = true;
        sheet.current?.present();
      }}
      style={styles.trashCan}
    >
      <LagunexSvg icon="TrashCan" width={22} height={22} color={colors['text-secondary']} />
    </Touchable>
  );

  return (
    <>
      <ReplyPanel title="Host response" action={trashCan}>
        <Text color="secondary">{unescapeContent(reply)}</Text>
      </ReplyPanel>
      <CustomSheet
        sheetRef={sheet}
        hideHandle
        backdropPressBehavior="close"
        accessibilityLabel="Delete response"
        // Only now, since the sheet goes with the reply, and would have no time to slide down.
        onDismiss={() => {
          isOpen.current = false;
          // A sheet closed by the backdrop or by the cancel button gets here too, with isDeleted
          // still false, and the reply stays.
          if (isDeleted.current) onDeleted();
        }}
      >
        <DeleteHostReplyConfirmationModalContent
          {...replied}
          reply={reply}
          onDeleted={() => {
            // The answer may come when the host has closed the sheet already.
            if (!isOpen.current) return onDeleted();
            isDeleted.current = true;
            sheet.current?.dismiss();
          }}
          onDismiss={() => sheet.current?.dismiss()}
        />
      </CustomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[5], paddingTop: presets[2] },
  trashCan: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
