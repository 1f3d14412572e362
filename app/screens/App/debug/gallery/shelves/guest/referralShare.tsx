/*
 * Demonstrates the ways to share a referral link: the row of actions and the QR code. Both demos
 * stand inside `Inviting`, which supplies the invitation context with fixed values. `INVITES` and
 * `Inviting` are defined last, which works because they are read only on rendering.
 */
import { Button } from 'korvane';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { InviteFriendsV2Provider } from '@/domain/referrals/InviteFriendsV2Context';
import { ReferralQrShareModal } from '@/domain/referrals/share/ReferralQrShareModal';
import { ShareActionsRow } from '@/domain/referrals/share/ShareActionsRow';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * Takes the place of both invite callbacks, so pressing one leaves the gallery where it is.
 */
const stay = () => {};

export const referralShare: Exhibit[] = [
  {
    name: 'ShareActionsRow',
    from: '@/domain/referrals/share/ShareActionsRow',
    use: 'The four ways to send one’s own referral link: a text, a story, any other app, a QR code.',
    Demo: ShareRows,
  },
  {
    name: 'ReferralQrShareModal',
    from: '@/domain/referrals/share/ReferralQrShareModal',
    use: 'A link as a code to scan, for a friend who stands beside the user.',
    Demo: QrModal,
  },
];

/**
 * One provider around both rows, so the normal and the compact row get the same invitation data.
 */
function ShareRows() {
  return (
    <Inviting>
      <Specimen dark>
        <ShareActionsRow />
      </Specimen>
      <Specimen caption="compact, for a low screen" dark>
        <ShareActionsRow compact />
      </Specimen>
    </Inviting>
  );
}

/**
 * The modal holds no open state of its own here: the button sets `isOpen`, and `onClose` must
 * clear it or the modal would stay visible.
 */
function QrModal() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Inviting>
      <View>
        <Button onPress={() => setIsOpen(true)}>Show a QR code</Button>
        <ReferralQrShareModal
          visible={isOpen}
          shareUrl="https://lagunex.test/referral?ref=MAYA10&r=g&utm_source=link&utm_medium=referral&utm_campaign=1"
          onClose={() => setIsOpen(false)}
        />
      </View>
    </Inviting>
  );
}

/**
 * Kept outside the component so that the same object is passed on each render. `as const` keeps
 * the mode a literal instead of a widened string.
 */
const INVITES = {
  inviteFriends: stay,
  inviteHosts: stay,
  inviteMode: 'friends' as const,
  isHostView: false,
  isUnlocked: true,
  referredPayoutAmount: 10,
};

const Inviting = ({ children }: { children: ReactNode }) => (
  <InviteFriendsV2Provider value={INVITES}>{children}</InviteFriendsV2Provider>
);
