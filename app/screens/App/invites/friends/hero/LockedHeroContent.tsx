/*
 * Shows the offer to a user who has yet to make a first booking. It names the gift and the reward
 * under a lock badge, and its button leads to the explore tab, where that booking can begin. The
 * promo card is there in either case, with the rest added once both texts are known.
 */
import { Button, colors, Icon, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { openView } from '@/core/links/linkNavigation';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';
import { writeCountedBooking } from '@/domain/referrals/writeCountedBooking';
import { Headline, SubHeadline } from './HeroText';

export function LockedHeroContent() {
  const { giftAmount, gift, reward } = useOfferTexts(useInviteFriendsV2().isHostView);
  // The headline needs both texts, so one alone isn't enough. The minimum isn't asked for, since
  // no sentence here names it.
  if (!gift || !reward) return <PromoCard giftAmount={giftAmount} />;

  // The line break puts gift and reward on lines of their own: with "$20" and "$10", "Gift a
  // friend $20" stands above "Earn $10 each time."
  return (
    <>
      <PromoCard giftAmount={giftAmount} />
      <View style={styles.badge}>
        <Icon name="lock" color="white" width={moderateScale(16)} />
        <Typography size="sm" weight="bold" color="white">
          This promotion is locked
        </Typography>
      </View>
      <Headline>{`Gift a friend ${gift}\nEarn ${reward} each time.`}</Headline>
      <SubHeadline weight="semibold">
        {`Complete your first booking to unlock a ${reward} credit for each friend's ${writeCountedBooking()}.`}
      </SubHeadline>
      <Button
        variant="primary"
        buttonStyle="capsule"
        size="lg"
        fullWidth
        backgroundColor="accent-900"
        onPress={() => openView('guest', { screen: 'ExploreTab' })}
        style={styles.button}
      >
        Make my first booking
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: horizontalSpacing.small,
    marginTop: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.medium,
    paddingVertical: verticalSpacing.small,
    borderRadius: radius.md,
    backgroundColor: colors['whiteAlpha-20'],
  },
  button: { marginTop: verticalSpacing.large },
});
