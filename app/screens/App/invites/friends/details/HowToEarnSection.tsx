/*
 * Explains how the user comes to credits, as a list of steps for inviting either friends or hosts.
 * The amounts arrive as finished texts from `useOfferTexts`, and nothing is drawn until all of
 * them are there. The steps of both tabs are then built together, and the toggle picks the list to
 * show. That choice is local to this section and changes nothing about the invitations sent from
 * the screen.
 */
import { evenLines, Icon, SliderToggle, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, verticalSpacing } from '@/components';
import { type InviteMode, useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { useReferralPayoutAmountsReady } from '@/domain/referrals/referralAmounts';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';
import { useOpenTerms } from '@/screens/App/invites/useOpenTerms';
import { type EarnStep, EarnStepItem } from './EarnStepItem';

/**
 * `as const` keeps the values as literals. They are also the names of the lists that `earnSteps`
 * returns, which is why `steps[tab]` finds one for either tab.
 */
const TABS = [
  { value: 'friends', label: 'Invite friends' },
  { value: 'hosts', label: 'Invite Hosts' },
] as const;

export function HowToEarnSection() {
  const { isHostView, isUnlocked } = useInviteFriendsV2();
  const openTerms = useOpenTerms();
  const [tab, setTab] = useState<InviteMode>('friends');
  const isReady = useReferralPayoutAmountsReady();
  const { gift, reward, hostReward, minimum, threshold } = useOfferTexts(isHostView);
  // A single missing text hides the whole section, even one used on the other tab only, since a
  // template would print it as "undefined". The checks also narrow the texts to the plain strings
  // that `earnSteps` asks for. This return has to stay below the hooks, which React needs to run
  // in the same order on every render.
  if (!isReady || !gift || !reward || !hostReward || !minimum || !threshold) return null;

  // Built anew on each render, so a changed amount or a lifted lock shows at once.
  const steps = earnSteps({ isUnlocked, gift, reward, hostReward, minimum, threshold });

  return (
    <View style={styles.section}>
      <Icon name="gift" color="blue" width={moderateScale(48)} style={styles.icon} />
      <Typography role="heading" variant="title" weight="extrabold" fontSize={28} style={styles.centred}>
        How to earn credits
      </Typography>
      <SliderToggle<InviteMode>
        accessibilityLabel="Whom you invite"
        options={TABS}
        selectedValue={tab}
        onValueChange={setTab}
        style={styles.tabs}
      />
      <View role="list">
        {steps[tab].map((step) => (
          <EarnStepItem key={step.title} {...step} />
        ))}
      </View>
      <Typography size="sm" color="text-secondary" style={[styles.centred, styles.terms, evenLines]}>
        See full{' '}
        <Typography role="link" size="sm" color="text-secondary" underline onPress={openTerms}>
          terms and conditions
        </Typography>{' '}
        of Lagunex's referral program.
      </Typography>
    </View>
  );
}

/**
 * Each text must be ready to stand in a sentence with its currency sign, as the templates add
 * none: a gift of "$15" gives "Gift a friend $15".
 */
type Amounts = Record<'gift' | 'reward' | 'hostReward' | 'minimum' | 'threshold', string>;

/** The way to credits, for either kind of invitation. */
function earnSteps({
  isUnlocked,
  gift,
  reward,
  hostReward,
  minimum,
  threshold,
}: Amounts & { isUnlocked: boolean }): Record<'friends' | 'hosts', EarnStep[]> {
  // Both lists start with this step, as the user's own booking comes first whoever is invited.
  // Only the lock changes once that is done; the words stay the same.
  const firstBooking: EarnStep = {
    icon: isUnlocked ? 'lock-open' : 'lock',
    title: 'Book your first Lagunex',
    description: 'You must book at least one Lagunex to be eligible for referral bonuses',
  };

  // The two lists share their keys with the tabs, and a title may appear only once within a list
  // because it identifies the row. `minimum` is used for friends alone, `threshold` and
  // `hostReward` for hosts alone.
  return {
    friends: [
      firstBooking,
      {
        icon: 'gift',
        title: `Gift a friend ${gift}`,
        description: `Your friend will have ${gift} off their first booking over ${minimum}.`,
      },
      {
        icon: 'calendar-check',
        title: 'They sign up and book',
        description: `They'll have a ${gift} in credit when they create their new account.`,
      },
      {
        icon: 'currency-circle-dollar',
        title: `Get ${reward} in credits!`,
        description: `After their booking is complete, you'll get ${reward} towards your next swim over ${minimum}.`,
      },
    ],
    hosts: [
      firstBooking,
      {
        icon: 'chat',
        title: 'Invite a space owner to become a host',
        description: "They'll get a link with everything they need to know",
      },
      {
        icon: 'calendar-check',
        title: 'They list their space for free',
        description: 'Listing on Lagunex only takes 5 minutes',
      },
      {
        icon: 'gift',
        title: 'You BOTH earn!',
        description: `Once they earn their first ${threshold}, you'll get ${hostReward} in credits!`,
      },
    ],
  };
}

const styles = StyleSheet.create({
  section: { marginTop: verticalSpacing.large },
  icon: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  tabs: { marginTop: verticalSpacing.medium },
  terms: { marginTop: verticalSpacing.large },
});
