import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, moderateScale, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { ArrivalSheet } from './ArrivalSheet';
import CheckedIn from './checked-in.svg';
import { LoopingClip } from './LoopingClip';
import { SheetWords } from './SheetWords';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** Called once the sheet has closed. */
  onInvite(): void;
  /** Somebody can still be invited. */
  canInvite: boolean;
};

const PICTURE_WIDTH = moderateScale(120);

/** After a check-in: the others can be invited, and the stay shared. */
export function CheckedInSheet({ sheetRef, onInvite, canInvite }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const [page, setPage] = useState<'checked-in' | 'invite'>('checked-in');
  const close = () => sheet.current?.dismiss();

  const isInviting = useRef(false);
  function invite() {
    isInviting.current = true;
    close();
  }
  function handleClosed() {
    if (isInviting.current) onInvite();
    isInviting.current = false;
  }

  return (
    <ArrivalSheet sheetRef={sheet} accessibilityLabel="You're checked in" onDismiss={handleClosed}>
      {page === 'checked-in' ? (
        <>
          <CheckedIn aria-hidden width={PICTURE_WIDTH} height={PICTURE_WIDTH / 2.5} />
          <SheetWords
            title="You're checked in"
            message="Send invites and share booking details with the adult guests who join your reservation."
          />
          {canInvite && <Button preset="fullWidthBlue" text="Invite friends to check in" onPress={invite} />}
          <Button preset="fullWidthPrimary" text="View booking details" onPress={() => setPage('invite')} />
        </>
      ) : (
        <>
          <View aria-hidden style={styles.clips}>
            <LoopingClip name="check-in-video-left" style={styles.left} />
            <LoopingClip name="check-in-video-right" style={styles.right} />
            <LagunexSvg icon="PiggyShare" width={60} height={60} style={styles.piggy} />
          </View>
          <SheetWords
            title="Share it on socials and earn credits"
            message="Earn $10 credit when you post on Instagram or TikTok and tag us @lagunex."
          />
          <Button preset="fullWidthPrimary" text="Good to know!" onPress={close} />
        </>
      )}
    </ArrivalSheet>
  );
}

const styles = StyleSheet.create({
  clips: { flexDirection: 'row', justifyContent: 'center', paddingTop: 16, paddingBottom: 40 },
  left: { transform: [{ rotate: '-10deg' }] },
  right: { transform: [{ translateX: -20 }, { translateY: 20 }, { rotate: '10deg' }] },
  piggy: { position: 'absolute', bottom: 16, alignSelf: 'center' },
});
