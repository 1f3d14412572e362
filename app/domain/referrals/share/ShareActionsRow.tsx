/*
 * Draws the row of round share buttons and holds the two modals that some of them open. What is
 * sent, and whether it may be, is decided in useReferralShare: the text and link buttons run its
 * handlers directly, while the story and QR buttons first ask it for a link and then open their
 * modal. The story modal gets the handlers for copying and posting, so the row itself sends
 * nothing.
 */
import { colors, Icon, type IconName, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, useSubmit } from '@/components';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { ReferralStoriesShareModal } from '@/domain/referrals/stories/ReferralStoriesShareModal';
import { ReferralQrShareModal } from './ReferralQrShareModal';
import { useReferralShare } from './useReferralShare';

/**
 * Circle, icon and gap are scaled where they are used; `above` is taken as it stands.
 */
const SIZES = {
  regular: { circle: 48, icon: 24, gap: 12, above: horizontalSpacing.large },
  compact: { circle: 40, icon: 20, gap: 10, above: horizontalSpacing.medium },
};

type Channel = {
  name: string;
  icon: IconName;
  /** Without a fill, the icon is a disc itself and takes the whole button. */
  fill?: string;
  onPress(): void;
};

/** The four ways to send a referral on: a text, a story, any other app, and a code to scan. */
export function ShareActionsRow({ compact = false }: { compact?: boolean }) {
  const { referredPayoutAmount } = useInviteFriendsV2();
  const { shareUrl, hasLink, ...share } = useReferralShare();
  const [sendText] = useSubmit(share.handleText);
  const [openSheet] = useSubmit(share.openSystemShare);
  // One value for both modals, so they cannot be open together; undefined means that neither is.
  const [opened, setOpened] = useState<'stories' | 'qr'>();
  const close = () => setOpened(undefined);

  const size = compact ? SIZES.compact : SIZES.regular;

  // Returns a press handler, so the link is checked at the press and not while rendering. Without
  // a link, hasLink shows the toast and the modal stays closed.
  const open = (modal: 'stories' | 'qr') => () => {
    if (hasLink()) setOpened(modal);
  };
  // The names serve as React keys and as the labels that screen readers announce, so they must
  // differ from each other.
  const channels: Channel[] = [
    { name: 'Send a text', icon: 'chat', fill: '#16D829', onPress: sendText },
    { name: 'Share to your story', icon: 'third-party/stories', onPress: open('stories') },
    { name: 'Share your link', icon: 'share', fill: colors['accent-700'], onPress: openSheet },
    { name: 'Show your QR code', icon: 'qr-code', fill: colors['accent-900'], onPress: open('qr') },
  ];

  return (
    <>
      <View style={[styles.row, { gap: moderateScale(size.gap), marginTop: size.above }]}>
        {channels.map((channel) => (
          <ShareActionButton key={channel.name} {...channel} size={size} />
        ))}
      </View>
      <ReferralStoriesShareModal
        visible={opened === 'stories'}
        giftAmount={referredPayoutAmount}
        shareUrl={shareUrl}
        onCopyShareUrl={share.copyShareUrl}
        onExecuteStoriesShare={share.executeStoriesShare}
        onClose={close}
      />
      <ReferralQrShareModal visible={opened === 'qr'} shareUrl={shareUrl} onClose={close} />
    </>
  );
}

type ShareActionButtonProps = Channel & { size: { circle: number; icon: number } };

function ShareActionButton({ name, icon, fill, onPress, size }: ShareActionButtonProps) {
  // Half of this side is the corner radius, which makes the button a circle. A regular filled
  // button holds an icon of 24 in a disc of 48, before scaling; an unfilled one gets an icon of
  // the full 48.
  const side = moderateScale(size.circle);

  return (
    <Touchable
      aria-label={name}
      drawnHeight={side}
      pressedOpacity={0.85}
      onPress={onPress}
      style={[
        styles.button,
        !!fill && styles.ring,
        { width: side, height: side, borderRadius: side / 2, backgroundColor: fill },
      ]}
    >
      <Icon name={icon} width={fill ? moderateScale(size.icon) : side} color="white" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center' },
  button: { alignItems: 'center', justifyContent: 'center' },
  // Without the ring, a blue disc would be lost on the blue ground.
  ring: { borderWidth: 1.5, borderColor: colors['whiteAlpha-20'] },
});
