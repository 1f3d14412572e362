/*
 * Shows the referrals handed over by the route in two tabs, friends and hosts, and lets the user
 * invite more of either kind. Nothing is fetched here, so the lists stay as they were when the
 * route was opened. The selected tab decides which list is shown and what the button says.
 * Pressing the button stores the kind of invitation and presents the bottom sheet, which learns of
 * it through the context. An empty tab makes the same offer below a drawing.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button, colors, presets, shadows, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LongList, Screen, type SheetHandle } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { RootStackParamList } from '@/core/navigation/routes';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import Picture from './drawings/invites-empty.svg';
import { InvitesProvider } from './InvitesContext';
import { ReferralListItem } from './ReferralListItem';
import { InvitesBottomSheet } from './sheet/InvitesBottomSheet';

declare module '@/core/navigation/routes' {
  // Whoever opens the screen passes the referrals already loaded. `tab` decides only where it
  // starts, and `isHostView` which offer applies.
  interface RootRoutes {
    TrackInvitesScreen: { referrals: ReferralResult[]; tab?: InviteMode; isHostView?: boolean };
  }
}

/** Who has joined by the user's links, as the route's parameters list them. */
export function TrackInvitesScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'TrackInvitesScreen'>>();
  // The defaults also cover a route opened without parameters, which the types rule out: both tabs
  // are then empty and friends come first.
  const { referrals = [], tab = 'friends', isHostView = false } = params ?? {};
  // `tab` is read on the first render only; new parameters for an open screen do not move the
  // selection.
  const [selected, select] = useState(tab);
  // Kept apart from `selected`, since the context lets the sheet ask for either kind whichever tab
  // is open.
  const [inviteMode, setInviteMode] = useState<InviteMode>('friends');
  const { friendCredit: referredPayoutAmount } = useReferralOffer(isHostView);
  const sheet = useRef<SheetHandle>(null);

  // The second filter is the exact opposite of the first, so each referral lands in one list and
  // the two counts add up to the total. One with a GUEST milestone, one with HOST and one with
  // none give "Friends (1)" and "Hosts (2)".
  const lists = {
    friends: referrals.filter(isFriend),
    hosts: referrals.filter((referral) => !isFriend(referral)),
  };
  const shown = lists[selected];

  // The mode is set along with presenting the sheet, so that the sheet shows the kind just asked
  // for and not the previous one. Before the sheet is mounted, a press changes the mode and
  // presents nothing.
  function invite(mode: InviteMode) {
    setInviteMode(mode);
    sheet.current?.present();
  }

  const context = {
    inviteFriends: () => invite('friends'),
    inviteHosts: () => invite('hosts'),
    inviteMode,
    isHostView,
    referredPayoutAmount,
  };

  // The list is keyed by the tab, so a switch mounts a new one that starts at the top instead of
  // keeping the other's scroll position. The provider wraps the sheet alone; the tabs and buttons
  // use the state directly.
  return (
    <Screen
      preset="fixed"
      fullWidth
      unsafe
      headerLeftType="back"
      headerPreset="largeBold"
      headerText="Your invites"
      statusBar="dark-content"
    >
      <View role="tablist" style={styles.tabs}>
        <TrackingTab
          text={`Friends (${lists.friends.length})`}
          selected={selected === 'friends'}
          onPress={() => {
            // Sent on every press, also on the tab that is already open. The client may be absent,
            // and the tab switches all the same.
            SegmentService.client?.userSwitchedToFriendsInviteWithinTrackInvitesPage({});
            select('friends');
          }}
        />
        <TrackingTab
          text={`Hosts (${lists.hosts.length})`}
          selected={selected === 'hosts'}
          onPress={() => {
            SegmentService.client?.userSwitchedToHostsInviteWithinTrackInvitesPage({});
            select('hosts');
          }}
        />
      </View>
      {shown.length > 0 ? (
        <>
          <LongList
            key={selected}
            data={shown}
            role="list"
            showsVerticalScrollIndicator={false}
            renderItem={({ item, index }) => (
              <ReferralListItem referral={item} disableBottomBorder={index === shown.length - 1} />
            )}
          />
          <Footer text={`Invite more ${selected}`} onPress={() => invite(selected)} />
        </>
      ) : (
        <NobodyYet action={`Invite ${selected}`} onPress={() => invite(selected)} />
      )}
      <InvitesProvider value={context}>
        <InvitesBottomSheet ref={sheet} />
      </InvitesProvider>
    </Screen>
  );
}

/**
 * Without a milestone the comparison is false, so such a referral counts among the hosts.
 */
const isFriend = ({ milestone }: ReferralResult) => milestone?.host_or_guest_milestone === 'GUEST';

type TrackingTabProps = { text: string; selected: boolean; onPress(): void };

/**
 * The line is drawn in both states and merely gains its colour when selected. Being placed
 * absolutely, it does not move the words.
 */
const TrackingTab = ({ text, selected, onPress }: TrackingTabProps) => (
  <Touchable role="tab" aria-selected={selected} pressedOpacity={0.6} onPress={onPress} style={styles.tab}>
    <Text weight={selected ? 'bold' : 'regular'} color={selected ? 'primary' : 'secondary'}>
      {text}
    </Text>
    <View style={[styles.line, selected && styles.selected]} />
  </Touchable>
);

function Footer({ text, onPress }: { text: string; onPress(): void }) {
  const { bottom } = useSafeAreaInsets();
  // `||` rather than `??`, because a phone without a bottom inset reports 0: the padding is then
  // `presets[3]` plus 10, and with an inset of 34 it is `presets[3]` plus 34.
  return (
    <View style={[styles.footer, { paddingBottom: presets[3] + (bottom || 10) }]}>
      <Button fullWidth size="lg" buttonStyle="capsule" onPress={onPress}>
        {text}
      </Button>
    </View>
  );
}

type NobodyYetProps = { action: string; onPress(): void };

/**
 * With `flexGrow` the content fills the space and stays centred while it fits, and scrolls once it
 * does not, as with large type on a small phone.
 */
const NobodyYet = ({ action, onPress }: NobodyYetProps) => (
  <ScrollView contentContainerStyle={styles.notice}>
    <View aria-hidden>
      <Picture width={240} height={190} />
    </View>
    <View style={styles.words}>
      <CentredText role="heading" preset="title-3">
        Looks a bit empty here.
      </CentredText>
      <CentredText color="secondary">Invite your friends to the pool party!</CentredText>
    </View>
    <Button size="lg" buttonStyle="capsule" onPress={onPress} style={styles.button}>
      {action}
    </Button>
  </ScrollView>
);

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: horizontalSpacing.medium,
    borderBottomWidth: 1,
    borderColor: colors['border-secondary'],
  },
  footer: {
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.medium,
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.control,
  },
  tab: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', padding: presets[2] },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3, borderRadius: 2 },
  selected: { backgroundColor: colors['background-accent'] },
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[7],
  },
  words: { gap: presets[1] },
  button: { minWidth: 220 },
});
