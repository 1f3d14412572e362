/*
 * Shows the host's answer in a panel with a trash can, and asks in a sheet before that answer is
 * deleted. The trash can presents the sheet, and the sheet's content reports back through
 * onDeleted or onDismiss. Two refs carry the state between these callbacks: whether the sheet is
 * up, and whether the reply is gone. The parent hears of a deletion once the sheet has been
 * dismissed, or at once where it was closed before the answer came.
 */
import { colors, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg, type SheetHandle, unescapeContent } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { DeleteHostReplyConfirmationModalContent } from './DeleteHostReplyConfirmationModalContent';
import { ReplyPanel } from './ReplyPanel';
import { type RepliedReview, trackReply } from './trackReply';

type Props = RepliedReview & { reply: string; onDeleted(): void };

/** The answer as guests read it. It can't be edited, but deleted and written anew. */
export function HostReply({ reply, onDeleted, ...replied }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // Both flags are refs because only callbacks read them: each must see the value of that moment,
  // and a change needs no render.
  const isOpen = useRef(false);
  const isDeleted = useRef(false);

  const trashCan = (
    <Touchable
      aria-label="Delete response"
      onPress={() => {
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
        // Taken away with its reply, the sheet would have no time to slide down.
        onDismiss={() => {
          isOpen.current = false;
          if (isDeleted.current) onDeleted();
        }}
      >
        <DeleteHostReplyConfirmationModalContent
          {...replied}
          reply={reply}
          onDeleted={() => {
            // The answer may come when the host has closed the sheet already.
            if (!isOpen.current) return onDeleted();
            // Set before dismiss(), since onDismiss reads it to tell a deletion from a sheet that
            // was merely closed.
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
  trashCan: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
