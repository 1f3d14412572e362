/*
 * Congratulates the host in a sheet and has the phone remember that it was shown. Once
 * useRisingSheet reports that the sheet has come, it is rendered and an effect writes its name to
 * the sheets store. The button and the corner cross both dismiss through the sheet's ref, and the
 * sheet's onDismiss then tells the queue. Avatar, badge and confetti take their measures from one
 * avatar size, which depends on whether the window is low.
 */
import { presets } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { avatarSizes } from '@/components/avatar/avatarSizes';
import { UserAvatar } from '@/components/avatar/UserAvatar';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { CloseCorner } from '@/components/sheet/parts/SheetCross';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { BoldedText } from '@/components/text/BoldedText';
import { CentredText } from '@/components/text/CentredText';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { useRisingSheet } from './useRisingSheet';

/**
 * Serves as both heading and accessibility label. The tests find the sheet by this exact text, so
 * a change here needs one there.
 */
const TITLE = 'Congrats! You earned Pro Host status.';
/** Width to height of the confetti. */
const CONFETTI = 390 / 220;
/** How far the badge hangs below the avatar, as a share of it. */
const BADGE_OVERHANG = 0.35;
/**
 * Counts as the content's top padding and again in the confetti's height, so that the cut stays
 * level with the avatar.
 */
const TOP = presets[5];

export type ProHostSheetProps = QueuedSheetProps & {
  /** The name under which the phone remembers that the sheet was shown. */
  name: string;
};

export function ProHostSheet({ name, onDismiss }: ProHostSheetProps) {
  // The host may have moved on while this script was on its way.
  const { sheet, hasCome } = useRisingSheet(true, onDismiss);
  const user = useUserStore((state) => state.user);
  // The confetti spans the window and keeps its shape: a width of 390 gives a height of 220, of
  // which the box around it shows only the upper part if it is lower.
  const { width } = useWindowDimensions();
  const size = useIsLowWindow() ? 'm' : 'xl';
  // The badge hangs outside the avatar's own box, so its room is added by hand. An avatar of 100
  // would need 35, both as padding below it and in the height of the confetti.
  const badgeOverhang = avatarSizes[size] * BADGE_OVERHANG;
  const { bottom } = useSafeAreaInsets();
  const close = () => sheet.current?.dismiss();

  // An effect event sees the latest name without being a dependency, so a changed name alone does
  // not write again.
  const remember = useEffectEvent(() =>
    useSheetsStore.getState().pushFirstTimeSheet({ name, isDismissed: true }),
  );
  // Waits for hasCome, so that a sheet that never rose is not remembered. It is marked as
  // dismissed on showing, not on closing, so it also counts if the app ends while the sheet is
  // open.
  useEffect(() => {
    if (hasCome) remember();
  }, [hasCome]);

  return (
    hasCome && (
      <CustomSheet sheetRef={sheet} hideHandle hideSpacing accessibilityLabel={TITLE} onDismiss={onDismiss}>
        <View style={[styles.content, { paddingBottom: bottom + presets[3] }]}>
          <View style={[styles.confetti, { height: TOP + avatarSizes[size] + badgeOverhang }]}>
            <LagunexSvg icon="ProHostConfetti" width={width} height={width / CONFETTI} />
          </View>
          <View style={{ paddingBottom: badgeOverhang }}>
            <UserAvatar user={user} size={size} proHostBadgeCentered />
          </View>
          <View style={styles.words}>
            <CentredText role="heading" preset="title-3" weight="extrabold">
              {TITLE}
            </CentredText>
            <CentredText preset="subheadline" color="secondary">
              Your commitment, consistency, and great guest experiences over several seasons have earned you
              the Pro Host badge—a symbol of excellence that guests will notice and trust.
            </CentredText>
            <BoldedText
              description={
                'This badge will now appear on your listing as long as you maintain *"Top Lagunex"* status. ' +
                "Wear it proudly. You've earned it. 💪💦"
              }
              style={styles.centred}
            />
          </View>
          <Button preset="fullWidthBlue" text="Awesome" onPress={close} />
          <CloseCorner onPress={close} />
        </View>
      </CustomSheet>
    )
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: presets[3],
    paddingTop: TOP,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  // Cut off above the words.
  confetti: { position: 'absolute', top: 0, overflow: 'hidden' },
  words: { gap: presets[2], paddingBottom: presets[2] },
  centred: { textAlign: 'center' },
});
