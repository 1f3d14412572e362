/*
 * Confirms a check-in in a sheet with two pages: the first offers invitations, the second asks the
 * guest to share the stay. A state value picks the page, and a ref remembers whether the sheet is
 * closing because of the invite button. The invitation itself waits for the dismiss callback, so
 * the two sheets don't have to overlap. The second page's decoration is a pair of silent looping
 * clips that are not started under reduced motion.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { colors, LinearGradient, startPlayback, useReducedMotion } from 'korvane';
import { type Ref, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, LagunexSvg, moderateScale, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { config } from '@/core/config';
import { ArrivalSheet } from './ArrivalSheet';
import CheckedIn from './checked-in.svg';
import { SheetWords } from './SheetWords';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** Called once the sheet has closed. */
  onInvite(): void;
  /** Somebody can still be invited. */
  canInvite: boolean;
};

/**
 * The drawing's height is this width divided by 2.5, so 120 wide would be 48 high.
 */
const PICTURE_WIDTH = moderateScale(120);

/** After a check-in: the others can be invited, and the stay shared. */
export function CheckedInSheet({ sheetRef, onInvite, canInvite }: Props) {
  const sheet = useSheetHandle(sheetRef);
  // 'invite' names the page about sharing on socials. The invite button doesn't lead there; it
  // closes the sheet.
  const [page, setPage] = useState<'checked-in' | 'invite'>('checked-in');
  const close = () => sheet.current?.dismiss();

  // A ref rather than state, because only the close handler reads it and nothing on screen depends
  // on it.
  const isInviting = useRef(false);
  function invite() {
    // Has to be set before closing, or the handler could run without knowing of the invitation.
    isInviting.current = true;
    close();
  }
  // Runs however the sheet was closed. After a press outside or on 'Good to know!' the flag is
  // false and nobody is invited.
  function handleClosed() {
    if (isInviting.current) onInvite();
    // Cleared for the next time, or a later plain close would invite again.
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

type LoopingClipProps = { name: string; style?: StyleProp<ViewStyle> };

/** A short silent film that goes round and round. Where there is none, its frame stays a patch of water. */
function LoopingClip({ name, style }: LoopingClipProps) {
  const view = useRef<VideoView>(null);
  const isResting = useReducedMotion();
  // The setup runs when the player is created, before playback is asked for, so no sound slips
  // out. Mixing lets music from another app play on.
  const player = useVideoPlayer(`${config.LAGUNEX_STATIC_BASE_URL}check-in/${name}.mp4`, (created) => {
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = 'mixWithOthers';
  });

  // The view's ref is still null during the first render, so it is read here, after mounting. A
  // new player, or reduced motion being switched off, runs this again.
  useEffect(() => {
    if (!isResting) startPlayback(player, view.current);
  }, [player, isResting]);

  return (
    <LinearGradient colors={[colors['accent-400'], colors['accent-500']]} style={[styles.frame, style]}>
      <VideoView
        ref={view}
        player={player}
        nativeControls={false}
        contentFit="cover"
        surfaceType="textureView"
        playsInline
        style={styles.film}
      />
    </LinearGradient>
  );
}

/**
 * In `right` the shifts come before the turn, so the 20 points are measured along the screen's
 * axes and not the tilted clip's. The negative one draws it over the left clip, and `piggy` floats
 * above both.
 */
const styles = StyleSheet.create({
  clips: { flexDirection: 'row', justifyContent: 'center', paddingTop: 16, paddingBottom: 40 },
  left: { transform: [{ rotate: '-10deg' }] },
  right: { transform: [{ translateX: -20 }, { translateY: 20 }, { rotate: '10deg' }] },
  piggy: { position: 'absolute', bottom: 16, alignSelf: 'center' },
  frame: { width: 114, height: 155, borderRadius: 16, overflow: 'hidden' },
  film: { width: '100%', height: '100%' },
});
